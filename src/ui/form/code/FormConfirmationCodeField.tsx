import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { FieldBinding } from '../fieldBinding';
import { ErrorSlot } from '../message/ErrorSlot';
import { useField } from '../useField';
import {
  FormConfirmationCodeFieldBase,
  type ConfirmationCodeOptions,
} from './FormConfirmationCodeFieldBase';

/** A code that came by text message, one digit to a cell. */
export function FormConfirmationCodeField<Values extends FieldValues, Output = Values>({
  control,
  name,
  testID = 'form-confirmation-code-field',
  ...options
}: FieldBinding<Values, Output> & ConfirmationCodeOptions) {
  // While the form is being sent the input is marked as busy but not disabled.
  const {
    field: { ref, value, onChange, onBlur },
    fieldState: { error, invalid },
    isSubmitting,
  } = useField({ control, name });

  // The order of the props matters: `options` may replace the two aria props above it, but not the
  // ref, the handlers or the value below it, which tie the input to the form.
  return (
    <View style={styles.column} testID={testID}>
      <FormConfirmationCodeFieldBase
        aria-busy={isSubmitting}
        aria-invalid={invalid}
        {...options}
        ref={ref}
        onBlur={onBlur}
        onChange={onChange}
        testID={testID}
        value={value}
      />
      <ErrorSlot message={error?.message} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 4 } });
