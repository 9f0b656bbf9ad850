import { useLanguage } from '@/app/i18n';
import { favouriteMarketIdsSelector, useFavouritesStore } from '@/favourites';
import { useEvent } from '@/offer/event';
import { useMarketTypes } from '@/offer/market-types';
import {
  bettableFeedSelector,
  eventItemSelector,
  useAppSelector,
  useEventFacts,
} from '@/offer/store';
import type { MarketTypeID } from '@/vocabulary';
import { useMarketSearchText } from '../filters/searchStore';
import { isSameLayout } from '../lines/line';
import { eventLinesSelector } from '../lines/selectors';
import { useBetBuilderOffer } from '../lines/useMarketLines';
import { useNaming } from '../lines/useNaming';
import { renderedTypeIds, type MarketRow, marketRows, type RowsInput } from './marketRows';

const NO_PLAYERS: RowsInput['players'] = [];

type Options = Pick<RowsInput, 'filterMarketTypes' | 'isOutrightList' | 'initOpenMarketsNumber'>;

/** The rows for the nearest `EventProvider`'s event. A price does not work them out again. */
export function useMarketRows(options: Options): MarketRow[] {
  const input = useRowsInput(options);
  return useIsLeftByPlayerPage() ? [] : marketRows(input);
}

/** The types that the list shows under the tab of all markets, without a search. */
export function useRenderedTypeIds(): MarketTypeID[] {
  const input = useRowsInput({});
  return useIsLeftByPlayerPage() ? [] : renderedTypeIds({ ...input, searchText: '' });
}

/**
 * After a player's page the store may still hold the event with only his markets. They are no
 * longer kept live and are about to be replaced, so nothing is listed until then.
 */
function useIsLeftByPlayerPage() {
  const { eventId } = useEvent();
  return useAppSelector((state) => !!eventItemSelector(state, eventId)?.playerId);
}

export function useRowsInput({
  filterMarketTypes,
  isOutrightList = false,
  initOpenMarketsNumber,
}: Options): RowsInput {
  const { eventId } = useEvent();
  const { getMarketTypeById } = useMarketTypes();
  const language = useLanguage();
  const lines = useAppSelector(
    (state) => eventLinesSelector(state, eventId, isOutrightList),
    isSameLayout,
  );
  const downSources = useAppSelector(bettableFeedSelector);
  const searchText = useMarketSearchText();
  const { nameMarket } = useNaming();
  const pinnedMarketTypes = useFavouritesStore(favouriteMarketIdsSelector);
  const betBuilderOffer = useBetBuilderOffer(eventId);
  const { fixture } = useEventFacts(eventId);

  return {
    // Only a search asks what they are called.
    lines: searchText ? lines.map(nameMarket) : lines,
    getMarketTypeById,
    downSources,
    filterMarketTypes,
    searchText,
    language,
    pinnedMarketTypes,
    betBuilderOffer,
    isOutrightList,
    players: fixture?.players ?? NO_PLAYERS,
    initOpenMarketsNumber,
  };
}
