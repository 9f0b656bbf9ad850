/*
 * Mounts the tracking components side by side. They show nothing and take no props, so their order
 * on the screen does not matter; they work only while this stays mounted.
 */
import { BtagProvider } from './affiliate/BtagProvider';
import { AnalyticsUserProvider } from './AnalyticsUserProvider';
import { ClarityProvider } from './ClarityProvider';
import { GTMProvider } from './GTMProvider';
import { SentryUserProvider } from './SentryUserProvider';
import { SoliticsPopupProvider } from './SoliticsPopupProvider';

export function TrackingProvider() {
  return (
    <>
      <AnalyticsUserProvider />
      <BtagProvider />
      <ClarityProvider />
      <GTMProvider />
      <SoliticsPopupProvider />
      <SentryUserProvider />
    </>
  );
}
