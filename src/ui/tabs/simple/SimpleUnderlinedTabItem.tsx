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

const useStyles = createThemedStyles(({ colors, fonts }) => ({
  tab: {
    minHeight: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: colors.brandYellow },
  title: { ...fonts.titleSmall, color: colors.gray1 },
  activeTitle: { color: colors.white },
}));
