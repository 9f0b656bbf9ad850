import type { Control, FieldPath, FieldValues } from 'react-hook-form';

/** Which field of which form. Fields bring no rules of their own: the form's schema decides. */
export type FieldBinding<Values extends FieldValues, Output = Values> = {
  control: Control<Values, unknown, Output>;
  name: FieldPath<Values>;
};
