export { AccountSettingsScreen } from './AccountSettingsScreen';
export { SelfExclusionScreen } from './breaks/SelfExclusionScreen';
export { TimeoutScreen } from './breaks/TimeoutScreen';
export { CloseAccountScreen } from './closing/CloseAccountScreen';
export { LimitsScreen } from './money-and-time/LimitsScreen';
