import { useEffect, useEffectEvent } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { openModal } from '@/kit/modals';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { RegistrationSuccessMessage } from './RegistrationSuccessMessage';

/** Welcomes the new customer once the last step has succeeded. */
export function RegistrationSuccessMessageModal() {
  const { t } = useRazoruzuTranslation();
  const { isStepsDone, stepsData } = useRegistrationSteps();

  const welcome = useEffectEvent(() => {
    openModal('RegistrationSuccessMessageModal', {
      label: t('vm_common:registrationForm.successMessage.hello'),
      snapPoint: '100%',
      isClosable: false,
      className: 'bg-base-900',
      contentClassName: 'p-0',
      content: (
        <RegistrationSuccessMessage
          name={stepsData.account?.formData.firstName ?? ''}
          signInData={stepsData.income_source?.responseData}
        />
      ),
    });
  });
  useEffect(() => {
    if (isStepsDone) welcome();
  }, [isStepsDone]);

  return null;
}
