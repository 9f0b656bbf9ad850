/*
 * Draws the research consents with their own terms beneath, built like the marketing step but with
 * another set of keys. Those keys decide which documents are loaded, so they have to cover the
 * checkboxes shown here.
 */
import { Box } from '@/kit/ui';
import {
  RegistrationResearchTerms,
  RESEARCH_CONSENTS_KEYS,
  ResearchCheckboxes,
} from '@/session/consents';
import { useRegulations } from '@/session/documents';
import { RegistrationSection } from '../frame/RegistrationSection';

export function RegistrationStepResearchConsents() {
  // Loaded ahead: the answers are sent with them.
  useRegulations({ containers: RESEARCH_CONSENTS_KEYS });

  return (
    <>
      <RegistrationSection
        title="vm_common:registrationForm.tabs.research.sections.consents.title"
        label="vm_common:registrationForm.tabs.research.sections.consents.subtitle"
      >
        <Box className="gap-5 py-1">
          <ResearchCheckboxes />
        </Box>
      </RegistrationSection>
      <RegistrationResearchTerms />
    </>
  );
}
