import { type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, type View } from 'react-native';
import { favouriteMarketIdsSelector, useFavouritesStore } from '@/favourites';
import { useFocusEffect } from '@/kit/focus';
import { useDidMountEffect } from '@/kit/hooks';
import {
  AnimatedCell,
  type CellMotion,
  CellMotionScope,
  KEYBOARD_SCROLLABLE,
  MountWhenNear,
  useScrollArea,
  VirtualList,
  type ListHandle,
  type VirtualListProps,
} from '@/kit/lists';
import { Box } from '@/kit/ui';
import type { MarketFilterTab } from '@/offer/configuration';
import { animatesRowsCheaply } from '@/platform/lists';
import { searchTextSelector, useSearchMarketsStore } from '../filters/searchStore';
import type { MarketRow } from '../rows/marketRows';
import { STRATEGY } from '../rows/strategyOf';
import { useMarketRows } from '../rows/useMarketRows';
import { MarketsRenderingStrategy } from '../strategies/MarketsRenderingStrategy';
import { CardMemory, RowKeyContext } from './cardMemory';
import { useKickOffNote } from './kickOffMemory';
import { MarketsListLoader } from './MarketsListLoader';

const CLOSED_ROW_HEIGHT = 48;
const LONGEST_MOVE_MS = 1000;

/** A market that is pinned slides up over the rows that it passes. */
const ROW_MOTION: CellMotion<MarketRow> = {
  duration: (placesMoved) => Math.min(400 + 12 * placesMoved, LONGEST_MOVE_MS),
  easing: [0.77, 0, 0.175, 1],
  isRaised: (row) => row.isPinned,
};
const RESTING_ROWS = { ...ROW_MOTION, isResting: true };

/** In screens. Wide, because mounting an open card anew at every pass stalls the scrolling. */
const WINDOW_SIZE = 21;

/** An open card costs as much as a screenful of plain rows. Those in view still come at once. */
const ONE_CARD_AT_A_TIME = {
  initialNumToRender: 4,
  maxToRenderPerBatch: 1,
  updateCellsBatchingPeriod: 16,
};

type ListSettings = Pick<
  VirtualListProps<MarketRow>,
  'ListFooterComponentStyle' | 'contentContainerStyle' | 'refreshControl'
>;

export interface MarketsListProps extends ListSettings {
  activeFilter: MarketFilterTab;
  ListFooterComponent?: ReactElement;
  /** False inside something that scrolls itself. */
  scrollEnabled?: boolean;
  /** How many types start open after the pinned ones. Without it all do. */
  initOpenMarketsNumber?: number;
  /** Only the event's outright markets, and none that is suspended. */
  isOutrightList?: boolean;
}

interface Props extends MarketsListProps {
  /** Stands above the rows. */
  intro?: ReactElement;
  isAnimated?: boolean;
}

export function MarketsList({
  activeFilter,
  initOpenMarketsNumber,
  isOutrightList,
  intro,
  isAnimated = true,
  scrollEnabled = true,
  ...list
}: Props) {
  const rows = useMarketRows({
    filterMarketTypes: activeFilter.marketTypes,
    initOpenMarketsNumber,
    isOutrightList,
  });

  const canMove = useArePinsMoving() || animatesRowsCheaply;
  const motion = isAnimated && (canMove ? ROW_MOTION : RESTING_ROWS);
  const scroller = useRef<ListHandle>(null);
  const [, notePlace] = useKickOffNote<number>('place');
  useEffect(() => notePlace(0), [notePlace, activeFilter.id]);

  // What a search finds is shown from its top.
  useFocusEffect(
    () =>
      useSearchMarketsStore.subscribe(searchTextSelector, () =>
        scroller.current?.scrollToOffset({ offset: 0, animated: false }),
      ),
    [],
  );

  if (rows.length === 0) {
    if (!scrollEnabled) return <MarketsListLoader isOutrightList={isOutrightList} />;
    return (
      <ScrollView {...KEYBOARD_SCROLLABLE} refreshControl={list.refreshControl}>
        <MarketsListLoader isOutrightList={isOutrightList} />
      </ScrollView>
    );
  }

  // The keys let another tab start at its top, with its own first rows open.
  if (!scrollEnabled) {
    return (
      <CardMemory key={activeFilter.id} rowKeys={rows.map(keyOf)}>
        <EmbeddedList rows={rows} motion={motion} intro={intro} {...list} />
      </CardMemory>
    );
  }
  return (
    <CardMemory key={activeFilter.id} rowKeys={rows.map(keyOf)}>
      <VirtualList
        ref={scroller}
        testID="markets-list"
        data={rows}
        keyExtractor={keyOf}
        renderItem={renderRow}
        animatedCells={motion}
        windowSize={WINDOW_SIZE}
        {...ONE_CARD_AT_A_TIME}
        // A price takes the first tap also while the search's keyboard is up.
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={intro}
        onScroll={({ nativeEvent }) => notePlace(nativeEvent.contentOffset.y)}
        {...list}
      />
    </CardMemory>
  );
}

