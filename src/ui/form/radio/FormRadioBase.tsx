/*
 * Draws one option of a radio group as a row to press, with an indicator and a translated label.
 * It keeps no state: the parent says whether it is active and is given the option's value on a
 * press.
 */
import { Text } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { getHitSlop, TouchableView } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';
import { subTestId } from '../subTestId';
import { RadioIndicator } from './RadioIndicator';

export type RadioOption = {
  /** A translation key. */
  label: string;
  disabled?: boolean;
  testID?: string;
};

type Props = RadioOption & { active: boolean; value: string; onChange: (value: string) => void };

/**
 * Serves both the label's line height and the touch area, so that the two change together.
 */
const LINE_HEIGHT = 22;

export function FormRadioBase({ active, disabled, label, onChange, testID, value }: Props) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();

  // The test id tells the state: the value "yes" gives `radio-yes-active` when chosen and
  // `radio-yes` when not. The active row also does not fade, since a press on it does nothing.
  return (
    <TouchableView
      role="radio"
      aria-checked={active}
      animateOpacity={!active}
      disabled={disabled}
      onPress={() => {
        // A radio is not switched off by a second press, and the form should not be told of a
        // change to the same value.
        if (!active) onChange(value);
      }}
      style={styles.row}
      testID={subTestId(testID, active ? `radio-${value}-active` : `radio-${value}`)}
      hitSlop={getHitSlop({ height: LINE_HEIGHT })}
    >
      <RadioIndicator isSelected={active} size="big" />
      <Text style={[styles.label, !active && styles.inactive]}>{t(label)}</Text>
    </TouchableView>
  );
}

const useStyles = createThemedStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing.sm },
  label: { ...theme.fonts.default, flexShrink: 1, lineHeight: LINE_HEIGHT * theme.letterScale },
  inactive: { color: theme.colors.gray1 },
}));
