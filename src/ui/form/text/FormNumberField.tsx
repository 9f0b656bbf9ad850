import type { FieldValues } from 'react-hook-form';
import { FormTextField, type FormTextFieldProps } from './FormTextField';

/** An amount or a limit that the app proposes: what is typed replaces it, wherever the tap fell. */
export function FormNumberField<Values extends FieldValues, Output = Values>(
  props: FormTextFieldProps<Values, Output>,
) {
  return <FormTextField selectTextOnFocus {...props} />;
}
