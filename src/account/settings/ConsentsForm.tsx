/*
 * Loads the consents that a schema names, puts the customer's present answers into a form and
 * sends them when the button is pressed. The schema's keys choose the documents, and a document's
 * container is the name of its field, so the children's fields go by the same names. After an
 * attempt the documents are fetched again, and changed answers flow back into the form.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import type { ReactNode } from 'react';
import { FormProvider, useForm, useFormState } from 'react-hook-form';
import type { z } from 'zod';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOneAtATime } from '@/kit/hooks';
import { showToast } from '@/kit/toasts';
import { type ConsentAnswers, toConsents } from '@/session/consents';
import { usePersonalRegulations, usePersonalRegulationUpdate } from '@/session/documents';
import { Button } from '@/ui/button';
import { SettingsSection } from '@/ui/data-preview';
import { Skeleton } from '@/ui/skeleton';
import { LoadingFailed } from '@/ui/status';

interface ConsentsFormProps {
  /**
   * Its keys double as the list of documents to load, so a new key also asks for a new document.
   */
  schema: z.ZodObject & z.ZodType<ConsentAnswers, ConsentAnswers>;
  /** Translation keys. */
  title: string;
  label: string;
  /** The questions, and the small print about them. */
  children: ReactNode;
}

/** One group of consents, as the customer has given them, with its own button to save them. */
export function ConsentsForm({ schema, title, label, children }: ConsentsFormProps) {
  const { t } = useRazoruzuTranslation();
  const {
    data: documents,
    refetch,
    isLoading,
    hasFailed,
  } = usePersonalRegulations(Object.keys(schema.shape));
  const { mutateAsync: sendDecisions } = usePersonalRegulationUpdate();
  const held = Object.values(documents);
  // With values, unlike defaultValues, the form is updated when answers arrive after the first
  // render. A document with container "A" that is accepted gives { A: true }.
  const form = useForm<ConsentAnswers>({
    mode: 'onChange',
    resolver: zodResolver(schema),
    values: Object.fromEntries(held.map(({ container, isAccepted }) => [container, isAccepted])),
  });
  // Stays true until the handler below has ended, the refetch included.
  const { isSubmitting } = useFormState({ control: form.control });

  const submit = form.handleSubmit(async (answers) => {
    // Without its document there is nothing to say yes to, so the answer could not be saved.
    const isLost = Object.entries(answers).some(
      ([container, isGiven]) => isGiven && !documents[container],
    );
    // An answer of no without its document is not lost, but with no documents at all there is
    // nothing to save, even if all answers are no.
    if (isLost || held.length === 0)
      showToast.error(t('vm_common:account.consents.submitErrorToastMessage'));
    else if (await sendDecisions(toConsents(answers, documents).consents))
      showToast.success(t('vm_common:account.consents.submitSuccessToastMessage'));
    // Runs after the error toast too, so a document that was missing can be there for the next
    // try.
    await refetch();
  });
  const save = useOneAtATime(() => submit());

  // Stands below the hooks, which must run in the same order on each render. No box is shown
  // unticked while the answers are still unknown.
  if (isLoading) return <Skeleton className="h-92" />;
  if (hasFailed) {
    return (
      <SettingsSection title={title} label={label}>
        <LoadingFailed
          title={t('vm_common:account.consents.loadingFailed')}
          onRetry={refetch}
          className="py-4"
        />
      </SettingsSection>
    );
  }
  return (
    <FormProvider {...form}>
      <SettingsSection title={title} label={label}>
        {children}
        <Button
          title={t('vm_common:account.consents.saveChangesButtonLabel')}
          loading={isSubmitting}
          onPress={() => save()}
          buttonStyle={{ alignSelf: 'flex-end' }}
          testID="personal-consent-action"
        />
      </SettingsSection>
    </FormProvider>
  );
}
