export {
  fetchDefinitions,
  getRegulationQueryFn,
  REGULATIONS_PDF_QUERY_KEY,
  usePersonalRegulations,
  usePersonalRegulationUpdate,
  useRegulationsPdf,
} from './api';
export { CONSENT_TYPES, OTHER_TYPES, REGULATION_TYPES } from './containers';
export { loadRegulations, useRegulations } from './publicRegulations';
export {
  concatPdfToRegulations,
  regulationsToSign,
  toDecision,
  type Regulation,
  type RegulationDecision,
} from './regulations';
export { RegulationsAcceptedSchema, RegulationsResponseSchema } from './schemas';
