export { callSdk } from './callSdk';
export { connectTracking } from './connections';
export { buildDepositContext, type DepositContext, type DepositInput } from './depositContext';
export { getSelectionsTrackingContext } from './selectionsContext';
export { setAnalyticsUserId } from './sendEvent';
export { TrackingManager } from './trackingManager';
