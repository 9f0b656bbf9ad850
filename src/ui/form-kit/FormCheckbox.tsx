/*
 * Binds a `Checkbox` to a form field: the field's value is its checked state, and a press writes
 * the opposite back.
 */
import type { FieldValues } from 'react-hook-form';
import { Checkbox } from './controls/Checkbox';
import type { ChoiceProps } from './controls/ChoiceRow';
import { FormField, type FormFieldProps } from './FormField';

export function FormCheckbox<Values extends FieldValues, Output = Values>({
  control,
  name,
  withoutErrors,
  ...checkbox
}: FormFieldProps<Values, Output> & Omit<ChoiceProps, 'checked'>) {
  // `label` stays among the checkbox's props, so it stands beside the mark and not above the
  // field.
  return (
    <FormField {...{ control, name, withoutErrors }} testID={checkbox.testID}>
      {({ value, onChange }) => <Checkbox {...checkbox} checked={value} onChange={onChange} />}
    </FormField>
  );
}
