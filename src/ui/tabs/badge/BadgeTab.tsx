/*
 * Draws one pill of a badge strip and passes its presses to `onChange`. It keeps no state:
 * `BadgeTabs` spreads the shared props over the pills and adds the tab, the active flag and the
 * ref. Colours come from `variantLook` and measures from `SIZE_LOOKS`, with the caller's styles
 * laid over them.
 */
import type { ReactNode, Ref } from 'react';
import { Text, type StyleProp, type TextStyle, type View, type ViewStyle } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { TouchableView } from '@/kit/ui';
import { useTheme } from '@/ui/theme';
import { reachOf, SIZE_LOOKS, variantLook, type BadgeSize, type BadgeVariant } from './badgeLooks';

export interface BadgeTabRecord {
  id: string;
  /** A translation key or a finished text. */
  title: string;
  /** Stands in place of the id in the pill's test id. */
  testID?: string;
  /**
   * Gets the colour that the variant gives the title, so that an icon can match the words. A
   * colour in `titleStyle` does not reach it.
   */
  beforeAddon?: (color: string, isActive: boolean) => ReactNode;
  afterAddon?: (color: string, isActive: boolean) => ReactNode;
}

export interface SharedPillProps {
  variant: BadgeVariant;
  size: BadgeSize;
  onChange: (id: string) => void;
  /** Reports a press on the active pill too. */
  isRepeatable?: boolean;
  disabled?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  /**
   * Comes before `tabStyle` in the style list, so `tabStyle` wins where both set the same
   * property.
   */
  inactiveTabStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

interface BadgeTabProps extends SharedPillProps {
  tab: BadgeTabRecord;
  isActive: boolean;
  ref?: Ref<View>;
}

export function BadgeTab(props: BadgeTabProps) {
  const { tab, isActive, variant, size, onChange } = props;
  const { t } = useRazoruzuTranslation();
  const { colors, fonts, radius, letterScale } = useTheme().theme;
  const { color, box } = variantLook(variant, isActive, colors);
  const { padding, font } = SIZE_LOOKS[size];
  // Size and line grow together, so enlarged letters keep their room: at a `letterScale` of 1.5 an
  // `md` label is 21 on a line of 30.
  const label = {
    fontSize: font.size * letterScale,
    lineHeight: font.line * letterScale,
    fontWeight: font.weight ?? fonts.default.fontWeight,
  };

  return (
    <TouchableView
      ref={props.ref}
      role="tab"
      aria-selected={isActive}
      disabled={props.disabled}
      hitSlop={{ top: reachOf(size), bottom: reachOf(size) }}
      onPress={() => (!isActive || props.isRepeatable) && onChange(tab.id)}
      style={[
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
        { borderRadius: radius.sm },
        padding,
        box,
        !isActive && props.inactiveTabStyle,
        props.tabStyle,
      ]}
      testID={`badge-tab-${tab.testID ?? tab.id}`}
    >
      {tab.beforeAddon?.(color, isActive)}
      <Text style={[fonts.default, label, { color }, props.titleStyle]}>{t(tab.title)}</Text>
      {tab.afterAddon?.(color, isActive)}
    </TouchableView>
  );
}
