import { init } from '@/kit/reporting';
import { setClassTheme } from '@/kit/styles';
import { loadFonts } from '@/platform/fonts';
import { getSportHierarchyDetailsData } from '@/prematch/hierarchy-details';
import { settings } from '../settings';
import { connectTracking } from '../tracking/events';
import { joinSession } from './joinSession';

/** What must be in place before the first drawing. */
export function startUp() {
  init({
    dsn: settings.crashReporterDsn,
    environment: 'production',
    traceTargets: [settings.operatorOrigin],
  });
  // Else the class names would follow the device's light or dark setting.
  setClassTheme('dark');
  void loadFonts();
  joinSession();
  connectTracking({ getHierarchyDetails: getSportHierarchyDetailsData });
}
