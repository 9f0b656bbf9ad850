/*
 * Shows the banners in a pager, or a skeleton as long as there are none. Beside the pager it
 * mounts one invisible effect for each banner with a bound market, which asks for the banners
 * again when that market closes. In the web app it also writes out the words of the unbound
 * banners in a list that is hidden from sight.
 */
import { isWebApp } from '@/kit/runMode';
import { Box, Text } from '@/kit/ui';
import { SkeletonLoader } from '@/ui/skeleton';
import { useTheme } from '@/ui/theme';
import { useAfterFirstPrices } from '../useAfterFirstPrices';
import { CarouselItemEffect } from './banner/CarouselItemEffect';
import { linesOf } from './banner/textLines';
import { CarouselPager } from './CarouselPager';
import { boundMarketOf, isBound } from './rules';
import type { Banner } from './schemas';
import { CAROUSEL_GAP, CAROUSEL_ITEM_HEIGHT, CAROUSEL_ITEM_WIDTH } from './sizes';
import { useCarouselData } from './useCarouselData';

/**
 * The row cuts off whatever does not fit its width.
 */
const CAROUSEL_SKELETON_COUNT = 3;

/** The operator's banners. Without any their skeleton stays, so that the page below never moves. */
export function Carousel() {
  const banners = useCarouselData(useAfterFirstPrices());
  // The frame and the skeleton take their height from the same product, so the change to the real
  // banners shifts nothing.
  const { boxScale } = useTheme().theme;

  return (
    <Box
      testID="carousel"
      className="mt-4 ml-2"
      style={{ height: CAROUSEL_ITEM_HEIGHT * boxScale }}
    >
      {banners.length > 0 ? <CarouselPager banners={banners} /> : <CarouselSkeleton />}
      {/* Beside the pages, which the loop repeats and unmounts. */}
      {banners.map((banner) => {
        // A banner without a bound market mounts no effect. The banner's id as key keeps an effect
        // mounted when the order of the banners changes.
        const market = boundMarketOf(banner);
        return market && <CarouselItemEffect key={banner.id} {...market} />;
      })}
      {isWebApp && <CarouselSEO banners={banners} />}
    </Box>
  );
}

function CarouselSkeleton() {
  const { boxScale } = useTheme().theme;
  return (
    <Box aria-busy className="flex-row overflow-hidden" style={{ gap: CAROUSEL_GAP }}>
      {Array.from({ length: CAROUSEL_SKELETON_COUNT }, (_, index) => (
        <SkeletonLoader
          key={index}
          testID="carousel-skeleton"
          height={CAROUSEL_ITEM_HEIGHT * boxScale}
          minWidth={CAROUSEL_ITEM_WIDTH}
        />
      ))}
    </Box>
  );
}

/** The banners' words, for the search engines and text readers of the web layout. */
function CarouselSEO({ banners }: { banners: Banner[] }) {
  // Bound banners are left out of this list.
  return (
    <Box role="list" className="sr-only">
      {banners
        .filter((banner) => !isBound(banner))
        .map((banner) => (
          <Box key={banner.id} role="listitem">
            {linesOf(banner).map(({ text }, index) => (
              <Text key={index}>{text}</Text>
            ))}
          </Box>
        ))}
    </Box>
  );
}
