import { useController, type FieldValues } from 'react-hook-form';
import type { FieldBinding } from './fieldBinding';

const ignoreChange = () => {};

/**
 * While a form is being sent its fields take no change, which would show and not be in what is sent.
 * They keep their focus and so the keyboard, which a disabled input loses on Android.
 */
export function useField<Values extends FieldValues, Output>(
  binding: FieldBinding<Values, Output>,
) {
  const { field, fieldState, formState } = useController(binding);
  const { isSubmitting } = formState;
  const onChange: typeof field.onChange = isSubmitting ? ignoreChange : field.onChange;
  return { field: { ...field, onChange }, fieldState, isSubmitting };
}
