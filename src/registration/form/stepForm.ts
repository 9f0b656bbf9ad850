import { useFormContext } from 'react-hook-form';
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
export const useRegistrationForm = useFormContext;
