export { LimitInputAddon } from './LimitInputAddon';
export {
  LimitsAnswer,
  limitTextKey,
  toSentValue,
  toTypedText,
  type LimitItem,
} from './limitRecords';
export { FIELDS_INPUT_NAME, LIMIT_MAPPINGS, UPDATE_STATUSES, type LimitName } from './limits';
export {
  findLimitFaults,
  LimitsFormSchema,
  LimitsFormSchemaWithEffects,
  type LimitRequest,
  type LimitsFormValues,
  toLimitRequests,
} from './limitsForm';
export { limitValueText, refusalText } from './limitTexts';
export { suggestLimits } from './suggestLimits';
export { areLimitsLoaded, LIMITS_DATA_KEY, refreshLimits, useLimitsData } from './useLimitsData';
export { useWaitingLimits } from './useWaitingLimits';
