export { LimitInputAddon } from './LimitInputAddon';
export { LimitsResponse, limitTextKey, toTypedText, type LimitItem } from './limitRecords';
export {
  FIELDS_INPUT_NAME,
  isSessionTimeLimit,
  LIMIT_MAPPINGS,
  MINUTES_PER_HOUR,
  toMinutes,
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
