import { useLanguage } from '@/app/i18n';
import {
  betBuilderMarketsSelector,
  isBetBuilderActiveSelector,
  useBetBuilderStore,
} from '@/betslip/model';
import { useEvent } from '@/offer/event';
import { useAppSelector } from '@/offer/store';
import type { EventID, MarketTypeID } from '@/vocabulary';
import { filterBetBuilderMarkets } from './betBuilderLines';
import { isSameLayout, type Line, matchesSearch } from './line';
import { marketsByMarketGroupSelector } from './selectors';
import { useNaming } from './useNaming';

interface Options {
  /** Leaves out the suspended lines too. */
  isOutrightList?: boolean;
  searchText?: string;
}

/**
 * The visible lines of a type in the nearest `EventProvider`'s event; in bet-builder mode only what
 * the builder offers. A price does not render the caller again.
 */
export function useMarketLines(
  marketTypeId: MarketTypeID,
  { isOutrightList = false, searchText = '' }: Options = {},
): readonly Line[] {
  const { eventId } = useEvent();
  const language = useLanguage();
  const offered = useBetBuilderOffer(eventId);
  const lines = useAppSelector(
    (state) => marketsByMarketGroupSelector(state, eventId, marketTypeId, isOutrightList),
    isSameLayout,
  );
  const { nameLine } = useNaming();
  const found = lines.map(nameLine).filter((line) => matchesSearch(line, searchText, language));
  return offered ? filterBetBuilderMarkets(found, offered) : found;
}

/** What the event's bet builder may be made of; nothing outside bet-builder mode. */
export function useBetBuilderOffer(eventId: EventID) {
  return useBetBuilderStore((state) =>
    isBetBuilderActiveSelector(eventId)(state)
      ? betBuilderMarketsSelector(eventId)(state)
      : undefined,
  );
}
