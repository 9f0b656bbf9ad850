import type { ReactElement } from 'react';
import { Dimensions, View } from 'react-native';
import { type StoreApi, useStore } from 'zustand';
import { type FeatureKey, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { BaseEventAnimatedWrapper } from '@/event-items';
import { type FedList, fedListStatusSelector } from '@/kit/fed-list';
import { useIsNear, VirtualList } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { usePopularEventsStore } from '@/offer/popular';
import { SkeletonLoader } from '@/ui/skeleton';
import { useTheme } from '@/ui/theme';
import { CardText } from './CardText';
import { InTurn } from './InTurn';

/** The title's line and the space under it, at the usual text size. */
const TITLE_HEIGHT = 28;
const PAGE_INSET = 8;

interface CardSize {
  width: number;
  height: number;
  gap: number;
}

interface Row {
  title: string;
  /** The same for every card, so the section knows its room before it has any. */
  cardSize: CardSize;
  renderCard: (card: { item: string; index: number }) => ReactElement;
  skeletonsCount: number;
  testID: string;
  loaderTestID: string;
}

interface Props<Item> extends Row {
  flag: FeatureKey;
  list: StoreApi<FedList<Item>>;
}

/** A title over a row of cards: there while its flag is on and its list is awaited or has items. */
export function FedSection<Item>({ flag, list, ...row }: Props<Item>) {
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(flag));
  const status = useStore(list, fedListStatusSelector);
  const ids = useStore(list, (state) => state.ids);

  if (!isEnabled || status === 'empty' || status === 'unavailable') return null;
  return <SectionRoom ids={ids} {...row} />;
}

/** Holds the section's room from the start, and fills it when the page is scrolled near. */
function SectionRoom({ ids, ...row }: Row & { ids: readonly string[] | null }) {
  const { boxScale } = useTheme().theme;
  // The first prices come first: until then only a section that is in view renders.
  const arePricesAwaited = usePopularEventsStore(
    (state) => fedListStatusSelector(state) === 'loading',
  );
  const [view, isNear] = useIsNear({ once: true, windows: arePricesAwaited ? 0 : 1 });

  return (
    <View
      ref={view}
      collapsable={false}
      testID={`${row.testID}-room`}
      // Contained, like each card: else a browser paints them all again for each new price.
      className="mt-3 web:[contain:strict]"
      style={{ height: TITLE_HEIGHT * boxScale + row.cardSize.height }}
    >
      {isNear && (
        <InTurn>
          <BaseEventAnimatedWrapper>
            {ids ? <Cards ids={ids} {...row} /> : <Loader {...row} />}
          </BaseEventAnimatedWrapper>
        </InTurn>
      )}
    </View>
  );
}

function Cards({ ids, title, cardSize, renderCard, testID }: Row & { ids: readonly string[] }) {
  const { width, height, gap } = cardSize;
  const { boxScale } = useTheme().theme;
  return (
    <Box testID={testID}>
      <Box className="px-2" style={{ height: TITLE_HEIGHT * boxScale }}>
        <CardText as="h2" className="text-xl leading-5 font-semibold">
          {title}
        </CardText>
      </Box>
      <VirtualList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={ids}
        keyExtractor={String}
        renderItem={(card) => (
          <View className="web:[contain:strict]" style={{ width, height, marginRight: gap }}>
            <InTurn>{renderCard(card)}</InTurn>
          </View>
        )}
        itemHeight={width + gap}
        contentContainerStyle={{ paddingLeft: PAGE_INSET, paddingRight: PAGE_INSET - gap }}
        initialNumToRender={Math.ceil(Dimensions.get('window').width / (width + gap))}
        windowSize={2}
      />
    </Box>
  );
}

function Loader({ cardSize: { width, height, gap }, skeletonsCount, loaderTestID }: Row) {
  const { boxScale } = useTheme().theme;
  return (
    <Box aria-busy testID={loaderTestID} className="overflow-hidden pl-2">
      <Box style={{ height: TITLE_HEIGHT * boxScale }}>
        <SkeletonLoader height={17} className="w-37.5" />
      </Box>
      <Box className="flex-row" style={{ gap }}>
        {Array.from({ length: skeletonsCount }, (_, index) => (
          <SkeletonLoader key={index} height={height} minWidth={width} />
        ))}
      </Box>
    </Box>
  );
}
