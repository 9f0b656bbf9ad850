/*
 * Draws a list of radios from a selection that its caller holds. Each button becomes a row object
 * with its selected state and a ready `onSelect`, which goes to the caller's `renderButton` or
 * else to the default row. Labels are shown as they come, without translation.
 */
import { Fragment, type ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { MIN_TOUCH_SIZE, TouchableView } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';
import { RadioIndicator } from './RadioIndicator';

type RadioButton<Value> = { label: string; value: Value };
type RadioRowProps<Value> = RadioButton<Value> & { isSelected: boolean; onSelect: () => void };

type Props<Value> = {
  buttons: readonly RadioButton<Value>[];
  /**
   * When left out, no row is selected.
   */
  selected?: Value;
  onChange: (value: Value) => void;
  /**
   * Replaces the whole default row, so what it returns has to bring its own radio role and call
   * `onSelect`.
   */
  renderButton?: (row: RadioRowProps<Value>) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A radio list outside any form. A press on the selected row is reported too. */
export function RadioGroup<Value extends string | number>({
  buttons,
  selected,
  onChange,
  renderButton,
  style,
}: Props<Value>) {
  return (
    <View role="radiogroup" style={style}>
      {buttons.map(({ label, value }) => {
        // The match is strict: 1 and "1" are different values.
        const isSelected = value === selected;
        const row = { label, value, isSelected, onSelect: () => onChange(value) };
        // The fragment carries the key, so `renderButton` need not set one. Values serve as keys
        // and must not repeat within the list.
        return (
          <Fragment key={value}>
            {renderButton ? renderButton(row) : <RadioRow {...row} />}
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * Needs no type parameter: `onSelect` already holds the value, which is used here only in the test
 * id.
 */
function RadioRow({ label, value, isSelected, onSelect }: RadioRowProps<string | number>) {
  const styles = useStyles();

  return (
    <TouchableView
      role="radio"
      aria-checked={isSelected}
      onPress={onSelect}
      style={styles.row}
      testID={`radio-selection-${value}`}
    >
      <RadioIndicator isSelected={isSelected} />
      <Text style={styles.label}>{label}</Text>
    </TouchableView>
  );
}

const useStyles = createThemedStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: MIN_TOUCH_SIZE },
  label: { ...theme.fonts.bodyMedium, flexShrink: 1, marginLeft: theme.spacing.md },
}));
