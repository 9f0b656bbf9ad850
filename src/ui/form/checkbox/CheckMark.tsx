/*
 * Draws the square of a checkbox: filled with a tick inside when checked, only outlined when not.
 * It is display only, so the press and the checkbox role belong to whatever wraps it.
 */
import { View } from 'react-native';
import { Check } from '@/ui/icons';
import { createThemedStyles, useTheme } from '@/ui/theme';

export const CHECK_MARK_SIZE = 24;

type Props = { isChecked: boolean; size?: number };

export function CheckMark({ isChecked, size = CHECK_MARK_SIZE }: Props) {
  const { theme } = useTheme();
  const styles = useStyles(size);
  // Two thirds of the box: the default 24 gives a tick of 16.
  const tickSize = (size * 2) / 3;

  return (
    <View style={[styles.box, isChecked ? styles.checked : styles.unchecked]}>
      {isChecked && <Check width={tickSize} height={tickSize} color={theme.colors.dark800} />}
    </View>
  );
}

const useStyles = createThemedStyles((theme, size: number) => ({
  box: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.sm,
  },
  checked: { backgroundColor: theme.colors.brandYellow },
  unchecked: { borderWidth: 2, borderColor: theme.colors.white },
}));
