/*
 * Draws one choice of an open select. A press reports its value and then closes the modal, and
 * that holds for the active choice too, so pressing it again is a way out.
 */
import { Text } from 'react-native';
import { TouchableView } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';
import type { SelectEntry } from './selectItems';
import { closeSelectModal } from './selectModal';

/**
 * Before scaling. `FormSelectList` works out row positions from it, so the row's real height must
 * stay this number times `boxScale`.
 */
export const FORM_SELECT_ITEM_HEIGHT = 48;

type Props = SelectEntry & { isActive: boolean; onChange: (value: string) => void };

export function FormSelectItem({ isActive, label, onChange, value }: Props) {
  const styles = useStyles();

  return (
    <TouchableView
      role="radio"
      aria-checked={isActive}
      onPress={() => {
        onChange(value);
        closeSelectModal();
      }}
      style={[styles.row, isActive && styles.active]}
    >
      <Text numberOfLines={2} style={styles.label}>
        {label}
      </Text>
    </TouchableView>
  );
}

/**
 * Every row has the left border, transparent unless active, so a label does not shift when its row
 * is chosen. The `66` adds an opacity of 0.4 (102 of 255), which needs `dark400` to be a six-digit
 * hex colour.
 */
const useStyles = createThemedStyles(({ colors, fonts, spacing, letterScale, boxScale }) => ({
  row: {
    height: FORM_SELECT_ITEM_HEIGHT * boxScale,
    justifyContent: 'center',
    paddingHorizontal: spacing.md - 4,
    borderLeftWidth: 3,
    borderLeftColor: 'transparent',
  },
  active: { borderLeftColor: colors.brandYellow, backgroundColor: `${colors.dark400}66` },
  // Any lower, and a line that may be cut also cuts the marks of "Ś" and "ą".
  label: { ...fonts.bodyMedium, lineHeight: 16 * letterScale },
}));
