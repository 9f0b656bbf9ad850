/*
 * Builds the fantasy landing page as a single scrolling list: the banner, the grid and the title
 * above the match-ups are handed to the list as its header. The screen subscribes to the feed
 * without naming a category, and the header and the list then read the shared fantasy store for
 * themselves. The width is measured once here and passed down. A narrow view adds the page header,
 * the tutorial link and the categories, while other widths leave these three out.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { fantasyTestProps } from '@/app/testIds';
import { BreakpointsQuery } from '@/kit/breakpoints';
import { useResponsiveView } from '@/kit/responsive';
import { Box, Text } from '@/kit/ui';
import { TutorialAutoOpener, TutorialTypes } from '@/tutorials';
import { fantasyIsSearchTextSelector } from '../feed/selectors';
import { useFantasyStore } from '../feed/store';
import { useFantasySubscription } from '../feed/useFantasySubscription';
import { FantasyHeader } from '../header/FantasyHeader';
import { FantasyList } from '../list/FantasyList';
import { BesideCategories, FantasyCategories } from './FantasyCategories';
import { FantasyPopularBanner } from './FantasyPopularBanner';
import { FantasyPopularGrid } from './FantasyPopularGrid';
import { FantasyTutorial } from './FantasyTutorial';

export function FantasyPopularScreen() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  // Nothing is returned to use here. What arrives reaches the page through the fantasy store.
  useFantasySubscription();

  return (
    <Box testID={fantasyTestProps.fantasyPopular} className="flex-1">
      <TutorialAutoOpener type={TutorialTypes.fantasy} />
      {isNarrow && (
        <FantasyHeader
          title={t('sb_fantasy:fantasyBetting')}
          hasSearch
          onBack={() => router(DASHBOARD_ROUTES.POPULAR.navigate)}
        />
      )}
      <BesideCategories>
        <FantasyList header={<AboveTheList isNarrow={isNarrow} />} />
      </BesideCategories>
    </Box>
  );
}

/** A search leaves only the list's title. */
function AboveTheList({ isNarrow }: { isNarrow: boolean }) {
  const { t } = useRazoruzuTranslation();
  // Subscribing here and not in the screen means that starting or ending a search does not render
  // the screen itself again.
  const isSearching = useFantasyStore(fantasyIsSearchTextSelector);

  return (
    <Box className="gap-4 py-2">
      {!isSearching && (
        <>
          <Box className="gap-3">
            <FantasyPopularBanner />
            {isNarrow && <FantasyTutorial />}
            {isNarrow && <FantasyCategories />}
          </Box>
          <FantasyPopularGrid />
        </>
      )}
      <Text as="h2" className="leading-5 font-semibold">
        {t('sb_fantasy:popularFantasyMatches')}
      </Text>
    </Box>
  );
}
