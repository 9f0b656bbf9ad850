import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Carousel, type CarouselRenderItemInfo } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { turnByArrowKeys } from '@/platform/arrowKeys';
import { moveReaderTo } from '@/platform/readerFocus';
import { useTheme } from '@/ui/theme';
import { CarouselItem } from './banner/CarouselItem';
import type { PressGuard } from './banner/CarouselItemSelections';
import { PAGE_WIDTH, restingOffset } from './paging';
import type { Banner } from './schemas';
import { CAROUSEL_ITEM_HEIGHT } from './sizes';

const URGENT_PICTURES = 5;
/** The pages that are mounted besides the one in front. */
const SPARE_PAGES = 3;
/** How far a finger travels before it is clear whether it turns the banners or scrolls the page. */
const SLOP = 10;
const AT_REST = { translationX: 0, velocityX: 0 };
const GLIDE = { duration: 500, easing: Easing.bezier(0.25, 1, 0.5, 1) };
/** By then the glide has covered nearly all its way. */
const SETTLING_MS = 250;

/** A loop that moves only under a finger, by an arrow key or by a screen reader's action. */
export function CarouselPager({ banners }: { banners: Banner[] }) {
  // The library keeps the banner in front when others are added. Until the first turn the carousel
  // is created anew instead: a bound banner, which has to wait for its event, could otherwise never
  // be the first.
  const [firstAtTurn, setFirstAtTurn] = useState<string>();
  const first = firstAtTurn ?? banners[0]?.id;
  const { boxScale } = useTheme().theme;
  const offset = useSharedValue(0);
  const droppedAt = useSharedValue(0);
  const isReaderComing = useSharedValue(false);
  const drag = createDrag(offset, droppedAt, () => setFirstAtTurn(first));

  function turn(pages: 1 | -1) {
    isReaderComing.set(true);
    setFirstAtTurn(first);
    const target = offset.get() - pages * PAGE_WIDTH;
    offset.set(withTiming(restingOffset(target, AT_REST), GLIDE));
  }

  /** The banner that was turned away had the focus. */
  function takeReader(place: View) {
    if (!isReaderComing.get()) return undefined;
    isReaderComing.set(false);
    return moveReaderTo(place);
  }

  // Otherwise a mouse that has dragged a banner by its odds would pick them on release.
  function whenAtRest(act: () => void) {
    if (Math.abs(Date.now() - droppedAt.get()) > SETTLING_MS) act();
  }

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View collapsable={false} {...turnByArrowKeys(turn)}>
        <Carousel
          key={first}
          loop
          scrollEnabled={false}
          scrollOffsetValue={offset}
          data={banners}
          keyExtractor={keyOf}
          renderItem={(page) => (
            <Page {...page} whenAtRest={whenAtRest} onTurn={turn} onFront={takeReader} />
          )}
          itemSize={PAGE_WIDTH}
          renderWindowSize={SPARE_PAGES}
          style={{ width: '100%', height: CAROUSEL_ITEM_HEIGHT * boxScale }}
        />
      </View>
    </GestureDetector>
  );
}

/**
 * In place of the library's own, which turns a page only if the finger moves as it lifts. This can go
 * once a slow drag turns one too.
 */
function createDrag(
  offset: SharedValue<number>,
  droppedAt: SharedValue<number>,
  onTurn: () => void,
) {
  return (
    Gesture.Pan()
      .activeOffsetX([-SLOP, SLOP])
      // Up and down belong to the page.
      .failOffsetY([-SLOP, SLOP])
      .onStart(() => {
        'worklet';
        cancelAnimation(offset);
        scheduleOnRN(onTurn);
      })
      .onChange(({ changeX }) => {
        'worklet';
        offset.set(offset.get() + changeX);
      })
      .onEnd((drop) => {
        'worklet';
        droppedAt.set(Date.now());
        offset.set(withTiming(restingOffset(offset.get(), drop), GLIDE));
      })
  );
}

const keyOf = ({ id }: Banner) => `carousel-item-${id}`;

interface PageProps extends CarouselRenderItemInfo<Banner>, PressGuard {
  onTurn: (pages: 1 | -1) => void;
  /** Called when it comes to the front. Returns how to call off what that began. */
  onFront: (place: View) => (() => void) | undefined;
}

function Page({ item, index, relativeProgress, whenAtRest, onTurn, onFront }: PageProps) {
  const [isAside, setAside] = useState(index > 0);
  const place = useRef<View>(null);
  useAnimatedReaction(
    () => Math.abs(relativeProgress.get()) > 0.5,
    (now, before) => {
      if (now !== before) scheduleOnRN(setAside, now);
    },
  );
  const come = useEffectEvent(() => (place.current ? onFront(place.current) : undefined));
  useEffect(() => (isAside ? undefined : come()), [isAside]);
  // The library hides the pages aside from screen readers: a browser's keyboard must skip them too.
  const keyboard = { inert: isAside };

  return (
    <View {...keyboard}>
      <CarouselItem
        banner={item}
        isUrgent={index < URGENT_PICTURES}
        placeRef={place}
        onTurn={onTurn}
        whenAtRest={whenAtRest}
      />
    </View>
  );
}
