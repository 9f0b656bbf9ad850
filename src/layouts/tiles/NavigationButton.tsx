import type { StyleProp, ViewStyle } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import type { RouteEntry } from '@/app/routes';
import { useCSSVariable } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { RouteBadge } from './RouteBadge';
import { getRouteIcon } from './routeIcons';

interface NavigationButtonProps extends Pick<RouteEntry, 'id' | 'name'> {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The tile of one route entry. In a row it takes an equal share, or the whole one if its name needs it. */
export function NavigationButton({ id, name, onPress, style }: NavigationButtonProps) {
  const { t } = useRazoruzuTranslation();
  const color = useCSSVariable('--color-foreground');
  const icon = getRouteIcon(id);

  return (
    <TouchableView
      className="min-h-16 min-w-text-28 flex-1 flex-row items-center gap-1.5 rounded-md bg-base-600 px-3 py-2"
      style={style}
      onPress={() => onPress()}
      testID={`navigation-button-${id}`}
    >
      {icon && (
        <Box className="shrink-0">
          <icon.Default color={color} />
        </Box>
      )}
      <Text className="shrink leading-4">{t(name)}</Text>
      {/* In the corner: a narrow tile has no room for a long name and a large count in one line. */}
      <Box className="absolute top-1.5 right-1.5">
        <RouteBadge routeId={id} />
      </Box>
    </TouchableView>
  );
}
