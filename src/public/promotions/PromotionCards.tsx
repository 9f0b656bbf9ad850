/*
 * Lays out promotions as a wrapping grid of picture cards, each leading to its promotion. The
 * view's width decides the number of columns, which in turn sets the width of each cell; the card
 * fills its cell and derives its height from a fixed ratio.
 */
import { memo } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { PUBLIC_ROUTES } from '@/app/routes';
import { MountWhenNear } from '@/kit/lists';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box, Text } from '@/kit/ui';
import { Image } from '@/ui/images';
import { Pressable } from '@/ui/primitives';
import type { PromotionsItem } from './promotions';

/**
 * A card 340 wide is 150 high. As the height does not depend on the picture, the grid does not
 * move when pictures are mounted or when one is missing.
 */
const SHAPE = { aspectRatio: 340 / 150 };

/** Of a card, by the number of columns. */
const WIDTHS = { 1: '100%', 2: '50%', 3: '33%' } as const;

export function PromotionCards({ items }: { items: PromotionsItem[] }) {
  // The gaps are padding inside the cells, so the percentages can fill a line without being
  // reduced for them.
  const width = WIDTHS[usePromotionsGrid()];
  return (
    <Box className="flex-row flex-wrap px-2 md:px-0">
      {items.map(({ id, thumbnailUrl }, index) => (
        // The operator's list may name a promotion twice.
        <Box key={`${index} ${id}`} className="p-2" style={{ width }}>
          <PromotionCard id={id} thumbnailUrl={thumbnailUrl} />
        </Box>
      ))}
    </Box>
  );
}

/**
 * The narrowest views match both queries, so the one-column test has to come first. Both hooks are
 * called before the first return to keep their order the same on each render.
 */
function usePromotionsGrid() {
  const hasOneColumn = useResponsiveView(BreakpointsQuery.upToSm);
  const hasTwoColumns = useResponsiveView(BreakpointsQuery.upToLg);
  if (hasOneColumn) return 1;
  return hasTwoColumns ? 2 : 3;
}

/**
 * The card gets id and thumbnailUrl as separate props, not the item object. The memo therefore
 * compares the values themselves, and a reloaded list with equal values does not render its cards
 * again.
 */
const PromotionCard = memo(function PromotionCard({ id, thumbnailUrl }: PromotionsItem) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();

  // The label with the call to action lies outside MountWhenNear, so it does not wait for the
  // picture. It has no handler of its own; the press belongs to the whole card.
  return (
    <Pressable
      aria-label={t('vm_common:promotions.seeDetails')}
      className="overflow-hidden rounded-md bg-base-500"
      onPress={() => router(PUBLIC_ROUTES.PROMOTIONS.navigate(id))}
      role="link"
      style={SHAPE}
    >
      <MountWhenNear className="size-full">
        {!!thumbnailUrl && <Image className="size-full" resizeMode="contain" src={thumbnailUrl} />}
      </MountWhenNear>
      <Box
        className="absolute bottom-2 left-2 h-[26px] justify-center rounded-sm bg-success px-4"
        testID={`promotion-list-cta-button-${id}`}
      >
        <Text className="text-md font-semibold text-primary-foreground">
          {t('vm_common:promotions.seeDetails')}
        </Text>
      </Box>
    </Pressable>
  );
});
