/*
 * Shows the category tiles and places them beside a page. One breakpoint decides the layout: on a
 * mobile width the tiles share a row and BesideCategories shows its children alone, while a wider
 * window gets a side column with search, heading and stacked tiles. Each tile takes its title,
 * picture and route from CATEGORIES, so the order and number of tiles follow CATEGORY_NAMES.
 */
import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { fantasyTestProps } from '@/app/testIds';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box, FittingText, Text, TouchableView } from '@/kit/ui';
import { CATEGORIES, CATEGORY_NAMES, type Category } from '../categories';
import { FantasySearch } from '../header/FantasySearch';
import { ImageGradient } from '../pictures';

/** The tiles that lead to the three lists. In a wide window they are a column, under the search. */
export function FantasyCategories({ current }: { current?: Category }) {
  // Without a current category no tile is highlighted, since no name equals undefined.
  const { t } = useRazoruzuTranslation();
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);

  return (
    <Box testID={fantasyTestProps.fantasyCategories} className="gap-2">
      {!isNarrow && (
        <>
          <FantasySearch />
          <Text as="h2" className="mt-4 leading-5 font-semibold uppercase">
            {t('sb_fantasy:categories')}
          </Text>
        </>
      )}
      <Box className={cn('gap-3', isNarrow && 'flex-row')}>
        {CATEGORY_NAMES.map((category) => (
          <FantasyCategory
            key={category}
            category={category}
            isHighlighted={category === current}
            className={isNarrow && 'flex-1'}
          />
        ))}
      </Box>
    </Box>
  );
}

/** A page in a wide window has the categories at its side. */
export function BesideCategories(props: { current?: Category; children: ReactNode }) {
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  // The side column's slot stays in the tree as false when it is hidden, so the children keep
  // their position and React does not remount them when the window crosses the breakpoint.
  return (
    <Box className="flex-1 flex-row">
      {!isNarrow && (
        <Box className="w-60 py-2 pl-2">
          <FantasyCategories current={props.current} />
        </Box>
      )}
      <Box className="flex-1">{props.children}</Box>
    </Box>
  );
}

interface TileProps {
  category: Category;
  isHighlighted: boolean;
  /**
   * False comes from the isNarrow test of the caller, and cn leaves it out. In a row each tile
   * gets flex-1 and so an equal share of the width.
   */
  className: string | false;
}

function FantasyCategory({ category, isHighlighted, className }: TileProps) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  // The title is a translation key, not the text to show.
  const { title, picture, listRoute } = CATEGORIES[category];

  return (
    <TouchableView
      role="link"
      testID={fantasyTestProps.fantasyCategory}
      aria-current={isHighlighted ? 'page' : undefined}
      onPress={() => router(listRoute.navigate)}
      className={cn(
        'h-12 justify-center overflow-hidden rounded-md border bg-base-600',
        isHighlighted ? 'border-primary' : 'border-border/60',
        className,
      )}
    >
      <ImageGradient src={picture} />
      <FittingText className="mx-2 leading-5.5 font-semibold">{t(title)}</FittingText>
    </TouchableView>
  );
}
