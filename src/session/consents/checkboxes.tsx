import { useFormContext } from 'react-hook-form';
import { registrationTestProps } from '@/app/testIds';
import { FormCheckboxGroup } from '@/ui/form';
import type { ConsentAnswers } from './consents';

/** The questions of `ConsentsSchema`. They stand inside their form's `FormProvider`. */
export function MarketingCheckboxes() {
  const { control } = useFormContext<ConsentAnswers>();
  return (
    <FormCheckboxGroup
      control={control}
      alignText
      text="vm_common:registrationForm.allowMarketing.selectAllPlaceholder"
      testID={registrationTestProps.marketingSelectAll}
      options={{
        MARKETING_SMS: {
          text: 'vm_common:registrationForm.allowMarketing.textMessagesPlaceholder',
          testID: registrationTestProps.marketingTextMessages,
        },
        MARKETING_PHONE_CALL: {
          text: 'vm_common:registrationForm.allowMarketing.telephoneCallsPlaceholder',
          testID: registrationTestProps.marketingTelephoneCalls,
        },
        MARKETING_EMAIL: {
          text: 'vm_common:registrationForm.allowMarketing.emailsPlaceholder',
          testID: registrationTestProps.marketingEmails,
        },
      }}
    />
  );
}

/** The questions of `ResearchConsentsSchema`. They stand inside their form's `FormProvider`. */
export function ResearchCheckboxes() {
  const { control } = useFormContext<ConsentAnswers>();
  return (
    <FormCheckboxGroup
      control={control}
      alignText
      text="vm_common:registrationForm.allowResearch.selectAllPlaceholder"
      testID={registrationTestProps.researchSelectAll}
      options={{
        POLL_PUSH_NOTIFICATION: {
          text: 'vm_common:registrationForm.allowResearch.accountNotificationsPlaceholder',
          testID: registrationTestProps.researchAccountNotifications,
        },
        POLL_EMAIL: {
          text: 'vm_common:registrationForm.allowResearch.emailsPlaceholder',
          testID: registrationTestProps.researchEmails,
        },
        POLL_SMS: {
          text: 'vm_common:registrationForm.allowResearch.textMessagesPlaceholder',
          testID: registrationTestProps.researchTextMessages,
        },
      }}
    />
  );
}
