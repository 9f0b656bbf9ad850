/*
 * Lays out the offered quick links in a fixed grid of two rows by three. The links depend on the
 * run mode, the screen width, the support chat and the feature flags, and are worked out again
 * when one of these changes. Until the first prices are in, plain boxes hold the places of the
 * tiles.
 */
import { shallowEqual } from 'fast-equals';
import { isFeatureActiveSelector, useFeaturesStoreWithEq } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useLiveChatStore } from '@/app/liveChat';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { isWebApp } from '@/kit/runMode';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { useAfterFirstPrices } from '../useAfterFirstPrices';
import { QuickLink } from './QuickLink';
import { offeredQuickLinks } from './rules';

/** The places of the offered links in the grid, row by row. */
const GRID = [
  [0, 1, 2],
  [3, 4, 5],
];

/** Without padding where the surroundings bring their own. */
export function QuickLinks({ withPadding = true }: { withPadding?: boolean }) {
  const { t } = useRazoruzuTranslation();
  const links = useQuickLinksPreparedData();
  const isDue = useAfterFirstPrices();

  // A cell is drawn even without a link. With four links the second row has one tile and two empty
  // cells, so that tile keeps a third of the width instead of stretching.
  return (
    <Box testID="quick-links" className={cn('gap-2', withPadding && 'mt-5 px-2 pb-2')}>
      <Text as="h2" className="text-xl leading-5 font-semibold">
        {t('sb_sports:quickLinks.title')}
      </Text>
      {GRID.map((places, row) => (
        <Box key={row} className="flex-row gap-2">
          {places.map((place) => (
            <Box key={place} className="h-10.5 flex-1">
              {links[place] &&
                (isDue ? (
                  <QuickLink link={links[place]} />
                ) : (
                  <Box className="flex-1 rounded-sm bg-card" />
                ))}
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
}

function useQuickLinksPreparedData() {
  const isDesktop = useResponsiveView(BreakpointsQuery.isDesktop);
  const hasSupportChat = useLiveChatStore((chat) => chat.isOffered);
  // The selector yields a freshly built list, so `shallowEqual` compares it entry by entry: a flag
  // that does not alter the offered links causes no new render.
  return useFeaturesStoreWithEq(
    (flags) =>
      offeredQuickLinks({ isWebApp, isDesktop, hasSupportChat }, (flag) =>
        isFeatureActiveSelector(flag)(flags),
      ),
    shallowEqual,
  );
}
