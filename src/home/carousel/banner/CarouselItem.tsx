/*
 * Lays out one banner in layers. The picture lies at the bottom, and over it the place that
 * carries the link, the label and the turning actions. The words above that take no presses, so a
 * press on them reaches the link. The odds and buttons come last, in a box that catches presses
 * only on its children. Every way out of the banner goes through the same guarded open.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';
import { useUnifiedRouter } from '@/app/router';
import type { NavigationTarget } from '@/app/routes';
import { isWebApp } from '@/kit/runMode';
import { Box, Button, Text } from '@/kit/ui';
import { Image } from '@/ui/images';
import { useTheme } from '@/ui/theme';
import { boundMarketOf, isBound } from '../rules';
import type { Banner, CarouselAction } from '../schemas';
import { CAROUSEL_ITEM_HEIGHT, CAROUSEL_ITEM_WIDTH } from '../sizes';
import { BannerPlace } from './BannerPlace';
import { CarouselItemIcon } from './CarouselItemIcon';
import { CarouselItemSelections, type PressGuard } from './CarouselItemSelections';
import { buttonTarget } from './links';
import { inTextSize, lineStyleOf, linesOf, webLineStyleOf } from './textLines';

interface Props extends PressGuard {
  banner: Banner;
  /**
   * Loads the picture with high priority. The pager sets it for the first five banners.
   */
  isUrgent: boolean;
  /** Where a screen reader stands in it. */
  placeRef: Ref<View>;
  /**
   * 1 brings the next banner to the front and -1 the previous one.
   */
  onTurn: (pages: 1 | -1) => void;
}

type Open = (target: NavigationTarget) => void;

/** One banner: picture, badge, lines, the odds of a bound market, and buttons. */
export function CarouselItem({ banner, isUrgent, placeRef, onTurn, whenAtRest }: Props) {
  const router = useUnifiedRouter();
  // The guard drops a press that comes too soon after a drag: with the pager's 250 ms, one at 100
  // ms after the drop opens nothing and one at 400 ms does.
  const open: Open = (target) => whenAtRest(() => router(target));
  // False for an unbound banner, which then shows no odds.
  const market = isBound(banner) && boundMarketOf(banner);
  // The letters and the box scale separately: letterScale goes into the style of the lines,
  // boxScale into the height alone.
  const { letterScale, boxScale } = useTheme().theme;

  return (
    <Box
      testID={`carousel-item-${banner.id}`}
      className="items-start overflow-hidden rounded-sm border border-border bg-card p-2 select-none"
      style={{ width: CAROUSEL_ITEM_WIDTH, height: CAROUSEL_ITEM_HEIGHT * boxScale }}
    >
      <Image
        src={banner.images.mobileImageUrl}
        resizeMode="cover"
        priority={isUrgent ? 'high' : 'normal'}
        className="absolute inset-0"
      />
      <BannerPlace ref={placeRef} banner={banner} open={open} onTurn={onTurn} />
      <Box pointerEvents="none" className="w-full flex-1 gap-1 overflow-hidden">
        {banner.icon && <CarouselItemIcon type={banner.icon.type} />}
        {/* They are the name of what lies below. */}
        <Box aria-hidden>
          {linesOf(banner).map((line, index) => (
            <Text
              key={index}
              style={inTextSize(
                isWebApp ? webLineStyleOf(line, line === banner.body.firstLine) : lineStyleOf(line),
                letterScale,
              )}
            >
              {line.text}
            </Text>
          ))}
        </Box>
      </Box>
      <Box pointerEvents="box-none" className="w-full items-start gap-1">
        {market && <CarouselItemSelections {...market} whenAtRest={whenAtRest} />}
        {banner.actions.map((action, index) => (
          <CarouselItemAction key={index} action={action} open={open} />
        ))}
      </Box>
    </Box>
  );
}

/**
 * An action that leads nowhere gets no button, rather than one that does nothing.
 */
function CarouselItemAction({ action, open }: { action: CarouselAction; open: Open }) {
  const target = buttonTarget(action);
  if (!target) return null;

  return (
    <Button
      testID="carouselActionButton"
      size={action.buttonSize}
      className="px-4"
      textClassName="font-semibold"
      onPress={() => open(target)}
    >
      {action.text}
    </Button>
  );
}
