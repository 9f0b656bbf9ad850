/*
 * One of the two buttons at the ends of the count field. The sign picks the icon, the name for
 * screen readers and the side, while the caller decides what a press does and when the button is
 * disabled.
 */
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { MIN_TOUCH_SIZE, TouchableView } from '@/kit/ui';
import { Minus, Plus } from '@/ui/icons';
import { useTheme } from '@/ui/theme';

type Props = { sign: '-' | '+'; isDisabled: boolean; onPress: () => void; testID: string };

const ICON_SIZE = 16;
const EDGE_GAP = 6;

/** From the edge of the box to the inner side of the icon. The pressable area reaches further. */
export const COUNT_INPUT_BUTTON_WIDTH = EDGE_GAP + ICON_SIZE;

/**
 * `alignItems` holds the icon at the outer edge, so the rest of the pressable area extends
 * inwards.
 */
const SIGNS = {
  '-': {
    Icon: Minus,
    nameKey: 'vm_core:form.decrease',
    side: { left: 0, alignItems: 'flex-start' },
  },
  '+': { Icon: Plus, nameKey: 'vm_core:form.increase', side: { right: 0, alignItems: 'flex-end' } },
} as const;

export function CountInputButton({ sign, isDisabled, onPress, testID }: Props) {
  const { t } = useRazoruzuTranslation();
  const { colors } = useTheme().theme;
  const { Icon, nameKey, side } = SIGNS[sign];

  return (
    <TouchableView
      role="button"
      aria-label={t(nameKey)}
      animateOpacity={false}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.area, side]}
      testID={testID}
    >
      <Icon
        width={ICON_SIZE}
        height={ICON_SIZE}
        color={isDisabled ? colors.gray2 : colors.brandYellow}
      />
    </TouchableView>
  );
}

/**
 * Being absolute, the area takes no room from the number. The box has to leave 6 + 16 = 22 free at
 * each side for the icon.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    paddingHorizontal: EDGE_GAP,
  },
});
