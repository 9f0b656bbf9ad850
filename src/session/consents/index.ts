export { MarketingCheckboxes, ResearchCheckboxes } from './checkboxes';
export {
  CONSENTS_KEYS,
  ConsentsSchema,
  RESEARCH_CONSENTS_KEYS,
  ResearchConsentsSchema,
  toConsents,
  type ConsentAnswers,
} from './consents';
export { DocumentsNote } from './DocumentsNote';
export { RegistrationPolicyPrivacyTerms, RegistrationResearchTerms } from './notes';
