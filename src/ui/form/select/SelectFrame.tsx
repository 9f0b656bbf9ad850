/*
 * Draws the closed state of a select as a one-line frame that can be pressed. It keeps no state:
 * the parent supplies the label and decides in `onPress` what opens.
 */
import { Text } from 'react-native';
import { TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { createThemedStyles, useTheme } from '@/ui/theme';
import { fieldFrame } from '../fieldFrame';

type Props = {
  /** What is being chosen, for a screen reader. */
  name?: string;
  chosenLabel?: string;
  placeholder?: string;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
  testID?: string;
};

/** A closed list of choices: it looks like a text field with a chevron. */
export function SelectFrame(props: Props) {
  const { name, chosenLabel, placeholder, disabled, loading, onPress, testID } = props;
  const { theme } = useTheme();
  const styles = useStyles();
  // With `||` an empty label also gives way to the placeholder, and the style below follows the
  // same test.
  const text = chosenLabel || placeholder;
  const isLocked = disabled || loading;

  // The name "Country" and the text "Poland" are read as "Country: Poland". If the text is missing
  // or equals the name, the name is read alone, so nothing is said twice.
  return (
    <TouchableView
      role="button"
      aria-busy={loading}
      aria-label={name && text && name !== text ? `${name}: ${text}` : name}
      disabled={isLocked}
      onPress={onPress}
      style={styles.frame}
      testID={testID}
    >
      <Text numberOfLines={1} style={[styles.text, !chosenLabel && styles.placeholder]}>
        {text}
      </Text>
      <Chevron color={isLocked ? theme.colors.gray2 : theme.colors.white} direction="down" />
    </TouchableView>
  );
}

const useStyles = createThemedStyles((theme) => ({
  frame: { ...fieldFrame(theme), gap: theme.spacing.md, paddingHorizontal: theme.spacing.md },
  text: { ...theme.fonts.bodyMedium, flex: 1 },
  placeholder: { color: theme.colors.gray1 },
}));
