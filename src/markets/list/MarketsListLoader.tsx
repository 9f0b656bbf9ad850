/*
 * Fills the place of a list that has no rows, with placeholder cards while something is still
 * awaited and otherwise with a message that nothing was found. The waiting depends on three
 * sources: the dictionary of types, the bet builder's answer while its mode is on, and the event
 * in the offer store. Once nothing is awaited, the search text and the rendered type ids tell a
 * search without hits from an event without markets. The message is exported too, and a player's
 * page shows it for its own empty list.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  hasBetBuilderAnswerSelector,
  isBetBuilderActiveSelector,
  useBetBuilderStore,
} from '@/betslip/model';
import { useAnnouncement } from '@/kit/hooks';
import { reconnect } from '@/kit/network';
import { Box } from '@/kit/ui';
import { useEvent } from '@/offer/event';
import { useMarketTypes } from '@/offer/market-types';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { NoLive } from '@/ui/icons';
import { SkeletonLoader, SkeletonWrapper } from '@/ui/skeleton';
import { NoResultsView, useOfferAction } from '@/ui/status';
import type { EventID } from '@/vocabulary';
import { useMarketSearchText } from '../filters/searchStore';
import { useRenderedTypeIds } from '../rows/useMarketRows';

/** The widths of a market's title and of its selections' names. */
const SKELETON = [
  { title: 76, names: [120, 50, 125] },
  { title: 120, names: [130, 160, 135] },
  { title: 100, names: [100, 102] },
  { title: 88, names: [50, 70] },
  { title: 120, names: [77, 30, 100] },
];

/** A list without rows. */
export function MarketsListLoader({ isOutrightList = false }: { isOutrightList?: boolean }) {
  const { eventId } = useEvent();
  const isLoading = useAreMarketsAwaited(eventId, isOutrightList);
  const hasMarkets = useRenderedTypeIds().length > 0;
  const isSearching = useMarketSearchText() !== '';

  // All three must hold. With a text typed but no type ids rendered, control goes on to the
  // wrapper below, whose fallback leaves the search unmentioned and passes an action.
  if (!isLoading && isSearching && hasMarkets) {
    return <NoMarkets isSearching />;
  }
  // `isEmptyData` is constant because the list renders this component just when its rows are
  // empty, so `isLoading` is what varies here.
  return (
    <SkeletonWrapper
      isLoading={isLoading}
      isEmptyData
      onRetry={reconnect}
      layoutSkeleton={<MarketsSkeleton />}
      fallback={<NoMarkets />}
    />
  );
}

/** Markets render from the event's details, their dictionary and, in its mode, the bet builder's offer. */
function useAreMarketsAwaited(eventId: EventID, isOutrightList: boolean) {
  const { isMissing: areTypesMissing } = useMarketTypes();
  // With the mode off, a missing answer of the builder does not hold up the list.
  const isBuilderAwaited = useBetBuilderStore(
    (state) =>
      isBetBuilderActiveSelector(eventId)(state) && !hasBetBuilderAnswerSelector(eventId)(state),
  );
  // A competition's list brings its outrights whole, and asks for no details.
  const isEventAwaited = useAppSelector((offer) => {
    const item = eventItemSelector(offer, eventId);
    // An event that is not in the store is awaited in both cases, since `!item?.isWhole` is also
    // true for undefined. An item that is there but not whole satisfies an outright list and keeps
    // any other waiting.
    return isOutrightList ? !item : !item?.isWhole;
  });
  return areTypesMissing || isBuilderAwaited || isEventAwaited;
}

export function NoMarkets({ isSearching = false }: { isSearching?: boolean }) {
  const { t } = useRazoruzuTranslation();
  const seeOffer = useOfferAction();
  const description = isSearching
    ? 'sb_sports:noResultsFoundDescription'
    : 'sb_base:noEventAvailableDescription';
  // Whoever types does not see the cards go.
  useAnnouncement(isSearching ? t('sb_sports:noResultsFound') : undefined);
  return (
    <Box className="px-4 py-10">
      <NoResultsView
        testID="noBetBuilderMarketsListView"
        icon={<NoLive />}
        title={t('sb_sports:noResultsFound')}
        description={t(description)}
        action={isSearching ? undefined : seeOffer}
        titleStyle={{ marginTop: 16 }}
      />
    </Box>
  );
}

/**
 * Draws a card for each entry of `SKELETON`, with a row for each of its widths. The widths are
 * also the keys of the rows, so they must differ within an entry, as 120, 50 and 125 do.
 */
function MarketsSkeleton() {
  return (
    <Box className="gap-6 px-2 pb-6">
      {SKELETON.map(({ title, names }, market) => (
        <Box key={market} className="overflow-hidden rounded-md bg-base-600">
          <Box className="h-10 flex-row items-center justify-between bg-base-400 px-3">
            <SkeletonLoader height={20} minWidth={title} />
            <SkeletonLoader height={20} minWidth={20} />
          </Box>
          {names.map((name) => (
            <Box key={name} className="flex-row items-center justify-between py-1.5 pr-2 pl-3">
              <SkeletonLoader height={17} minWidth={name} />
              <SkeletonLoader height={40} minWidth={67} />
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
}
