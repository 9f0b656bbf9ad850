/*
 * Gives a function that opens the player picker as a modal of the block. On a press it groups the
 * players by team and hands the picker that finished list with the block's own setter.
 */
import { useLanguage } from '@/app/i18n';
import { getLocalizedName } from '@/offer/records';
import { store } from '@/offer/store';
import { TOP_PLAYER_MODAL_KEYS, useTopPlayer } from '../TopPlayerProvider';
import { TopPlayerPickerModal } from './TopPlayerPickerModal';

/** The picker gets the lists of this moment: they must not reorder under the finger. */
export function useOpenTopPlayerPickerModal() {
  const { offer, activePlayerId, setActivePlayerId, openOwnModal } = useTopPlayer();
  const language = useLanguage();

  return () => {
    // Without an active player there is nothing to mark, so no modal opens.
    if (!activePlayerId) return;
    // Read at the press, without a subscription, so store changes do not render the caller.
    const players = offer.orderedPlayersSelector(store.getState());
    // Filtering keeps the selector's order within each team.
    const teams = offer.competitors.map(({ id, name }) => ({
      id,
      title: getLocalizedName(name, language),
      players: players.filter(({ competitorId }) => competitorId === id),
    }));
    openOwnModal(
      TOP_PLAYER_MODAL_KEYS.PICKER_MODAL,
      <TopPlayerPickerModal
        teams={teams}
        initialTeamId={offer.players.get(activePlayerId)?.competitorId}
        activePlayerId={activePlayerId}
        onPlayerChange={setActivePlayerId}
      />,
    );
  };
}
