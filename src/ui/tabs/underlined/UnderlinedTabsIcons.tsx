/*
 * Shows the picture beside a tab's title: the tab's own icon component, else the pictures that its
 * `TabIconEntry` names, else nothing. `pictureOf` builds a path for each state, and the selection
 * decides which picture is seen.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LegacyImage } from '@/ui/images';
import { useTheme } from '@/ui/theme';
import type { TabIconEntry, TabRecord } from './types';

const ICON_SIZE = 24;

interface UnderlinedTabsIconsProps {
  icon: TabRecord['icon'];
  entry: TabIconEntry | undefined;
  isSelected: boolean;
  /**
   * Darkens the tab's own icon, which would vanish as yellow on yellow. Pictures ignore it.
   */
  isOnPill?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A tab's own icon, else its pictures from the content server. */
export function UnderlinedTabsIcons(props: UnderlinedTabsIconsProps) {
  const { icon: Icon, entry, isSelected, isOnPill, style } = props;
  const { colors } = useTheme().theme;

  if (Icon) {
    return (
      <View aria-hidden style={[styles.box, style]}>
        <Icon color={isOnPill ? colors.dark900 : colors.brandYellow} />
      </View>
    );
  }
  if (!entry) return null;

  const shown = pictureOf(entry, isSelected ? 'active' : 'inactive');
  // Both states stay loaded, so that a selection never waits for a download.
  const pictures = new Set([pictureOf(entry, 'inactive'), pictureOf(entry, 'active')]);
  // The set merges equal paths, which would otherwise repeat a React key. The unseen picture is
  // placed absolutely, so it takes no room in the row.
  return (
    <View aria-hidden style={[styles.box, style]}>
      {[...pictures].map((src) => (
        <LegacyImage
          key={src}
          src={src}
          fallback="/graphical/sport/all-sports.svg"
          width={ICON_SIZE}
          height={ICON_SIZE}
          priority="high"
          style={src !== shown && styles.unseen}
          testID="underline-tab-icon"
        />
      ))}
    </View>
  );
}

/**
 * With `dir` 'a' and `path` { active: 'b', inactive: 'c' }, the active picture is '/a/b.svg'.
 */
function pictureOf({ dir, path }: TabIconEntry, state: 'active' | 'inactive'): string {
  const parts = [dir, path].map((part) => (typeof part === 'string' ? part : part[state]));
  return `/${parts.join('/')}.svg`;
}

const styles = StyleSheet.create({
  box: { marginRight: 6 },
  unseen: { position: 'absolute', opacity: 0 },
});
