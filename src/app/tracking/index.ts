export { getBtag, removeBtag } from './affiliate/btag';
export { useAnalyticsConsents } from './consent/useAnalyticsConsents';
export { initSolitics } from './events/solitics';
export { TrackingProvider } from './TrackingProvider';
