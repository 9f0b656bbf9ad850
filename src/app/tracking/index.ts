export { extractBtagFromUrl, getBtag, removeBtag, saveBtag } from './affiliate/btag';
export { useAnalyticsConsents } from './consent/useAnalyticsConsents';
export { initSolitics } from './events/solitics';
export { TrackingProvider } from './TrackingProvider';
