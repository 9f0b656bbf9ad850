import { settings } from '@/app/settings';
import { connectTracking } from '@/app/tracking/events';
import { offerTrigger } from '@/bonuses';
import { getSportHierarchyDetailsData } from '@/hierarchy';
import { init } from '@/kit/reporting';
import { applyClassTheme } from '@/kit/styles';
import { loadFonts } from '@/platform/fonts';
import { mountRowsOnTime } from '@/platform/lists';
import { listenToPressKeys } from '@/platform/pressKeys';
import { holdNativeSplash } from '@/platform/splash';
import { followTextScale } from '@/ui/theme';
import { joinSession } from './joinSession';

/** What must be in place before the first render. */
export function startUp() {
  holdNativeSplash();
  init({
    dsn: settings.crashReporterDsn,
    environment: 'production',
    traceTargets: [settings.operatorOrigin],
  });
  // Otherwise the class names would follow the device's light or dark setting.
  applyClassTheme();
  followTextScale();
  void loadFonts();
  mountRowsOnTime();
  listenToPressKeys();
  joinSession();
  connectTracking({
    getHierarchyDetails: getSportHierarchyDetailsData,
    onBetPlaced: () => void offerTrigger(),
  });
}
