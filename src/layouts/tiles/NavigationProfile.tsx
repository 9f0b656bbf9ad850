/*
 * Lays out profile destinations as rows of two tiles, and nothing on desktop. The tiles do not
 * navigate themselves: a press hands the whole route entry to onItemPress.
 */
import { PROFILE_ROUTES, type RouteEntry } from '@/app/routes';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { NavigationButton } from './NavigationButton';

/**
 * The first entry's id is the row's React key, so no two rows may begin with the same entry.
 */
const ROWS = [
  [PROFILE_ROUTES.USER_DATA, PROFILE_ROUTES.DOCUMENTS],
  [PROFILE_ROUTES.MESSAGES, PROFILE_ROUTES.TRANSACTION_HISTORY],
  [PROFILE_ROUTES.WITHDRAW, PROFILE_ROUTES.DEPOSIT],
  [PROFILE_ROUTES.BONUSES, PROFILE_ROUTES.SETTINGS],
] as const;

export function NavigationProfile({ onItemPress }: { onItemPress: (entry: RouteEntry) => void }) {
  if (useResponsiveView(BreakpointsQuery.isDesktop)) return null;

  return (
    <Box className="gap-4">
      {ROWS.map((row) => (
        <Box key={row[0].id} className="flex-row flex-wrap gap-4">
          {row.map((entry) => (
            <NavigationButton key={entry.id} {...entry} onPress={() => onItemPress(entry)} />
          ))}
        </Box>
      ))}
    </Box>
  );
}
