export { usePersonalRegulations, usePersonalRegulationUpdate } from './api';
export { CONSENT_TYPES, OTHER_TYPES, REGULATION_TYPES } from './containers';
export {
  areRegulationsLoaded,
  loadRegulations,
  reloadRegulations,
  useRegulations,
} from './publicRegulations';
export { regulationsToSign, toDecision, type Regulation } from './regulations';
export { RegulationsAcceptedSchema } from './schemas';
