/*
 * Shows the offers of one tab as a scrolling list of cards, one or two to a row depending on the
 * width. The offers come from `useOffer` as a flat list, which `inRows` cuts into rows, since the
 * list itself only knows rows. A failed load replaces the whole view, while loading and an empty
 * tab are left to the skeleton wrapper around the list. Reaching the end of the list calls
 * `fetchMore`.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { PUBLIC_ROUTES } from '@/app/routes';
import { VirtualList } from '@/kit/lists';
import { useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { NoBonuses } from '@/ui/icons';
import { SkeletonWrapper, Skeletons } from '@/ui/skeleton';
import { LoadingFailed, NoResultsView } from '@/ui/status';
import { OfferItem } from '../card/OfferItem';
import { useOffer } from '../lists/useOffer';
import type { OfferItem as Offer } from '../model/offerItem';
import type { OfferTab } from '../model/vocabulary';

/** Two cards of 408 beside each other, with their gaps. */
const isWideEnoughForTwo = (width: number) => width >= 864;

export function OfferItems({ activeTab }: { activeTab: OfferTab }) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  // 864 is 2 × 408 for the cards plus 48 for the gap between them and the padding on both sides.
  // At 863 there is still one column.
  const columns = useResponsiveView(isWideEnoughForTwo) ? 2 : 1;
  // The result holds the offers under the name of their tab, so the computed key picks the list
  // that belongs to `activeTab`.
  const {
    [activeTab]: offers,
    isLoading,
    isLoadingError,
    refetch,
    fetchMore,
  } = useOffer({ activeTab });

  // Checked before the list is built, so that a failed load offers a retry and is not mistaken for
  // a tab without offers.
  if (isLoadingError)
    return (
      <LoadingFailed
        title={t('vm_common:account.bonuses.loadingFailed')}
        icon={<NoBonuses width={80} height={80} />}
        onRetry={refetch}
        className="px-4 pt-20"
      />
    );

  return (
    <SkeletonWrapper
      // A slow connection is no reason to say that there are no offers.
      holdUntilSettled
      isLoading={isLoading}
      isEmptyData={offers.length === 0}
      layoutSkeleton={<Skeletons number={2} className="gap-4 p-4" skeletonClassName="h-120" />}
      fallback={
        <NoResultsView
          icon={<NoBonuses width={80} height={80} />}
          title={t(`vm_common:account.bonuses.noResults.${activeTab}.title`)}
          description={t(`vm_common:account.bonuses.noResults.${activeTab}.description`)}
          action={{
            title: t('vm_common:account.bonuses.noResults.promotions'),
            onPress: () => router(PUBLIC_ROUTES.PROMOTIONS.navigate()),
          }}
          containerStyle={{ marginTop: 80, paddingHorizontal: 16 }}
          testID="NoBonusesView"
        />
      }
    >
      <VirtualList
        data={inRows(offers, columns)}
        keyExtractor={(row, index) => `${row.map(idOf).join()}-${index}`}
        renderItem={({ item: row }) => (
          <Box className="flex-row gap-4 px-4 pt-4">
            {row.map((offer) => (
              <OfferItem key={idOf(offer)} offer={offer} tab={activeTab} />
            ))}
            {row.length < columns && <Box className="flex-1" />}
          </Box>
        )}
        onEndReached={fetchMore}
        ListFooterComponent={<Box className="h-16" />}
        testID="offer-items"
      />
    </SkeletonWrapper>
  );
}

/** An offer may lack any of its ids. */
const idOf = (offer: Offer) =>
  [
    offer.isBonus ? 'bonus' : 'freebet',
    offer.offerQueueId,
    offer.offerId,
    offer.turnoverBonusId,
    offer.turnoverBalanceFreebetId,
  ].join('-');

/**
 * Keeps the order of the offers, reading left to right and then down. The last row may be short,
 * and the caller fills it with an empty box so that a lone card keeps its width. No offers give no
 * rows.
 */
function inRows(offers: readonly Offer[], columns: number) {
  // The index at which each row starts: 5 offers in 2 columns make ceil(2.5) = 3 rows, starting at
  // 0, 2 and 4.
  const rows = Array.from(
    { length: Math.ceil(offers.length / columns) },
    (_, row) => row * columns,
  );
  // `slice` stops at the end of the array, so the row that starts at 4 of 5 offers holds just one.
  return rows.map((start) => offers.slice(start, start + columns));
}
