/*
 * Ties a form field to a box that opens a list of choices, and keeps a line free below it for the
 * error. The box is no text input, so the hidden one takes the field's ref.
 */
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { FieldBinding } from '../fieldBinding';
import { FormEmptyRefInput } from '../FormEmptyRefInput';
import { ErrorSlot } from '../message/ErrorSlot';
import { useField } from '../useField';
import { FormSelectBase, type FormSelectBaseProps } from './FormSelectBase';

/**
 * `value` and `onChange` are left out of the props because the field supplies them.
 */
export function FormSelect<Values extends FieldValues, Output = Values>({
  control,
  name,
  disabled,
  testID,
  ...baseProps
}: FieldBinding<Values, Output> & Omit<FormSelectBaseProps, 'value' | 'onChange'>) {
  const {
    field: { ref, value, onChange },
    fieldState: { error },
    isSubmitting,
  } = useField({ control, name });

  // The test id goes to the box and the error, not to the column around them.
  return (
    <View style={styles.column}>
      <FormSelectBase
        {...baseProps}
        disabled={isSubmitting || disabled}
        onChange={onChange}
        testID={testID}
        value={value}
      />
      <ErrorSlot message={error?.message} testID={testID} />
      <FormEmptyRefInput ref={ref} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 4 } });
