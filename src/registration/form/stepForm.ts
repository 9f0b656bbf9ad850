import { type Control, type FieldPath, type FieldValues, useFormContext } from 'react-hook-form';
import { createRequiredContext } from '@/kit/hooks';

/**
 * Sends the step that is shown: checks the form, asks the platform, goes on to the next step. A
 * press while an earlier one is at work does nothing.
 */
type SubmitStep = () => void;

const [StepSubmitContext, useRegistrationSubmit] = createRequiredContext<SubmitStep>(
  'RegistrationFormProvider',
);

export { StepSubmitContext, useRegistrationSubmit };

/** The form of the step that is shown. */
export function useRegistrationForm<Values extends FieldValues = FieldValues>() {
  // A function of its own: for a mere alias the bundler would take the package's other build, whose
  // context is another one. Once the package has one build, an alias will do.
  return useFormContext<Values>();
}

/** Spread what it gives over the text field of that name. */
export type BindTextField<Values extends FieldValues> = (name: FieldPath<Values>) => {
  control: Control<Values>;
  name: FieldPath<Values>;
  returnKeyType: 'next' | 'done';
  submitBehavior: 'submit' | 'blurAndSubmit';
  onSubmitEditing: () => void;
};

/**
 * Binds text fields to the form, and lets the keyboard lead through all of a page's fields, given in
 * their order: "next" goes to the field below, and on the last one it sends the step.
 */
export function useTextFields<Values extends FieldValues>(
  order: readonly FieldPath<Values>[],
): BindTextField<Values> {
  const { control, setFocus } = useRegistrationForm<Values>();
  const submit = useRegistrationSubmit();

  return (name) => {
    const next = order[order.indexOf(name) + 1];
    return {
      control,
      name,
      returnKeyType: next ? 'next' : 'done',
      // To leave the field first would close the keyboard and open it again.
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onSubmitEditing: next ? () => setFocus(next) : submit,
    };
  };
}
