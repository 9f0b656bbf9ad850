export { LimitInputAddon } from './LimitInputAddon';
export { LimitsResponse, type LimitItem } from './limitRecords';
export {
  FIELDS_INPUT_NAME,
  isDepositLimit,
  isSessionTimeLimit,
  LIMIT_MAPPINGS,
  LIMITS_TYPE_NAME,
  UPDATE_STATUSES,
  type LimitName,
} from './limits';
export {
  LimitsFormSchema,
  LimitsFormSchemaWithEffects,
  type LimitRequest,
  type LimitsFormValues,
} from './limitsForm';
export { areLimitsShown, LIMITS_DATA_KEY, useLimitsData } from './useLimitsData';
