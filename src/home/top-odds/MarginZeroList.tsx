/*
 * Shows the margin-free events as a scrolling list under a banner. The ids come from the
 * margin-zero store, which is asked again once a socket is there; the events themselves are read
 * from the offer store. Joining the two decides which ids get a row and whether something is still
 * awaited. That verdict then chooses between cards, skeletons and the message that there is
 * nothing to show.
 */
import { deepEqual } from 'fast-equals';
import type { ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';
import { CDN_BACKGROUND_MOBILE_URL } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { NoResultsViewWithIcon } from '@/event-items';
import { Footer } from '@/footer';
import { useFocusEffect } from '@/kit/focus';
import { KEYBOARD_SCROLLABLE, VirtualList } from '@/kit/lists';
import { reconnect } from '@/kit/network';
import { Text } from '@/kit/ui';
import { idsSelector, useMarginZeroStore, useMarginZeroStoreWithEq } from '@/offer/configuration';
import { useNotificationWebSocket } from '@/offer/legacy-socket';
import { useMarketTypes } from '@/offer/market-types';
import { eventItemSelector, isEventOverSelector, useAppSelector } from '@/offer/store';
import { Image } from '@/ui/images';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import { useOfferAction } from '@/ui/status';
import type { EventID } from '@/vocabulary';
import { MarginZeroItem } from './MarginZeroItem';
import { marginZeroMarketType } from './marginZeroMarketType';

interface Props {
  refreshControl: ReactElement<RefreshControlProps>;
}

/** Asks for the list at each visit and on each new socket, and shows the one it has meanwhile. */
export function MarginZeroList({ refreshControl }: Props) {
  const ids = useMarginZeroStoreWithEq(idsSelector);
  const hasAnswer = useMarginZeroStore((state) => state.hasAnswer);
  const { rows, isAwaited } = useRows(ids);
  const { webSocket } = useNotificationWebSocket();
  // Empty rows alone prove nothing: the answer may be outstanding, or its events may not have
  // reached the store. The title and the skeletons give way to the empty message once all three
  // conditions hold.
  const isKnownEmpty = hasAnswer && !isAwaited && rows.length === 0;

  // After a night or a flight the earlier events have ended, and no answer about them comes.
  useFocusEffect(() => {
    // Without a socket nothing is asked; the dependency on webSocket brings the effect back when
    // one appears or is replaced.
    if (webSocket) askForIds();
  }, [webSocket]);

  return (
    <VirtualList
      testID="margin-zero-list"
      {...KEYBOARD_SCROLLABLE}
      data={rows}
      keyExtractor={String}
      renderItem={renderItem}
      ListHeaderComponent={<Heading withTitle={!isKnownEmpty} />}
      ListEmptyComponent={<NoCards isEmpty={isKnownEmpty} />}
      ListFooterComponent={Footer}
      ListFooterComponentStyle={{ marginTop: 'auto', paddingTop: 12 }}
      contentContainerClassName="grow"
      refreshControl={refreshControl}
      initialNumToRender={4}
    />
  );
}

/**
 * Another page may know some of the events. The others hold their place beside them, or a price
 * would move under a finger when they come.
 */
function useRows(ids: readonly EventID[]) {
  const { getMarketTypeById, isMissing } = useMarketTypes();
  // The selector builds a new object and array at each run, so comparing by identity would see a
  // change at every store update. deepEqual looks at the ids and the flag instead.
  return useAppSelector((offer) => {
    const itemOf = (id: EventID) => eventItemSelector(offer, id);
    // An event that is over will not come any more, so it must not keep a skeleton in the list.
    const isAwaited = (id: EventID) => !itemOf(id) && !isEventOverSelector(offer, id);
    const hasCard = (id: EventID) => {
      const item = itemOf(id);
      return item && marginZeroMarketType(item.event, getMarketTypeById);
    };
    // Say 1 has a card, 2 is not in the store yet and 3 is over: the rows are 1 and 2. With 2
    // alone there would be no rows, but isAwaited is true, so the empty list shows skeletons.
    return {
      rows: ids.some(hasCard) ? ids.filter((id) => hasCard(id) || isAwaited(id)) : [],
      isAwaited: isMissing || ids.some(isAwaited),
    };
  }, deepEqual);
}

function askForIds() {
  // After a failure the earlier list stays.
  useMarginZeroStore
    .getState()
    .fetchMarginZeroEvents()
    .catch(() => {});
}

/**
 * Stands outside the component so that the list gets the same function at each render.
 */
const renderItem = ({ item }: { item: EventID }) => <MarginZeroItem eventId={item} />;

function Heading({ withTitle }: { withTitle: boolean }) {
  const { t } = useRazoruzuTranslation();
  return (
    <>
      <Image
        testID="margin0Banner"
        src={`${CDN_BACKGROUND_MOBILE_URL}/Margin0.png`}
        resizeMode="cover"
        height={85}
        className="mb-4 w-full"
      />
      {withTitle && (
        <Text as="h2" className="mb-2 px-2 text-xl leading-5 font-semibold">
          {t('sb_sports:marginZero')}
        </Text>
      )}
    </>
  );
}

function NoCards({ isEmpty }: { isEmpty: boolean }) {
  const { t } = useRazoruzuTranslation();
  const seeOffer = useOfferAction();

  return (
    <SkeletonWrapper
      isLoading={!isEmpty}
      isEmptyData
      onRetry={reconnect}
      layoutSkeleton={<Skeletons number={4} className="px-2 py-0" skeletonClassName="h-35" />}
      fallback={
        <NoResultsViewWithIcon
          title={t('sb_sports:noResultsFound')}
          description={t('sb_base:noEventAvailableDescription')}
          action={seeOffer}
        />
      }
    />
  );
}
