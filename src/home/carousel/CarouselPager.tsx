import { useState } from 'react';
import { View } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import {
  Carousel,
  type CarouselPanGesture,
  type CarouselRenderItemInfo,
} from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { CarouselItem } from './banner/CarouselItem';
import type { PressGuard } from './banner/CarouselItemSelections';
import type { Banner } from './schemas';
import { CAROUSEL_GAP, CAROUSEL_ITEM_HEIGHT, CAROUSEL_ITEM_WIDTH } from './sizes';

const URGENT_PICTURES = 5;
/** The pages that are mounted besides the one in front. */
const SPARE_PAGES = 3;
/** How far a finger travels before it is clear whether it turns the banners or scrolls the page. */
const SLOP = 10;
/** After a drag the banners are still gliding. */
const GLIDE_MS = 250;
const FRAME = { width: '100%', height: CAROUSEL_ITEM_HEIGHT } as const;

/** A loop that moves only under a finger, a page in 500 ms (the library's own pace). */
export function CarouselPager({ banners }: { banners: Banner[] }) {
  // The library keeps the banner in front when others come. Until the first turn the loop starts
  // afresh instead, or a bound banner, which waits for its event, could never open the row.
  const [firstAtTurn, setFirstAtTurn] = useState<string>();
  const first = firstAtTurn ?? banners[0]?.id;
  const droppedAt = useSharedValue(0);

  function configureDrag(gesture: CarouselPanGesture) {
    // Up and down belong to the page.
    gesture.activeOffsetX([-SLOP, SLOP]).failOffsetY([-SLOP, SLOP]);
    gesture.config.touchAction = 'pan-y';
    gesture.onEnd(() => {
      'worklet';
      droppedAt.set(Date.now());
    });
  }

  // Else a mouse that has dragged a banner by its odds would pick them on release.
  function whenAtRest(act: () => void) {
    if (Math.abs(Date.now() - droppedAt.get()) > GLIDE_MS) act();
  }

  return (
    <Carousel
      key={first}
      onScrollStart={() => setFirstAtTurn(first)}
      loop
      data={banners}
      keyExtractor={keyOf}
      renderItem={(page) => <Page {...page} whenAtRest={whenAtRest} />}
      itemSize={CAROUSEL_ITEM_WIDTH + CAROUSEL_GAP}
      renderWindowSize={SPARE_PAGES}
      style={FRAME}
      onConfigurePanGesture={configureDrag}
    />
  );
}

const keyOf = ({ id }: Banner) => `carousel-item-${id}`;

function Page({
  item,
  index,
  relativeProgress,
  whenAtRest,
}: CarouselRenderItemInfo<Banner> & PressGuard) {
  const [isAside, setAside] = useState(index > 0);
  useAnimatedReaction(
    () => Math.abs(relativeProgress.get()) > 0.5,
    (now, before) => {
      if (now !== before) scheduleOnRN(setAside, now);
    },
  );
  // The library hides the pages aside from screen readers: a browser's keyboard must skip them too.
  const keyboard = { inert: isAside };

  return (
    <View {...keyboard}>
      <CarouselItem banner={item} isUrgent={index < URGENT_PICTURES} whenAtRest={whenAtRest} />
    </View>
  );
}
