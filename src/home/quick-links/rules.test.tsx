/*
 * Runs the offer rules over the real link config, with a made-up device and a pattern in place of
 * the flag store. A flag is on when its name matches the pattern, and the ids are compared in the
 * order of the config. Two smaller checks cover the links' texts and how a label is split for a
 * tile.
 */
import { hasText } from '@/app/i18n';
import { QUICK_LINKS_CONFIG } from './quickLinksConfig';
import { offeredQuickLinks, tileLinesOf } from './rules';

const PHONE = { isWebApp: false, isDesktop: false, hasSupportChat: true };
const DESKTOP = { isWebApp: true, isDesktop: true, hasSupportChat: true };
const WITHOUT_FLAGS =
  'ekstraklasa promotions support-page banner-soccer banner-tennis banner-volleyball';

test.each([
  [PHONE, /./, 'ekstraklasa fantasy gridora chat promotions virtual-sports'],
  [PHONE, /betCore|virtualSportsWeb|topOddsEnabled/, WITHOUT_FLAGS],
  [
    PHONE,
    /topOdds/,
    'ekstraklasa promotions support-page margin-zero-page banner-soccer banner-tennis',
  ],
  [
    { ...PHONE, hasSupportChat: false },
    /betCore/,
    'ekstraklasa promotions banner-soccer banner-tennis banner-volleyball banner-basketball',
  ],
  [DESKTOP, /watchers/, 'ekstraklasa promotions banner-soccer banner-tennis banner-volleyball'],
])('the first six on %j with the flags %s', (device, flags, ids) => {
  const offered = offeredQuickLinks(device, (flag) => flags.test(flag));
  expect(offered.slice(0, 6).map(({ id }) => id)).toEqual(ids.split(' '));
});

test('every link has a text, whose first word stands above the others', () => {
  // The links without a text are compared with an empty list, so a failure prints which ones they
  // are.
  expect(QUICK_LINKS_CONFIG.filter(({ label }) => !hasText(label))).toEqual([]);
  expect(tileLinesOf('Ekstraklasa')).toEqual({ title: 'EKSTRAKLASA' });
  expect(tileLinesOf('Piłka nożna dziś')).toEqual({ above: 'PIŁKA', title: 'NOŻNA DZIŚ' });
});
