/*
 * Binds a `Dropdown` to a form field, which supplies its value and takes the choice. The label
 * goes to both: `FormField` draws it above, and `Dropdown` heads its opened list with it.
 */
import type { FieldValues } from 'react-hook-form';
import { Dropdown, type DropdownProps } from './controls/Dropdown';
import { FormField, type FormFieldProps } from './FormField';

export function FormDropdown<Values extends FieldValues, Output = Values>({
  control,
  name,
  withoutErrors,
  ...dropdown
}: FormFieldProps<Values, Output> & Omit<DropdownProps, 'value' | 'onChange'>) {
  return (
    <FormField {...{ control, name, withoutErrors }} label={dropdown.label}>
      {({ value, onChange }) => <Dropdown {...dropdown} onChange={onChange} value={value} />}
    </FormField>
  );
}
