import { createContext, use } from 'react';
import { useController, type FieldValues } from 'react-hook-form';
import type { FieldBinding } from './fieldBinding';

/**
 * True around fields whose form is being sent: a change would show, and not be in what is sent. They
 * take none, and keep their focus and so the keyboard, which a disabled input loses on Android.
 */
export const FieldsAtRest = createContext(false);

const ignoreChange = () => {};

export function useField<Values extends FieldValues, Output>(
  binding: FieldBinding<Values, Output>,
) {
  const isAtRest = use(FieldsAtRest);
  const { field, fieldState } = useController(binding);
  const onChange: typeof field.onChange = isAtRest ? ignoreChange : field.onChange;
  return { field: { ...field, onChange }, fieldState, isAtRest };
}
