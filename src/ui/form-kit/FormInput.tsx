/*
 * Binds a text `Input` to a form field.
 */
import type { FieldValues } from 'react-hook-form';
import { Input, type InputProps } from './controls/Input';
import { FormField, type FormFieldProps } from './FormField';

export function FormInput<Values extends FieldValues, Output = Values>({
  control,
  name,
  label,
  withoutErrors,
  ...input
}: FormFieldProps<Values, Output> & InputProps) {
  // The form's value and handlers follow the spread and win over the caller's. An unset value
  // becomes an empty string, which keeps the input controlled from the start.
  return (
    <FormField {...{ control, name, label, withoutErrors }} testID={input.testID}>
      {({ value, onBlur, onChange }) => (
        <Input
          aria-label={label}
          {...input}
          onBlur={onBlur}
          onChangeText={onChange}
          value={value ?? ''}
        />
      )}
    </FormField>
  );
}
