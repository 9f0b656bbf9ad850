/*
 * Ties one boolean form field to a checkbox row: the field's value and change handler go to the
 * row, and its error goes to the text below. The row is no text input, so the hidden one takes the
 * field's ref.
 */
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { FieldBinding } from '../fieldBinding';
import { FormEmptyRefInput } from '../FormEmptyRefInput';
import { FormHelperText } from '../message/FormHelperText';
import { useField } from '../useField';
import { FormCheckboxBase, type CheckboxLook } from './FormCheckboxBase';

/**
 * `withoutErrors` hides only the message; the field itself stays as valid or invalid as it was.
 */
export type FormCheckboxOptions = CheckboxLook & { withoutErrors?: boolean };

export function FormCheckbox<Values extends FieldValues, Output = Values>({
  control,
  name,
  withoutErrors,
  disabled,
  testID,
  ...look
}: FieldBinding<Values, Output> & FormCheckboxOptions) {
  const {
    field: { ref, value, onChange },
    fieldState: { error },
    isSubmitting,
  } = useField({ control, name });

  // The helper text draws nothing without an error, so here a new message makes the column taller.
  // `ErrorSlot` is the one that keeps a line free.
  return (
    <View style={styles.column} testID={testID}>
      <FormCheckboxBase
        {...look}
        disabled={isSubmitting || disabled}
        onChange={onChange}
        testID={testID}
        value={value}
      />
      {!withoutErrors && <FormHelperText message={error?.message} testID={testID} />}
      <FormEmptyRefInput ref={ref} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 4 } });
