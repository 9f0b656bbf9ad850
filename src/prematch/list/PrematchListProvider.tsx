import { createContext, type ComponentType, Fragment, type ReactNode, use, useRef } from 'react';
import { View } from 'react-native';
import { HEADER_HEIGHT } from '@/app/constants';
import { FooterWithLayoutTransition } from '@/footer';
import {
  KEYBOARD_SCROLLABLE,
  type ListHandle,
  StickyContainer,
  VirtualList,
  type VirtualListProps,
} from '@/kit/lists';
import { KeyboardAvoidingView } from '@/kit/ui';
import { animatesRowsCheaply } from '@/platform/lists';
import { usePrematchParams } from './PrematchParamsProvider';

const PINNED_ROWS = [0];
const ROW_MOTION = animatesRowsCheaply && { fades: true };

/** What stays in sight above a revealed view: the pinned row, and the row that was opened. */
const HEADROOM = 104;

/** A row with odds is costly to mount: one at a time, two screens ahead, which a fling uses up. */
export const EVENT_ROWS = { initialNumToRender: 8, maxToRenderPerBatch: 1, windowSize: 5 };

interface PrematchList {
  scrollToTop: () => void;
  /** Scrolls down until the view's end is seen, but never past its beginning. */
  reveal: (view: View) => void;
}

interface Props extends Omit<VirtualListProps<string>, 'renderItem'> {
  /** Renders the row of a key. */
  Row: ComponentType<{ item: string }>;
  /** Stays above the list. */
  header?: ReactNode;
  withoutSticky?: boolean;
}

const ListContext = createContext<PrematchList | null>(null);

export function PrematchListProvider(props: Props) {
  return usePrematchParams().mode === 'MOBILE' ? (
    <ScreenList {...props} />
  ) : (
    <PageList {...props} />
  );
}

/** Its first row is pinned, and hides while one scrolls down. */
function ScreenList({ Row, header, withoutSticky, ...props }: Props) {
  const list = useRef<ListHandle>(null);
  const frame = useRef<View>(null);
  const offset = useRef(0);

  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });

  const reveal = (view: View) =>
    frame.current?.measureInWindow((_x, frameTop, _width, frameHeight) =>
      view.measureInWindow((_viewX, top, _viewWidth, height) => {
        const distance = top - frameTop + Math.min(height - frameHeight, -HEADROOM);
        if (distance > 0) list.current?.scrollToOffset({ offset: offset.current + distance });
      }),
    );

  return (
    <ListContext value={{ scrollToTop, reveal }}>
      <KeyboardAvoidingView offset={HEADER_HEIGHT} className="bg-background">
        {header}
        <View ref={frame} collapsable={false} className="flex-1">
          <VirtualList
            {...KEYBOARD_SCROLLABLE}
            ref={list}
            keyExtractor={keyOf}
            renderItem={({ item }) => <Row item={item} />}
            stickyHeaderIndices={withoutSticky ? undefined : PINNED_ROWS}
            stickyHeaderHiddenOnScroll
            animatedCells={ROW_MOTION}
            bounces={false}
            overScrollMode="never"
            initialNumToRender={16}
            maxToRenderPerBatch={20}
            updateCellsBatchingPeriod={16}
            windowSize={8}
            onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
            contentContainerStyle={{ flexGrow: 1 }}
            ListFooterComponent={FooterWithLayoutTransition}
            ListFooterComponentStyle={{ marginTop: 'auto', paddingTop: 24 }}
            {...props}
          />
        </View>
      </KeyboardAvoidingView>
    </ListContext>
  );
}

/** Part of a page that scrolls it, where a first row that is to stay in sight is pinned too. */
function PageList({ Row, header, data, withoutSticky }: Props) {
  const isPinned = usePrematchParams().mode === 'DESKTOP_MOBILE' && !withoutSticky;
  return (
    <>
      {header}
      {Array.from(data ?? [], (key, index) => {
        const Place = index === 0 && isPinned ? StickyContainer : Fragment;
        return (
          <Place key={key}>
            <Row item={key} />
          </Place>
        );
      })}
    </>
  );
}

/** Null outside a list. */
export const usePrematchList = () => use(ListContext);

const keyOf = (key: string) => key;
