import { useEffect, type ReactNode } from 'react';
import { FormProvider, useForm, type UseFormReturn } from 'react-hook-form';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { REGISTRATION_STEPS } from '../wizard/steps';
import { scopedSchemaResolver } from './scopedSchemaResolver';
import { startValues } from './startValues';
import { StepSubmitContext } from './stepForm';
import { useStepSubmit } from './useStepSubmit';

interface RegistrationFormProviderProps {
  /** Whether something has been entered. */
  onDirtyChange: (isDirty: boolean) => void;
  children: ReactNode;
}

/** The form of one step, around everything that is new with each step. Give it the step as `key`. */
export function RegistrationFormProvider({
  onDirtyChange,
  children,
}: RegistrationFormProviderProps) {
  const { type, stepsData } = useRegistrationSteps();
  const schema = REGISTRATION_STEPS[type].getSchema(stepsData);
  const form = useForm({
    resolver: scopedSchemaResolver(schema),
    defaultValues: startValues(schema, stepsData[type]?.formData),
  });
  const submit = useStepSubmit(form);
  useFurtherChecks(form);
  const { isDirty } = form.formState;
  useEffect(() => onDirtyChange(isDirty), [isDirty, onDirtyChange]);

  return (
    <FormProvider {...form}>
      <StepSubmitContext value={submit}>{children}</StepSubmitContext>
    </FormProvider>
  );
}

/** Rules that ask the server: their answer takes its time. */
const ASKS_SERVER = new Set(['loginName', 'email', 'mobile', 'personalIdentificationNumber']);

/** After a refused submit the form itself checks each field that changes. This is the rest. */
function useFurtherChecks({ subscribe, trigger, clearErrors }: UseFormReturn) {
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback({ name = '', isSubmitted }) {
          if (!isSubmitted) return;
          const [record, field] = name.split('.');
          // The rule about a date belongs to the record of its three fields, not to the field that
          // has changed.
          if (field) void trigger(record);
          // "Enter your e-mail" must not stand under one until the server has answered.
          else if (ASKS_SERVER.has(name)) clearErrors(name);
          // The password may not equal the login: a new login can make a refused password valid.
          if (name === 'loginName') void trigger('password');
        },
      }),
    [subscribe, trigger, clearErrors],
  );
}
