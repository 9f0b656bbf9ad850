/*
 * Draws one text tab, with a line under it while it is active. It keeps no state: the parent says
 * which tab is active and hears of presses on an inactive one, as a press on the active tab is
 * dropped here.
 */
import { Text } from 'react-native';
import { MIN_TOUCH_SIZE, TouchableView } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';

interface SimpleUnderlinedTabItemProps {
  /** A finished text. */
  title: string;
  isActive: boolean;
  onPress: () => void;
  testID?: string;
}

export function SimpleUnderlinedTabItem(props: SimpleUnderlinedTabItemProps) {
  const { title, isActive, onPress, testID } = props;
  const styles = useStyles();

  return (
    <TouchableView
      role="tab"
      aria-selected={isActive}
      animateOpacity={!isActive}
      onPress={() => !isActive && onPress()}
      style={[styles.tab, isActive && styles.activeTab]}
      testID={testID}
    >
      <Text style={[styles.title, isActive && styles.activeTitle]}>{title}</Text>
    </TouchableView>
  );
}

/** Two long names, such as those of two clubs of a town, stand whole beside each other on a phone. */
const MAX_WIDTH = 148;

/**
 * An idle tab has the bottom border too, but transparent. A selection therefore changes colours
 * and does not move the title.
 */
const useStyles = createThemedStyles(({ colors, fonts, spacing }) => ({
  tab: {
    minHeight: MIN_TOUCH_SIZE,
    maxWidth: MAX_WIDTH,
    paddingVertical: spacing.xs,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: colors.brandYellow },
  title: { ...fonts.titleSmall, color: colors.gray1 },
  activeTitle: { color: colors.white },
}));
