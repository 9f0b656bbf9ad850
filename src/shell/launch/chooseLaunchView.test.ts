/*
 * Checks the choice of the launch view as a table. Each row changes a few facts of a running app,
 * and rows that change several pin down which fact wins.
 */
import { chooseLaunchView, type LaunchFacts, type LaunchView } from './chooseLaunchView';

const RUNNING: LaunchFacts = {
  isReady: true,
  isConnected: true,
  isVisible: false,
  isClosed: false,
  version: { hasError: false, isAppVersionChecked: true },
};
const OUTDATED = { hasError: false, isAppVersionChecked: false };
/**
 * A failed request keeps the verdict before it, so an error can stand beside a latest version. The
 * error must win.
 */
const FAILED_AFTER_LATEST = { hasError: true, isAppVersionChecked: true };

// In the second row the app is not ready, offline and closed at once, and still gets the splash.
test.each<[Partial<LaunchFacts>, LaunchView]>([
  [{}, 'nothing'],
  [{ isReady: false, isConnected: false, isClosed: true }, 'splash'],
  [{ isConnected: null, isVisible: true }, 'offline'],
  [{ isConnected: false, isClosed: true }, 'offline'],
  [{ isVisible: true, version: OUTDATED }, 'splash'],
  [{ version: OUTDATED }, 'update'],
  [{ version: OUTDATED, isClosed: true }, 'nothing'],
  [{ version: FAILED_AFTER_LATEST }, 'held-splash'],
  [{ version: FAILED_AFTER_LATEST, isClosed: true }, 'nothing'],
])('%j shows %s', (facts, view) => {
  expect(chooseLaunchView({ ...RUNNING, ...facts })).toBe(view);
});
