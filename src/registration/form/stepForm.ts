import { type FieldPath, type FieldValues, useFormContext } from 'react-hook-form';
import { createRequiredContext } from '@/kit/hooks';

/**
 * Sends the step that is shown: checks the form, asks the platform, goes on to the next step. A
 * press while an earlier one is at work does nothing.
 */
export type SubmitStep = () => void;

const [StepSubmitContext, useRegistrationSubmit] = createRequiredContext<SubmitStep>(
  'RegistrationFormProvider',
);

export { StepSubmitContext, useRegistrationSubmit };

/** The form of the step that is shown. */
export function useRegistrationForm<Values extends FieldValues = FieldValues>() {
  // For a mere alias the bundler would take the package's other build, with a context of its own.
  return useFormContext<Values>();
}

export type KeyboardOrder<Values extends FieldValues> = (name: FieldPath<Values>) => {
  returnKeyType: 'next' | 'done';
  submitBehavior: 'submit' | 'blurAndSubmit';
  onSubmitEditing: () => void;
};

/**
 * Lets the keyboard lead through a page's fields, given in their order: "next" goes to the field
 * below, and on the last one it sends the step. Spread what it gives over a text field.
 */
export function useKeyboardOrder<Values extends FieldValues>(
  names: readonly FieldPath<Values>[],
): KeyboardOrder<Values> {
  const { setFocus } = useRegistrationForm<Values>();
  const submit = useRegistrationSubmit();

  return (name) => {
    const next = names[names.indexOf(name) + 1];
    return next
      ? {
          returnKeyType: 'next',
          // To leave the field first would close the keyboard and open it again.
          submitBehavior: 'submit',
          onSubmitEditing: () => setFocus(next),
        }
      : { returnKeyType: 'done', submitBehavior: 'blurAndSubmit', onSubmitEditing: submit };
  };
}