/** From the change of a pin, which reorders the rows, until they have arrived. */
function useArePinsMoving() {
  const pins = useFavouritesStore(favouriteMarketIdsSelector);
  const [restingPins, setRestingPins] = useState(pins);
  useEffect(() => {
    const timer = setTimeout(() => setRestingPins(pins), LONGEST_MOVE_MS);
    return () => clearTimeout(timer);
  }, [pins]);
  return pins !== restingPins;
}

interface EmbeddedListProps extends ListSettings, Pick<Props, 'intro' | 'ListFooterComponent'> {
  rows: MarketRow[];
  motion: CellMotion<MarketRow> | false;
}

/** A list cannot lie in another scroll view, so there the rows mount as they come near. */
function EmbeddedList({ rows, motion, intro, ...list }: EmbeddedListProps) {
  const [place = 0] = useKickOffNote<number>('place');
  const view = useScrolledTo(place);
  const Cell = motion ? AnimatedCell : StillCell;
  return (
    <Box ref={view} testID="markets-list" style={list.contentContainerStyle}>
      {intro}
      <CellMotionScope motion={motion}>
        {rows.map((row, index) => (
          <Cell key={keyOf(row)} index={index} item={row}>
            {/* A list that starts in its middle needs the true heights of all above. */}
            {place > 0 ? (
              renderRow({ item: row })
            ) : (
              <MountWhenNear minHeight={CLOSED_ROW_HEIGHT}>
                {renderRow({ item: row })}
              </MountWhenNear>
            )}
          </Cell>
        ))}
      </CellMotionScope>
      <Box style={list.ListFooterComponentStyle}>{list.ListFooterComponent}</Box>
    </Box>
  );
}

/** For a view inside a scroll area, which starts with that many points of it above the upper edge. */
function useScrolledTo(place: number) {
  const scrollView = useScrollArea()?.scrollView;
  const view = useRef<View>(null);
  useEffect(() => {
    const content = scrollView?.current?.getInnerViewRef();
    if (!content || place <= 0) return;
    view.current?.measureLayout(content, (_x, top) =>
      scrollView?.current?.scrollTo({ y: top + place, animated: false }),
    );
  }, [scrollView, place]);
  return view;
}

const StillCell = ({ children }: { children?: ReactNode }) => children;

/**
 * One key for the top-player block, so that it keeps its player when the type in whose row it
 * stands has gone.
 */
const keyOf = ({ strategy, marketType }: MarketRow) =>
  strategy === STRATEGY.TOP_PLAYER ? strategy : marketType._id;

const renderRow = ({ item }: { item: MarketRow }) => <ListRow row={item} />;

function ListRow({ row }: { row: MarketRow }) {
  const watch = useScrollArea()?.watch;
  // A pin brings other cards into view without any scrolling.
  useDidMountEffect(
    () => [0, LONGEST_MOVE_MS].forEach((ms) => setTimeout(() => watch?.check(), ms)),
    [row.isPinned, watch],
    false,
  );
  return (
    <RowKeyContext value={keyOf(row)}>
      <MarketsRenderingStrategy row={row} />
    </RowKeyContext>
  );
}
