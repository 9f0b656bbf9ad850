import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { BasePressable, Box, Button, Text } from '@/kit/ui';
import { Image } from '@/ui/images';
import { boundMarketOf, isBound } from '../rules';
import type { Banner, CarouselAction } from '../schemas';
import { CAROUSEL_ITEM_HEIGHT, CAROUSEL_ITEM_WIDTH } from '../sizes';
import { CarouselItemIcon } from './CarouselItemIcon';
import { CarouselItemSelections } from './CarouselItemSelections';
import { bannerTarget, buttonTarget } from './links';
import { lineStyleOf, linesOf } from './textLines';

/** The frame is fixed, so the texts follow the system's text size only as far as they fit. */
const MAX_TEXT_SCALE = 1.15;

/** One banner: picture, badge, lines, the odds of a bound market, and buttons. */
export function CarouselItem({ banner, isUrgent }: { banner: Banner; isUrgent: boolean }) {
  const market = isBound(banner) && boundMarketOf(banner);

  return (
    <Box
      testID={`carousel-item-${banner.id}`}
      className="items-start overflow-hidden rounded-sm border border-border bg-card p-2 select-none"
      style={{ width: CAROUSEL_ITEM_WIDTH, height: CAROUSEL_ITEM_HEIGHT }}
    >
      <Image
        src={banner.images.mobileImageUrl}
        resizeMode="cover"
        priority={isUrgent ? 'high' : 'normal'}
        className="absolute inset-0"
      />
      <BannerLink banner={banner} />
      <Box pointerEvents="none" className="w-full flex-1 gap-1 overflow-hidden">
        {banner.icon && <CarouselItemIcon type={banner.icon.type} />}
        <Box>
          {linesOf(banner).map((line, index) => (
            <Text key={index} maxFontSizeMultiplier={MAX_TEXT_SCALE} style={lineStyleOf(line)}>
              {line.text}
            </Text>
          ))}
        </Box>
      </Box>
      <Box pointerEvents="box-none" className="w-full items-start gap-1">
        {market && <CarouselItemSelections {...market} />}
        {banner.actions.map((action, index) => (
          <CarouselItemAction key={index} action={action} />
        ))}
      </Box>
    </Box>
  );
}

/** It lies under the content, not around it: a link may hold no buttons. */
function BannerLink({ banner }: { banner: Banner }) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const target = bannerTarget(banner);
  if (!target) return null;
  const words = linesOf(banner).map(({ text }) => text);

  return (
    <BasePressable
      testID="carouselBannerLink"
      role="link"
      aria-label={words.join(', ') || banner.data?.eventName || t('sb_carousel:open')}
      className="absolute inset-0"
      onPress={() => router(target)}
    />
  );
}

function CarouselItemAction({ action }: { action: CarouselAction }) {
  const router = useUnifiedRouter();
  const target = buttonTarget(action);
  if (!target) return null;

  return (
    <Button
      testID="carouselActionButton"
      size={action.buttonSize}
      className="px-4"
      textClassName="font-semibold"
      onPress={() => router(target)}
    >
      {action.text}
    </Button>
  );
}
