import { useLanguage } from '@/app/i18n';
import { favouriteMarketIdsSelector, useFavouritesStore } from '@/favourites';
import { useEvent } from '@/offer/event';
import { useMarketTypes } from '@/offer/market-types';
import { bettableFeedSelector, eventItemSelector, useAppSelector } from '@/offer/store';
import { useMarketSearchText } from '../filters/searchStore';
import { isSameLayout } from '../lines/line';
import { eventLinesSelector } from '../lines/selectors';
import { useBetBuilderOffer } from '../lines/useMarketLines';
import { useNaming } from '../lines/useNaming';
import { type MarketRow, marketRows, type RowsInput } from './marketRows';

type Options = Pick<RowsInput, 'filterMarketTypes' | 'isOutrightList' | 'initOpenMarketsNumber'>;

/** The rows for the nearest `EventProvider`'s event. A price does not work them out again. */
export function useMarketRows(options: Options): MarketRow[] {
  const { eventId } = useEvent();
  const input = useRowsInput(options);
  // What a player's page has left is no longer kept live, and would give way under a finger.
  const isOnePlayers = useAppSelector((state) => !!eventItemSelector(state, eventId)?.playerId);
  return isOnePlayers ? [] : marketRows(input);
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
    initOpenMarketsNumber,
  };
}
