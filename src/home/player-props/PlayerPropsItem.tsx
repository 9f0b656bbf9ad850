/*
 * Draws one player card and decides what a tap on it does. The card reads its player from the
 * store by id, and the button area reads the selection by the same id, so a new price reaches the
 * button without passing through the whole card. One callback serves both the card and its "see
 * more" button; when the player has no target it is undefined, and both then stop acting as links.
 */
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { TrackingManager } from '@/app/tracking/events';
import { useSelection } from '@/betslip/model';
import { Box, TouchableView } from '@/kit/ui';
import { useNamesInLanguage } from '@/offer/market-types';
import { OddsButton } from '@/ui/odds-button';
import { prepareRefIdFromIds } from '@/vocabulary';
import { CardText } from '../sections/CardText';
import { usePlayerPropsStoreWithEq } from './feed';
import { PlayerPropsItemFace } from './PlayerPropsItemFace';
import { PlayerPropsItemHeader } from './PlayerPropsItemHeader';
import { getPlayerTarget, type NormalizedPlayerPropsItem, type Player } from './rules';

/** `orderNumber` is the card's place in the row, from 1. */
export function PlayerPropsItem({ id, orderNumber }: { id: string; orderNumber: number }) {
  // Taking only `player` leaves the moving price out of what this component listens to.
  const player = usePlayerPropsStoreWithEq((state) => state.items.get(id)?.player);
  // Has to stand above the early return, since React needs the same hooks in the same order on
  // every render. That is also why the hook accepts an undefined player.
  const openOffer = usePlayerPropsRedirectToEvent(player, orderNumber);
  if (!player) return null;

  return (
    <TouchableView
      testID={`player-props-item-${player.marketId}`}
      // Not `disabled` without a target: that would announce its odds button as disabled too.
      role={openOffer ? 'link' : 'group'}
      onPress={openOffer}
      animateOpacity={!!openOffer}
      className="flex-1 justify-between overflow-hidden rounded-md bg-card"
    >
      <PlayerPropsItemFace player={player} orderNumber={orderNumber} />
      <PlayerPropsItemHeader player={player} />
      <Box className="m-0.5">
        <SelectionArea id={id} player={player} openOffer={openOffer} />
      </Box>
    </TouchableView>
  );
}

/** Nothing when the card leads nowhere. */
function usePlayerPropsRedirectToEvent(player: Player | undefined, orderNumber: number) {
  const router = useUnifiedRouter();
  const hasPlayerPages = useFeaturesStore(
    isFeatureActiveSelector(FEATURES.ADVANCED_PLAYER_PROPS_ENABLED),
  );
  // The same flag value picks the target here and decides below whether the tap is logged, so the
  // two cannot disagree.
  const target = player && getPlayerTarget(player, hasPlayerPages);
  if (!target) return undefined;

  return () => {
    // With player pages on, a target can only be the player's own page, so a tap that opens the
    // match is not logged as an opened player.
    if (hasPlayerPages) TrackingManager.logPlayerOpened({ playerName: player.name, orderNumber });
    router(target);
  };
}

interface SelectionAreaProps {
  id: string;
  player: Player;
  openOffer?: () => void;
}

function SelectionArea({ id, player, openOffer }: SelectionAreaProps) {
  // Three outcomes: a missing or closed selection gives the "see more" button, an open one with a
  // price gives the odds button, and an open one whose price is 0 or absent gives nothing.
  const selection = usePlayerPropsStoreWithEq((state) => state.items.get(id)?.selection);
  if (!selection?.isOpen) return <SeeOfferButton onPress={openOffer} />;
  return selection.price ? <PlayerOddsButton player={player} selection={selection} /> : null;
}

function PlayerOddsButton(props: Pick<NormalizedPlayerPropsItem, 'player' | 'selection'>) {
  const { player, selection } = props;
  // The stored selection calls its id `id` and has no market id, so both ids are added under the
  // names that the lookup takes.
  const names = useNamesInLanguage()({
    ...selection,
    marketId: player.marketId,
    selectionId: selection.id,
  });
  // The bet slip knows a selection by these three ids together.
  const { isSelectionActive, toggleSelection } = useSelection(
    prepareRefIdFromIds(player.eventId, player.marketId, selection.id),
  );

  // `label` holds the name of a field, not a text: with 'marketName' the button shows
  // `names.marketName`. If that name is empty the button is locked, so nobody bets on a selection
  // they cannot read.
  return (
    <OddsButton
      odds={selection.price}
      isLocked={!names[selection.label]}
      additionalText={names[selection.label]}
      active={isSelectionActive}
      onPress={toggleSelection}
      testID="player-props-selection-button"
      oddsTestID="player-props-odds"
      additionalTextTestID="player-props-odds-button"
    />
  );
}

/**
 * Without a callback the button stays visible but is disabled.
 */
function SeeOfferButton({ onPress }: { onPress?: () => void }) {
  const { t } = useRazoruzuTranslation();
  return (
    <TouchableView
      testID="player-props-see-offer-button"
      role="button"
      disabled={!onPress}
      onPress={onPress}
      className="min-h-8 items-center justify-center rounded-sm bg-black px-1"
    >
      <CardText testID="player-props-see-offer-button-label" className="text-md font-semibold">
        {t('sb_sports:seeMore')}
      </CardText>
    </TouchableView>
  );
}
