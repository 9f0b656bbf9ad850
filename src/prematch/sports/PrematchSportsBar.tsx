/*
 * Draws the top row of the sports screen in two forms: a search box with a button to the
 * favourites, or a favourites header that leads back to all sports. Both switch through the same
 * redirect hook, which hides the keyboard, starts a scroll to the top and changes the route after
 * a short delay. The search store's idle flag decides whether the favourites button is there.
 */
import { Keyboard } from 'react-native';
import { FadeIn, FadeOutRight, LinearTransition } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { allSportsTarget } from '@/app/routes';
import { AnimatedBox } from '@/kit/motion';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { useSystemBackHandler } from '@/kit/useSystemBackHandler';
import { useSearchResultsStore } from '@/offer/search';
import { SurveyCSATButton } from '@/surveys';
import { ScreenHeader } from '@/ui/header';
import { Favourite } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { usePrematchList } from '../list/PrematchListProvider';
import { PrematchWrapper } from '../list/PrematchWrapper';
import { SearchBar } from '../search/SearchBar';
import { searchResultsIsIdleSelector } from '../search/selectors';

/** Lets the scroll to the top begin before the rows are exchanged. */
const REDIRECT_DELAY_MS = 50;

/** The search box and, while no search is under way, the way to the favourites. */
export function PrematchSportsBar() {
  const { t } = useRazoruzuTranslation();
  // When this flips, the button fades in or out, and `LinearTransition` animates the search box
  // into the room that is left.
  const isIdle = useSearchResultsStore(searchResultsIsIdleSelector);
  const isWide = useResponsiveView(BreakpointsQuery.isDesktop);
  const showFavourites = usePrematchSportsFavouriteRedirect(true);

  return (
    <PrematchWrapper className="flex-row items-center gap-2 bg-background py-2">
      <AnimatedBox layout={LinearTransition} className="flex-1">
        <SearchBar />
      </AnimatedBox>
      {isIdle && (
        <AnimatedBox entering={FadeIn} exiting={FadeOutRight}>
          <IconButton
            testID="favouriteBetsButton"
            aria-label={t('sb_favourites:favouriteList')}
            icon={Favourite}
            hitSlop={0}
            onPress={showFavourites}
            className="size-10 items-center justify-center rounded-sm bg-base-600"
          />
        </AnimatedBox>
      )}
      {isWide && <SurveyCSATButton />}
    </PrematchWrapper>
  );
}

/** The header of the favourites. Its chevron and the back key lead to all sports, not off the screen. */
export function PrematchSportsFavourites() {
  const { t } = useRazoruzuTranslation();
  const showAll = usePrematchSportsFavouriteRedirect(false);
  useSystemBackHandler({ callback: showAll });
  return (
    <ScreenHeader withDivider title={t('sb_favourites:favouriteList')} onBackPress={showAll} />
  );
}

/**
 * Builds the handler for one direction: `true` leads to the favourites, `false` to all sports. The
 * hooks run while rendering, so the handler can be called later from a press or from the back key.
 */
function usePrematchSportsFavouriteRedirect(favourite: boolean) {
  const router = useUnifiedRouter();
  const list = usePrematchList();

  return () => {
    Keyboard.dismiss();
    list?.scrollToTop();
    // The handler returns before the route changes: the scroll is asked for at once, and the
    // router is called about 50 ms later.
    setTimeout(() => router(allSportsTarget(favourite)), REDIRECT_DELAY_MS);
  };
}
