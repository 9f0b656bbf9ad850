/*
 * Draws the marketing consents with the privacy terms beneath. The checkboxes get nothing from
 * this page, and the result of useRegulations is dropped: the call is there for the loading alone,
 * with the keys that belong to these consents.
 */
import { Box } from '@/kit/ui';
import {
  CONSENTS_KEYS,
  MarketingCheckboxes,
  RegistrationPolicyPrivacyTerms,
} from '@/session/consents';
import { useRegulations } from '@/session/documents';
import { RegistrationSection } from '../frame/RegistrationSection';

export function RegistrationStepConsents() {
  // Loaded ahead: the answers are sent with them.
  useRegulations({ containers: CONSENTS_KEYS });

  return (
    <>
      <RegistrationSection
        title="vm_common:registrationForm.tabs.income.sections.marketing.title"
        label="vm_common:registrationForm.tabs.income.sections.marketing.subtitle"
      >
        <Box className="gap-5 py-1">
          <MarketingCheckboxes />
        </Box>
      </RegistrationSection>
      <RegistrationPolicyPrivacyTerms />
    </>
  );
}
