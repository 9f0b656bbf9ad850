/*
 * Shows one player's markets without a limit, under tabs of its own. The event provider has to
 * stand outside the player provider, which loads the offer of the nearest event. The player
 * provider then starts from the given choice and feeds the title, the tabs and the list.
 */
import { useLanguage } from '@/app/i18n';
import { EventProvider } from '@/offer/event';
import { Modal } from '@/ui/modal';
import type { EventID } from '@/vocabulary';
import { ModalTitleRow } from '../ModalTitleRow';
import { getFormattedPlayerName } from '../offer/playerNames';
import { StatsTabs } from '../StatsTabs';
import { TopPlayerBackground } from '../TopPlayerBackground';
import { type Choice, TopPlayerProvider, useTopPlayer } from '../TopPlayerProvider';
import { TopPlayerMarketsList } from './TopPlayerMarketsList';

/** All markets of a player. It starts where the block stands; its own choices leave the block alone. */
export function TopPlayerMarketsModal({ eventId, initial }: { eventId: EventID; initial: Choice }) {
  // With `initial` set, the provider does not pick the likeliest scorer by itself, so the modal
  // opens on the player it was given.
  return (
    <EventProvider eventId={eventId}>
      <TopPlayerProvider initial={initial}>
        <PlayerMarkets />
      </TopPlayerProvider>
    </EventProvider>
  );
}

/**
 * A component of its own because useTopPlayer has to be called below the provider that the modal
 * renders.
 */
function PlayerMarkets() {
  const { offer, activePlayerId, tabIds, activeTabId, setActiveTabId } = useTopPlayer();
  const name = getFormattedPlayerName(offer.players.get(activePlayerId ?? ''), useLanguage());

  return (
    <Modal
      testID="top-player-markets-modal"
      headerClassName="p-0"
      contentClassName="p-0"
      header={
        <>
          <TopPlayerBackground name="info">
            <ModalTitleRow title={name} />
          </TopPlayerBackground>
          <StatsTabs tabIds={tabIds} activeTabId={activeTabId} onTabPress={setActiveTabId} />
        </>
      }
      content={<TopPlayerMarketsList />}
    />
  );
}
