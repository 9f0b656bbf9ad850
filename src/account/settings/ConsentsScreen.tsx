/*
 * Sets the marketing and the research consents under each other as two separate forms. Each form
 * gets a schema, which decides what it loads and checks, and children that show the questions and
 * terms. As each has its own fields and button, an answer that one schema refuses does not block
 * the other form.
 */
import { Box } from '@/kit/ui';
import {
  ConsentsSchema,
  MarketingCheckboxes,
  RegistrationPolicyPrivacyTerms,
  RegistrationResearchTerms,
  ResearchCheckboxes,
  ResearchConsentsSchema,
} from '@/session/consents';
import { ConsentsForm } from './ConsentsForm';

/** Whether the customer may be sent offers, and asked for an opinion. */
export function ConsentsScreen() {
  // A checkbox belongs in the form whose schema has its key, because only the documents of those
  // keys are loaded there.
  return (
    <Box className="gap-6">
      <ConsentsForm
        schema={ConsentsSchema}
        title="vm_common:registrationForm.tabs.income.sections.marketing.title"
        label="vm_common:registrationForm.tabs.income.sections.marketing.subtitle"
      >
        <MarketingCheckboxes />
        <RegistrationPolicyPrivacyTerms />
      </ConsentsForm>
      <ConsentsForm
        schema={ResearchConsentsSchema}
        title="vm_common:registrationForm.tabs.research.sections.consents.title"
        label="vm_common:registrationForm.tabs.research.sections.consents.subtitle"
      >
        <ResearchCheckboxes />
        <RegistrationResearchTerms />
      </ConsentsForm>
    </Box>
  );
}
