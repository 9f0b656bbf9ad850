/*
 * Lays out the tab items in a row and marks as active the one whose id equals activeId; if none
 * does, no item is marked. The top corners of the bar are round while the bet slip is empty.
 */
import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { betSlipIsEmptySelector, useBetSlipStore } from '@/betslip/model';
import { AnimatedBox } from '@/kit/motion';
import { NavigationBottomItem } from './NavigationBottomItem';
import { type Tab, TAB_BAR_ROUTES } from './tabs';

/**
 * Object.values keeps the written order, which becomes the order on the bar. The entries
 * themselves are passed on, not copies, because the items compare them by identity.
 */
const TABS: Tab[] = Object.values(TAB_BAR_ROUTES);
const CORNER_RADIUS = 8;
const CORNER_MS = 300;

interface NavigationBottomProps {
  /** The tab in focus. Some have no item on the bar. */
  activeId?: string;
  /**
   * Should keep its identity between renders: a new function would make each memoised item render
   * again.
   */
  onPress: (tab: Tab) => void;
}

export function NavigationBottom({ activeId, onPress }: NavigationBottomProps) {
  // Square under the slip's banner, so that the two read as one block.
  const radius = useBetSlipStore(betSlipIsEmptySelector) ? CORNER_RADIUS : 0;
  // When the slip gets its first pick, the radius runs from 8 to 0 within 300 ms, and back again
  // once the slip is empty.
  const corners = useAnimatedStyle(() => ({
    borderTopLeftRadius: withTiming(radius, { duration: CORNER_MS }),
    borderTopRightRadius: withTiming(radius, { duration: CORNER_MS }),
  }));

  return (
    <AnimatedBox
      role="tablist"
      className="w-full flex-row bg-black"
      style={corners}
      testID="navigationBottom"
    >
      {TABS.map((tab) => (
        <NavigationBottomItem
          key={tab.id}
          tab={tab}
          isActive={tab.id === activeId}
          onPress={onPress}
        />
      ))}
    </AnimatedBox>
  );
}
