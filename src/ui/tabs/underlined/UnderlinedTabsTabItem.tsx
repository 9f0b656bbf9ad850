/*
 * Draws one tab of the underlined strip: icon, title, inline badge and novelty flag. The selection
 * comes from outside, and the tab sends back its measured width, which the indicator's place
 * depends on, and its presses. `withTitleColor` switches from the plain look to the pill, which
 * has title colours of its own.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { TouchableView } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';
import { NoveltyBadge } from './NoveltyBadge';
import type { TabIconEntry, TabLook, TabRecord } from './types';
import { UnderlinedTabsIcons } from './UnderlinedTabsIcons';

interface TabItemProps extends TabLook {
  tab: TabRecord;
  isSelected: boolean;
  iconEntry?: TabIconEntry;
  inlineBadge?: ReactNode;
  /**
   * Called for the selected tab too; the receiver decides what a repeated press means.
   */
  onPress: (id: string) => void;
  onWidthChange: (id: string, width: number) => void;
}

export function UnderlinedTabsTabItem(props: TabItemProps) {
  const { tab, isSelected, iconEntry, inlineBadge, onPress, onWidthChange, activeColor } = props;
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  // A selected plain title stays white unless `activeColor` is given. Without one this value is
  // falsy, and the `|| null` at the title turns it into no style.
  const plainTitle = isSelected ? activeColor && { color: activeColor } : styles.idleTitle;
  // The highlighted look does not use `activeColor`: its title is dark on the selected pill and
  // yellow otherwise.
  const highlightedTitle = isSelected ? styles.titleOnPill : styles.highlightedTitle;

  // The outer view is the one measured, so the width is the tab's whole share of the row, padding
  // included. `onLayout` fires again when the layout changes, for example after a longer
  // translation. Without scrolling the shares are equal: three tabs in a row of 360 report 120
  // each.
  return (
    <View
      style={!props.scrollEnabled && styles.equalShare}
      onLayout={(event) => onWidthChange(tab.id, event.nativeEvent.layout.width)}
    >
      <TouchableView
        role="tab"
        aria-selected={isSelected}
        disabled={tab.disabled}
        onPress={() => onPress(tab.id)}
        style={[
          styles.tab,
          props.scrollEnabled && styles.huggingTab,
          props.tabStyles,
          tab.disabled && styles.disabled,
        ]}
        testID={`tab-${tab.id}`}
      >
        <View
          style={[
            styles.content,
            tab.withTitleColor && styles.pill,
            tab.withTitleColor && isSelected && styles.selectedPill,
            props.tabContainerStyles,
          ]}
        >
          <UnderlinedTabsIcons
            icon={tab.icon}
            entry={iconEntry}
            isSelected={isSelected}
            isOnPill={isSelected && tab.withTitleColor}
            style={props.iconContainerStyles}
          />
          <View style={[styles.label, props.labelContainerStyles]}>
            <Text
              numberOfLines={2}
              selectable={false}
              style={[styles.title, (tab.withTitleColor ? highlightedTitle : plainTitle) || null]}
            >
              {t(tab.title)}
            </Text>
            {inlineBadge}
          </View>
        </View>
        {tab.badge && <NoveltyBadge testID={`tab-badge-${tab.id}`} />}
      </TouchableView>
    </View>
  );
}

/**
 * `content` is capped at the tab's width, and `label` and `title` may shrink, so a long title
 * wraps instead of running out of the tab. The strip's bar counts on the 40 of `tab`, so change
 * the two together.
 */
const useStyles = createThemedStyles(({ colors, fontFamily, fontSizes, radius, spacing }) => ({
  equalShare: { flex: 1 },
  tab: {
    flexGrow: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
  },
  huggingTab: { paddingHorizontal: 12 },
  disabled: { opacity: 0.4 },
  content: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.sm,
  },
  pill: { paddingHorizontal: spacing.sm, paddingVertical: spacing.xs },
  selectedPill: { backgroundColor: colors.brandYellow },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: {
    flexShrink: 1,
    color: colors.white,
    fontFamily: fontFamily.primary,
    fontSize: fontSizes.md,
    fontWeight: '500',
    textAlign: 'center',
  },
  idleTitle: { color: colors.gray1, opacity: 0.7 },
  highlightedTitle: { color: colors.brandYellow },
  titleOnPill: { color: colors.dark900 },
}));
