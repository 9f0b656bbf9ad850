/*
 * Two legal notes for the registration form, each a DocumentsNote made of one translated sentence
 * and its links. A link holds a translation key for its words and a container from
 * REGULATION_TYPES in place of an address, so a file that moves needs no change here. The two
 * notes share no state and differ in their texts, containers and test IDs.
 */
import { registrationTestProps } from '@/app/testIds';
import { REGULATION_TYPES } from '../documents';
import { DocumentsNote } from './DocumentsNote';

/** Under the consents to offers. */
export function RegistrationPolicyPrivacyTerms() {
  return (
    <DocumentsNote
      text="vm_common:registrationForm.marketingPrivacyNote.mainText"
      links={[
        {
          text: 'vm_common:registrationForm.marketingPrivacyNote.links.termsAndConditions',
          container: REGULATION_TYPES.REGULATIONS_TERMS_AND_CONDITIONS,
        },
        {
          text: 'vm_common:registrationForm.marketingPrivacyNote.links.privacyPolicy',
          container: REGULATION_TYPES.REGULATIONS_PRIVACY_POLICY,
        },
      ]}
      testID={registrationTestProps.privacyPolicyRegulation}
    />
  );
}

/** Under the consents to surveys. */
export function RegistrationResearchTerms() {
  return (
    <DocumentsNote
      text="vm_common:registrationForm.researchPrivacyNote.mainText"
      links={[
        {
          text: 'vm_common:registrationForm.researchPrivacyNote.links.informationClause',
          container: REGULATION_TYPES.REGULATIONS_RESEARCH,
        },
      ]}
      testID={registrationTestProps.researchRegulation}
    />
  );
}
