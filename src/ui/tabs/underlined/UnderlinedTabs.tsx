/*
 * Draws a strip of tabs, scrolling or not, with one indicator for the whole row.
 * `useUnderlinedTabsController` holds the selection and gets the tab ids and options from here.
 * The items send it their widths and presses through `setTabWidth` and `select`, and it gives back
 * the selected id and the place at which `TabIndicator` is drawn.
 */
import { ScrollView, View } from 'react-native';
import { useUnderlinedTabsController } from '@/kit/tabs';
import { createThemedStyles } from '@/ui/theme';
import { TabIndicator } from './TabIndicator';
import type { UnderlinedTabsProps } from './types';
import { UnderlinedTabsTabItem } from './UnderlinedTabsTabItem';

/** A strip of tabs whose indicator slides to the selected one. */
export function UnderlinedTabs({
  tabs,
  activeTab,
  defaultIndex,
  onWillChange,
  onChange,
  layout,
  icons,
  badges,
  style,
  contentContainerStyles,
  indicatorStyles,
  testID,
  ...look
}: UnderlinedTabsProps) {
  const styles = useStyles();
  // Hooks must run on every render, so this call stays above the return for an empty strip.
  const { selectedId, selectedPlace, select, setTabWidth, scrollViewProps, isAnimated } =
    useUnderlinedTabsController(
      tabs.map((tab) => tab.id),
      {
        activeTab,
        defaultIndex,
        onWillChange,
        onChange,
        layout,
        scrollEnabled: look.scrollEnabled,
      },
    );

  if (tabs.length === 0) return null;

  // `TabIndicator` divides by the width it was mounted with, so it is mounted only once there is a
  // place. The test id sits on the scroll view if there is one, else on this row.
  const row = (
    <View role="tablist" style={styles.row} testID={look.scrollEnabled ? undefined : testID}>
      {selectedPlace && (
        <TabIndicator {...selectedPlace} isAnimated={isAnimated} style={indicatorStyles} />
      )}
      {tabs.map((tab) => (
        <UnderlinedTabsTabItem
          key={tab.id}
          {...look}
          tab={tab}
          isSelected={tab.id === selectedId}
          iconEntry={icons?.[tab.id]}
          inlineBadge={badges?.[tab.id]}
          onPress={select}
          onWidthChange={setTabWidth}
        />
      ))}
    </View>
  );

  // `layout.height` replaces the bar's minimum of 41, and `contentContainerStyles` can replace
  // both.
  return (
    <View style={style}>
      <View style={[styles.bar, layout && { minHeight: layout.height }, contentContainerStyles]}>
        {look.scrollEnabled ? (
          <ScrollView
            {...scrollViewProps}
            horizontal
            bounces={false}
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            testID={testID}
          >
            {row}
          </ScrollView>
        ) : (
          row
        )}
      </View>
    </View>
  );
}

const useStyles = createThemedStyles(({ colors }) => ({
  bar: {
    // The border comes on top of the tabs' 40, so that it does not clip the indicator.
    minHeight: 41,
    backgroundColor: colors.dark800,
    borderBottomWidth: 1,
    borderBottomColor: colors.dark400,
    overflow: 'hidden',
  },
  row: { flexGrow: 1, flexDirection: 'row' },
}));
