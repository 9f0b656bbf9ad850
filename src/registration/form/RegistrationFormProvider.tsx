import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { REGISTRATION_STEPS } from '../wizard/steps';
import { scopedSchemaResolver } from './scopedSchemaResolver';
import { startValues } from './startValues';
import { StepSubmitContext } from './stepForm';
import { useStepSubmit } from './useStepSubmit';

/** The form of one step, around everything that is new with each step. Give it the step as `key`. */
export function RegistrationFormProvider({ children }: { children: ReactNode }) {
  const { type, stepsData } = useRegistrationSteps();
  const schema = REGISTRATION_STEPS[type].getSchema(stepsData);
  const form = useForm({
    resolver: scopedSchemaResolver(schema),
    defaultValues: startValues(schema, stepsData[type]?.formData),
  });
  const submit = useStepSubmit(form);

  return (
    <FormProvider {...form}>
      <StepSubmitContext value={submit}>{children}</StepSubmitContext>
    </FormProvider>
  );
}
