/*
 * Shows the upcoming match-ups of the grid in one column per category. The work is split so that
 * little renders again when a new grid arrives: the outer component watches only two booleans, a
 * column only its ids, and a cell only its own two sides. Ids and categories are passed down, and
 * each level reads the rest from the store itself.
 */
import { memo, type ReactNode } from 'react';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { fantasyTestProps } from '@/app/testIds';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { SkeletonLoader, SkeletonWrapper } from '@/ui/skeleton';
import { SmallName } from '@/ui/text';
import type { EventID } from '@/vocabulary';
import { CATEGORIES, type Category, CATEGORY_NAMES } from '../categories';
import { fantasyGridIdsSelector, fantasyGridSidesSelector } from '../feed/selectors';
import { useFantasyStore, useFantasyStoreWithEq } from '../feed/store';
import { CompetitorLogo, Jersey } from '../pictures';
import { useFantasyEventLink } from '../useFantasyEventLink';

const SKELETON_HEIGHT = 196;

/** The next match-ups, a column for each category. Without any, their title would stand over nothing. */
export function FantasyPopularGrid() {
  // Null means that no grid has come yet; a grid with three empty columns has come and is not
  // loading.
  const isLoading = useFantasyStore((state) => state.grid === null);
  // The id selector builds arrays, but only a boolean leaves this function, so the plain hook is
  // enough. It is true as well while the grid is null.
  const isEmpty = useFantasyStore((state) =>
    CATEGORY_NAMES.every((category) => fantasyGridIdsSelector(category)(state).length === 0),
  );

  return (
    <SkeletonWrapper
      isLoading={isLoading}
      isEmptyData={isEmpty}
      layoutSkeleton={
        <Block>
          <SkeletonLoader
            testID={fantasyTestProps.fantasyPopularGridSkeleton}
            height={SKELETON_HEIGHT}
          />
        </Block>
      }
    >
      <Block>
        <Box className="flex-row gap-2">
          {CATEGORY_NAMES.map((category) => (
            <Column key={category} category={category} />
          ))}
        </Box>
      </Block>
    </SkeletonWrapper>
  );
}

/**
 * Wraps both the skeleton and the real columns, so the title stands there during loading too.
 */
function Block({ children }: { children: ReactNode }) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box testID={fantasyTestProps.fantasyPopularGrid} className="gap-2">
      <Text as="h2" className="leading-5 font-semibold">
        {t('sb_fantasy:upcomingFantasyMatches')}
      </Text>
      {children}
    </Box>
  );
}

function Column({ category }: { category: Category }) {
  // Compared by content: a new grid with the same ids in this category does not render the column
  // again.
  const eventIds = useFantasyStoreWithEq(fantasyGridIdsSelector(category));
  return (
    <Box testID={`column-${category}`} className="flex-1 gap-2">
      {eventIds.map((eventId) => (
        <Cell key={eventId} eventId={eventId} category={category} />
      ))}
    </Box>
  );
}

/**
 * When one id in a column changes, memo spares the cells whose eventId and category stayed the
 * same. Changed names still arrive, through the cell's own subscription.
 */
const Cell = memo(function Cell({ eventId, category }: { eventId: EventID; category: Category }) {
  const { open } = useFantasyEventLink(eventId, category);
  const sides = useFantasyStoreWithEq(fantasyGridSidesSelector(eventId, category, useLanguage()));

  // There are two sides in a fixed order, and both ids may be undefined, so the index is the key
  // that holds. The category decides between jerseys and competitor logos, and the first side gets
  // the other background.
  return (
    <TouchableView
      role="link"
      testID={`${fantasyTestProps.fantasyPopularGridColumn}${category}-${eventId}`}
      onPress={open}
      className="overflow-hidden rounded-md"
    >
      {sides.map(({ id, name }, index) => (
        <Box
          key={index}
          className={cn(
            'h-7.5 flex-row items-center gap-1 px-1.5',
            index === 0 ? 'bg-base-600' : 'bg-base-500',
          )}
        >
          {CATEGORIES[category].sides === 'players' ? (
            <Box className="size-5 overflow-hidden">
              <Jersey competitorId={id} width={20} priority="high" />
            </Box>
          ) : (
            <CompetitorLogo competitorId={id} width={16} priority="high" />
          )}
          <SmallName className="shrink font-sans text-sm text-foreground">{name}</SmallName>
        </Box>
      ))}
    </TouchableView>
  );
});
