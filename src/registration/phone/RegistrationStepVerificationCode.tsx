/*
 * Asks for the code sent to the customer's phone and offers to send it again. The number comes
 * from the stored data of the phone step, both for the text and for the repeated request, while
 * the code goes into the registration form. Its length is shared with VerificationCodeSchema, so
 * the cells and the check agree.
 */
import { UserApiClient } from '@/app/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { FormConfirmationCodeField } from '@/ui/form';
import { useRegistrationForm } from '../form/stepForm';
import { RegistrationSection } from '../frame/RegistrationSection';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { codeRequest } from '../wizard/steps';
import {
  formatPhoneNumber,
  VERIFICATION_CODE_LENGTH,
  type VerificationCodeValues,
} from './phoneSchemas';

const RESEND_AFTER_SECONDS = 90;

export function RegistrationStepVerificationCode() {
  const { t } = useRazoruzuTranslation();
  const { control } = useRegistrationForm<VerificationCodeValues>();
  const { phone_number: phone } = useRegistrationSteps().stepsData;

  // Undefined when the phone step has no data; the filter below then drops it, and the label has
  // no stray space.
  const sentTo =
    phone &&
    t('vm_common:registrationForm.tabs.confirmationCode.sections.confirmationCode.sentTo', {
      number: formatPhoneNumber(phone.formData.mobile),
    });
  const notArrived = t(
    'vm_common:registrationForm.tabs.confirmationCode.sections.confirmationCode.subtitle',
  );
  const sendAgain = {
    text: 'vm_common:registrationForm.tabs.confirmationCode.sections.confirmationCode.links.sendCodeAgain',
    action: {
      // Reads the number at the time of the press and builds the request anew with codeRequest.
      callback: () => UserApiClient.request(codeRequest(phone?.formData.mobile)),
      disableOnCallback: { duration: RESEND_AFTER_SECONDS, initialDisable: true },
    },
  };

  return (
    <RegistrationSection
      title={'vm_common:registrationForm.tabs.confirmationCode.sections.confirmationCode.title'}
      label={[sentTo, notArrived].filter(Boolean).join(' ')}
      labelLinks={{ 0: sendAgain }}
    >
      <FormConfirmationCodeField
        aria-label={t(
          'vm_common:registrationForm.tabs.confirmationCode.sections.confirmationCode.title',
        )}
        control={control}
        name="verificationCode"
        cellCount={VERIFICATION_CODE_LENGTH}
        testID={registrationTestProps.phoneOTP}
      />
    </RegistrationSection>
  );
}
