/*
 * Puts a tick box and two answers under a document that the customer must accept. Accepting goes
 * through a small form: the ticked box makes it valid, the decision is sent, the personal
 * documents are fetched again and the modal closes. Rejecting sends no decision; it opens a second
 * modal, whose destructive button signs the customer out. While one of the two is running, the
 * button of the other is disabled.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm, useFormState } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOneAtATime } from '@/kit/hooks';
import { openModal, useCloseModal } from '@/kit/modals';
import { Box } from '@/kit/ui';
import { Button } from '@/ui/button';
import { FormCheckbox } from '@/ui/form';
import { useSignOut } from '../sign-in/useSignOut';
import { refetchPersonalRegulations, usePersonalRegulationUpdate } from './api';
import { toDecision, type Regulation } from './regulations';
import { RegulationsFormSchema } from './schemas';

/**
 * The confirmation is opened by key and is not rendered by this component, so the owner of the
 * document's pop-up needs the key to take both down; RequiredDocumentsPopup hands it to
 * useUnmountModals.
 */
export const CONFIRMATION_MODAL_KEY = 'regulations-confirmation';

export function RegulationsActions({ regulation }: { regulation: Regulation }) {
  const { t } = useRazoruzuTranslation();
  const { control, isValid, isSubmitting, accept } = useRegulationAccept(regulation);
  const { signOut, isPending: isSigningOut } = useSignOut();

  // Nothing is recorded on this path, so the document stays unaccepted and regulationsToSign will
  // pick it again.
  const confirmRejection = () =>
    openModal(CONFIRMATION_MODAL_KEY, {
      isDark: true,
      isClosable: false,
      header: t('vm_core:core.legal.generic:reject'),
      content: t('vm_core:core.legal.generic:rejectInfo'),
      actionButtons: [
        {
          children: t('vm_core:core.legal.generic:reject'),
          variant: 'destructive',
          onPress: () => signOut(),
          testID: 'confirm-reject-button',
        },
        { children: t('vm_core:core.cancel'), variant: 'outline' },
      ],
    });

  return (
    <Box className="gap-2 border-t border-border">
      <Box className="py-2">
        <FormCheckbox
          control={control}
          name="accepted"
          text="vm_core:core.legal.generic:linkMainText"
          links={{ 0: { text: regulation.pdfName, url: regulation.pdfUrl } }}
          alignText
          withoutErrors
          testID="regulations-checkbox"
        />
      </Box>
      <Button
        size="big"
        title={t('vm_core:core.legal.generic:accept')}
        disabled={!isValid || isSigningOut}
        loading={isSubmitting}
        onPress={() => accept()}
        testID="accept-button"
      />
      <Button
        size="big"
        variant="danger"
        title={t('vm_core:core.legal.generic:reject')}
        disabled={isSubmitting}
        loading={isSigningOut}
        onPress={confirmRejection}
        testID="reject-button"
      />
    </Box>
  );
}

/**
 * The box starts unticked and the schema refuses false, so isValid stays false until it is ticked;
 * the onChange mode checks again at each tick. As handleSubmit passes on valid values only, the
 * decision sent from here carries accepted as true.
 */
function useRegulationAccept(regulation: Regulation) {
  const close = useCloseModal();
  const { mutateAsync: sendDecisions } = usePersonalRegulationUpdate();
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(RegulationsFormSchema),
    defaultValues: { accepted: false },
    mode: 'onChange',
  });
  const { isValid, isSubmitting } = useFormState({ control });

  // Closes after a failure too: the document comes again at the next start.
  const submit = handleSubmit(async ({ accepted }) => {
    await sendDecisions([toDecision(regulation, accepted)]);
    // The promise settles once the mounted lists have been fetched again, so isSubmitting, and
    // with it the button's loading state, lasts until then.
    await refetchPersonalRegulations();
    close();
  });
  // isSubmitting reaches the button only with the next render, so two quick presses could both get
  // past it; this stops the second.
  const accept = useOneAtATime(() => submit());

  return { control, isValid, isSubmitting, accept };
}
