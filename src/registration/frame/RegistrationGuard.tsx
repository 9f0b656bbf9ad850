import { useRazoruzuTranslation } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { TrackingManager } from '@/app/tracking/events';
import { useLeaveQuestion } from '@/ui/modal';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';

const { leaveModal, leaveModalCancelButton, leaveModalConfirmButton } = registrationTestProps;

/**
 * Asks before a sign-up is abandoned that has something to lose. It stands outside the steps: a late
 * answer that leads to the next one must not take the open question away.
 */
export function RegistrationGuard({ isDirty }: { isDirty: boolean }) {
  const { t } = useRazoruzuTranslation();
  const { type, isFirstStep, isStepsDone, mayBeRegistered } = useRegistrationSteps();

  const hasMoreToLose = !isStepsDone && !mayBeRegistered && (isDirty || !isFirstStep);
  useLeaveQuestion(hasMoreToLose, leaveModal, {
    header: t('vm_common:registrationForm.leaveDialog.title'),
    content: t('vm_common:registrationForm.leaveDialog.content'),
    stay: {
      children: t('vm_common:registrationForm.leaveDialog.cancel'),
      testID: leaveModalCancelButton,
    },
    leave: {
      children: t('vm_common:registrationForm.leaveDialog.success'),
      variant: 'outline',
      testID: leaveModalConfirmButton,
    },
    onLeave: () => TrackingManager.logRegistrationAbandon(type),
  });
  return null;
}
