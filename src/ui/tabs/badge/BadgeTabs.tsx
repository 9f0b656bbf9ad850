import { useEffect, useEffectEvent, useRef } from 'react';
import {
  Dimensions,
  type ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SkeletonLoader } from '@/ui/skeleton';
import { useTheme } from '@/ui/theme';
import { ScrollbarContainer } from '../ScrollbarContainer';
import { reachOf, SIZE_LOOKS } from './badgeLooks';
import { BadgeTab, type BadgeTabRecord, type SharedPillProps } from './BadgeTab';

const SKELETON_COUNT = 5;

interface BadgeTabsProps extends SharedPillProps {
  tabs: readonly BadgeTabRecord[];
  /** Without it the strip chooses its first tab, at first and whenever the tabs change. */
  activeTabId?: string | null;
  isLoading?: boolean;
  /** On: one line that scrolls. Off: the pills wrap. */
  scrollEnabled?: boolean;
  bottomSheetEnabled?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  /** Of the row of pills. */
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row of pills of which one is active. */
export function BadgeTabs({
  tabs,
  activeTabId,
  isLoading,
  scrollEnabled,
  bottomSheetEnabled,
  showsHorizontalScrollIndicator,
  style,
  wrapperStyle,
  testID,
  ...pill
}: BadgeTabsProps) {
  const chooseFirst = useEffectEvent(() => {
    if (tabs[0] && !activeTabId) pill.onChange(tabs[0].id);
  });
  const tabsSignature = JSON.stringify(tabs);
  useEffect(() => chooseFirst(), [tabsSignature]);

  const scroller = useRef<ScrollView>(null);
  const activePill = useRef<View>(null);
  // A strip can start on a pill that lies beyond its edge.
  useEffect(() => {
    const content = scroller.current?.getInnerViewRef();
    if (!content) return;
    activePill.current?.measureLayout(content, (left, _y, width) => {
      const x = left + (width - Dimensions.get('window').width) / 2;
      if (x > 0) scroller.current?.scrollTo({ x, animated: false });
    });
  }, []);

  const height = SIZE_LOOKS[pill.size].height[pill.variant];
  const reach = reachOf(pill.size);
  const { boxScale } = useTheme().theme;
  const row = (
    <View
      role="tablist"
      aria-busy={isLoading}
      style={[styles.row, !scrollEnabled && styles.wrapping, style]}
      testID={scrollEnabled ? undefined : testID}
    >
      {isLoading
        ? Array.from({ length: SKELETON_COUNT }, (_, index) => (
            <SkeletonLoader key={index} height={height * boxScale} minWidth={height * 1.5} />
          ))
        : tabs.map((tab) => (
            <BadgeTab
              key={tab.id}
              {...pill}
              ref={tab.id === activeTabId ? activePill : undefined}
              tab={tab}
              isActive={tab.id === activeTabId}
            />
          ))}
    </View>
  );

  return (
    <View style={wrapperStyle}>
      {scrollEnabled ? (
        <ScrollbarContainer
          ref={scroller}
          horizontal
          isBottomSheet={bottomSheetEnabled}
          showsHorizontalScrollIndicator={showsHorizontalScrollIndicator}
          // A scroll view cuts off touches at its edge, so it reaches as far as its pills do.
          style={{ marginVertical: -reach }}
          contentContainerStyle={{ flexGrow: 1, paddingVertical: reach }}
          testID={testID}
        >
          {row}
        </ScrollbarContainer>
      ) : (
        row
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', gap: 8 },
  wrapping: { flexWrap: 'wrap' },
});
