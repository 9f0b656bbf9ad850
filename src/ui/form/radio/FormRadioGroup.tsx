/*
 * Ties a form field to a set of radios, one for each entry of `options`. The key of an entry is
 * what the form stores: a press sends it to the field, and the row whose key equals the field's
 * value is drawn as active. No row is a text input, so the hidden one takes the field's ref.
 */
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { FieldBinding } from '../fieldBinding';
import { FormEmptyRefInput } from '../FormEmptyRefInput';
import { ErrorSlot } from '../message/ErrorSlot';
import { useField } from '../useField';
import { FormRadioBase, type RadioOption } from './FormRadioBase';

type Props = {
  /** By the value that each stands for. */
  options: Readonly<Record<string, RadioOption>>;
  inline?: boolean;
  /** Wins over what an option says. */
  disabled?: boolean;
  /** For a group in which something is always chosen. */
  withoutErrors?: boolean;
  /**
   * Stands in for each option that has no test id of its own.
   */
  testID?: string;
};

export function FormRadioGroup<Values extends FieldValues, Output = Values>({
  control,
  name,
  options,
  inline,
  disabled,
  withoutErrors,
  testID,
}: FieldBinding<Values, Output> & Props) {
  const {
    field: { ref, value: chosen, onChange },
    fieldState: { error },
    isSubmitting,
  } = useField({ control, name });

  // Keys are strings and the match is strict, so a field that holds the number 1 matches no row.
  // `Object.entries` also puts whole-number keys first, in rising order. With `??`, a group set to
  // `disabled={false}` opens even an option marked as disabled, while leaving it out lets each
  // option decide; submitting closes them all.
  return (
    <View style={styles.column} testID={testID}>
      <View role="radiogroup" style={[styles.options, inline && styles.inline]}>
        {Object.entries(options).map(([value, option]) => (
          <FormRadioBase
            key={value}
            active={value === chosen}
            disabled={isSubmitting || (disabled ?? option.disabled)}
            label={option.label}
            onChange={onChange}
            testID={option.testID ?? testID}
            value={value}
          />
        ))}
      </View>
      {!withoutErrors && <ErrorSlot message={error?.message} testID={testID} />}
      <FormEmptyRefInput ref={ref} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 4 },
  options: { gap: 24 },
  inline: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
