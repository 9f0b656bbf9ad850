/*
 * Holds the small parts from which the tree's rows are put together. The icon, title and counter
 * each select just their own value for the node in the context, so a changed counter does not make
 * the title render again.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  sportHierarchyIconSelector,
  sportHierarchyNameSelector,
  sportHierarchySumOfTheCountersSelector,
} from '@/hierarchy';
import { Box, Text } from '@/kit/ui';
import { Chevron, type ChevronDirection } from '@/ui/chevron';
import { LegacyImage } from '@/ui/images';
import { useTheme } from '@/ui/theme';
import { useNodeValue } from './SportHierarchyProvider';

/**
 * The icon's type picks the folder: "KVSCountryFlags" with an icon "x" gives
 * "/system/flags/x.svg", and any other type gives "/graphical/sport/x.svg". The international flag
 * stands in for both kinds.
 */
export function SportHierarchyIcon() {
  const { icon, iconType } = useNodeValue(sportHierarchyIconSelector);
  const folder = iconType === 'KVSCountryFlags' ? '/system/flags' : '/graphical/sport';
  return (
    <LegacyImage
      testID={`${iconType}-${icon}-icon`}
      src={`${folder}/${icon}.svg`}
      fallback="/system/flags/International.svg"
      width={20}
      height={20}
    />
  );
}

/**
 * The title takes all the free width, which pushes whatever follows it to the right edge of the
 * row.
 */
export function SportHierarchyTitle() {
  const { t } = useRazoruzuTranslation();
  // The app's own nodes are named by translation keys; any other name comes back as it is.
  const name = t(useNodeValue(sportHierarchyNameSelector) ?? '');
  return <Text className="flex-1 text-md leading-5">{name}</Text>;
}

/**
 * The minimum width of 10.5 is part of the sum that places the star of a competition row, so
 * changing it here moves the counter out from beside the star.
 */
export function SportHierarchyCounter() {
  const count = useNodeValue(sportHierarchySumOfTheCountersSelector);
  return (
    <Box
      testID="counter"
      className="h-6 min-w-10.5 justify-center rounded-sm border border-divider-2 bg-black px-0.5"
    >
      <Text className="text-center text-md leading-5 font-medium text-primary">{`+${count}`}</Text>
    </Box>
  );
}

/**
 * The default suits rows that lead to another screen; rows that unfold pass "up" or "down"
 * themselves.
 */
export function SportHierarchyChevron({ direction = 'right' }: { direction?: ChevronDirection }) {
  const { colors } = useTheme().theme;
  return <Chevron direction={direction} color={colors.dark100} />;
}
