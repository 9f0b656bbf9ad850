export { callSdk } from './callSdk';
export { connectTracking } from './connections';
export { buildDepositContext, type DepositContext, type DepositInput } from './depositContext';
export { getSelectionsTrackingContext } from './selectionsContext';
export { sendAnalyticsEvent, sendEvent, setAnalyticsUserId } from './sendEvent';
export { REGISTRATION_METHOD, TrackingManager } from './trackingManager';
