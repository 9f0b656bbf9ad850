import { useLanguage } from '@/app/i18n';
import { useEvent } from '@/offer/event';
import { useMarketTypes } from '@/offer/market-types';
import {
  bettableFeedSelector,
  type OfferState,
  useAppSelector,
  useEventFacts,
} from '@/offer/store';
import { isSameLayout, type Line } from '../../lines/line';
import { eventLinesSelector, selectionsOrderedByTypeId } from '../../lines/selectors';
import { playerOffer } from './playerOffer';
import { orderPlayers } from './playerOrder';

/** The players of the nearest `EventProvider`'s event with their markets. No price renders it again. */
export function usePlayerOffer() {
  const { eventId } = useEvent();
  const language = useLanguage();
  const { getMarketTypeById } = useMarketTypes();
  const { fixture } = useEventFacts(eventId);
  const downSources = useAppSelector(bettableFeedSelector);
  const tabOf = (line: Line) => getMarketTypeById(line.marketType)?.properties.advancedPlayerTab;
  const lines = useAppSelector(
    (state) => eventLinesSelector(state, eventId, false).filter(tabOf),
    isSameLayout,
  );

  const offer = playerOffer(lines, tabOf, downSources);
  const players = new Map(fixture?.players?.map((player) => [player.id, player]));
  return {
    ...offer,
    players,
    competitors: fixture?.competitors ?? [],
    /** The order follows the prices, so it is taken at one moment and then kept. */
    orderedPlayersSelector: (state: OfferState) =>
      orderPlayers({
        lines: offer.lines,
        players,
        language,
        idsByPrice: ({ id }) => selectionsOrderedByTypeId(state, eventId, id, true),
      }),
  };
}
