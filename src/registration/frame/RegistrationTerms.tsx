/*
 * Shows a note with two links, one for the terms and conditions and one for the privacy policy.
 * Each link pairs the key of its label with the container of its document.
 */
import { registrationTestProps } from '@/app/testIds';
import { DocumentsNote } from '@/session/consents';
import { REGULATION_TYPES } from '@/session/documents';

const TEXTS = 'vm_common:registrationForm.termsAndConditions.generalDataProtectionRegulationInfo.';

/** What happens to the data that a visitor is about to give. */
export function RegistrationTerms() {
  return (
    <DocumentsNote
      text={`${TEXTS}placeholder`}
      links={[
        {
          text: `${TEXTS}links.termsAndConditions`,
          container: REGULATION_TYPES.REGULATIONS_TERMS_AND_CONDITIONS,
        },
        {
          text: `${TEXTS}links.privacyPolicy`,
          container: REGULATION_TYPES.REGULATIONS_PRIVACY_POLICY,
        },
      ]}
      testID={registrationTestProps.generalDataProtectionRegulation}
    />
  );
}
