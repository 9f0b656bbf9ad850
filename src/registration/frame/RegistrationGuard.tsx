import { useEffect, useEffectEvent } from 'react';
import { useFormState } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { TrackingManager } from '@/app/tracking/events';
import { openModal } from '@/kit/modals';
import { useGuard } from '@/kit/useGuard';
import { LeaveQuestion } from '@/ui/modal';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';

const { leaveModal, leaveModalCancelButton, leaveModalConfirmButton } = registrationTestProps;

/** Asks before a sign-up is abandoned that has something to lose. */
export function RegistrationGuard() {
  const { t } = useRazoruzuTranslation();
  const { type, isFirstStep, isStepsDone } = useRegistrationSteps();
  const { isDirty } = useFormState();
  const { active, accept, reject } = useGuard({
    enabled: !isStepsDone && (isDirty || !isFirstStep),
  });

  function leave() {
    TrackingManager.logRegistrationAbandon(type);
    accept();
  }

  const ask = useEffectEvent(() =>
    openModal(
      leaveModal,
      <LeaveQuestion
        onStay={reject}
        header={t('vm_common:registrationForm.leaveDialog.title')}
        content={t('vm_common:registrationForm.leaveDialog.content')}
        actionButtons={[
          {
            children: t('vm_common:registrationForm.leaveDialog.cancel'),
            onPress: reject,
            testID: leaveModalCancelButton,
          },
          {
            children: t('vm_common:registrationForm.leaveDialog.success'),
            variant: 'outline',
            onPress: leave,
            testID: leaveModalConfirmButton,
          },
        ]}
      />,
    ),
  );
  useEffect(() => (active ? ask() : undefined), [active]);

  return null;
}
