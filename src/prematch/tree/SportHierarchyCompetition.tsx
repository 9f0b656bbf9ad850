/*
 * Draws a competition as a link row with a star button laid over it. The row and the star are
 * siblings, each with its own press handler, and both read the same node from the context.
 * Pressing the star changes the store, whose new value then comes back through the selector and
 * swaps the icon.
 */
import { FadeIn, FadeOut, LayoutAnimationConfig } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  sportHierarchyIsFavouriteSelector,
  sportHierarchyNameSelector,
  useSportHierarchyStore,
} from '@/hierarchy';
import { AnimatedBox } from '@/kit/motion';
import { Box, TouchableView } from '@/kit/ui';
import { Favourite, FavouriteFilled } from '@/ui/icons';
import { SportHierarchyCounter, SportHierarchyTitle } from './rowPieces';
import { SportHierarchyRedirect } from './SportHierarchyAction';
import { useNodeValue, useSportHierarchy } from './SportHierarchyProvider';

/**
 * The spacer keeps room for the star. Together with the row's gap on both sides it is 2 + 7 + 2 =
 * 11 units wide, the star's w-11. The star's right-12.5 is the row's padding of 2 plus the
 * counter's minimum width of 10.5, so these sizes have to change together.
 */
export function SportHierarchyCompetition() {
  return (
    <Box>
      <SportHierarchyRedirect>
        <SportHierarchyTitle />
        <Box className="w-7" />
        <SportHierarchyCounter />
      </SportHierarchyRedirect>
      {/* Over the row's gap, not inside the row: a screen reader finds no button within a button. */}
      <SportHierarchyFavourite />
    </Box>
  );
}

function SportHierarchyFavourite() {
  const { t } = useRazoruzuTranslation();
  const { path, source } = useSportHierarchy();
  const name = useNodeValue(sportHierarchyNameSelector) ?? '';
  const isStarred = useNodeValue(sportHierarchyIsFavouriteSelector);
  // The action is chosen from the state at render, so a press always does the opposite of what the
  // icon shows.
  const toggle = useSportHierarchyStore((tree) =>
    isStarred ? tree.removeFavourites : tree.addFavourites,
  );
  const Star = isStarred ? FavouriteFilled : Favourite;

  // The changing key remounts the icon on each toggle, which makes the old one fade out and the
  // new one fade in. The surrounding config skips the fades when the whole star appears or goes
  // away, as rows do while categories open and close.
  return (
    <TouchableView
      testID={`sport-hierarchy-favourite-${isStarred ? 'remove' : 'add'}`}
      aria-pressed={isStarred}
      aria-label={t('sb_favourites:favouriteCompetition', { name })}
      onPress={() => toggle(path, source)}
      className="absolute inset-y-0 right-12.5 w-11 items-center justify-center"
    >
      <LayoutAnimationConfig skipEntering skipExiting>
        <AnimatedBox key={String(isStarred)} entering={FadeIn} exiting={FadeOut}>
          <Star width={20} height={20} />
        </AnimatedBox>
      </LayoutAnimationConfig>
    </TouchableView>
  );
}
