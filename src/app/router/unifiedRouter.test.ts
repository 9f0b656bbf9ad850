/*
 * Tests the router by the moves that a target leads to. The helper replaces navigation, links and
 * outside opening with recorders that write to one shared list, so each expectation also proves
 * that no second move was made.
 */
import { CommonActions, StackActions } from '@react-navigation/core';
import { WEBAPP_DOMAIN } from '../endpoints';
import type { NavigationTarget } from '../routes';
import { type RouterGuard, unifiedRouter } from './unifiedRouter';

function movesOf(
  target: NavigationTarget,
  options: { hasHistory?: boolean; guard?: RouterGuard } = {},
) {
  const moves: unknown[] = [];
  unifiedRouter({
    navigation: { dispatch: (action) => moves.push(action), canGoBack: () => !!options.hasHistory },
    linkTo: (link) => moves.push({ link }),
    openOutside: (outside) => moves.push({ outside }),
    guard: options.guard,
  })(target);
  return moves;
}

test.each(['/live', 'kelvaro://live', `${WEBAPP_DOMAIN}/live`])(
  '%s is followed inside the app',
  (path) => {
    // Scheme and domain are gone by the time `linkTo` is called, so all three spellings arrive as
    // the same path.
    expect(movesOf({ path })).toEqual([{ link: '/live' }]);
  },
);

test.each([
  [WEBAPP_DOMAIN, '/'],
  [`${WEBAPP_DOMAIN}?btag=partner`, '/?btag=partner'],
  [`${WEBAPP_DOMAIN}#top`, '/#top'],
])('%s is the home page', (path, link) => {
  expect(movesOf({ path })).toEqual([{ link }]);
});

// Containing the app's domain is not enough to stay inside: in the last two rows it is a query
// value and the beginning of a longer host. The plain /live address leaves only because of its
// flag.
test.each([
  { path: 'https://example.com/live' },
  { path: 'tel:+48801889880' },
  { path: 'market://details?id=pl.kelvaro.mobile' },
  { path: `${WEBAPP_DOMAIN}/cdn/terms.pdf` },
  { path: `${WEBAPP_DOMAIN}/live`, useExternalNavigate: true },
  { path: `https://example.com/?from=${WEBAPP_DOMAIN}/live` },
  { path: `${WEBAPP_DOMAIN}.example.com/live` },
])('$path opens outside, unchanged', (target) => {
  expect(movesOf(target)).toEqual([{ outside: target.path }]);
});

test('nested names return to their navigator, and the last one gets the parameters', () => {
  const params = { eventId: 'e' };
  // The desktop path plays no part. The names are wrapped from the inside out: prematchEvent takes
  // the parameters, sports takes that pair, and dashboard is the route navigated to.
  const path = { desktop: '/elsewhere', mobile: 'dashboard/sports/prematchEvent' };
  const nested = { screen: 'sports', params: { screen: 'prematchEvent', params } };
  expect(movesOf({ path, params })).toEqual([
    CommonActions.navigate('dashboard', nested, { pop: true }),
  ]);
  expect(movesOf({ path: 'user', params })).toEqual([
    CommonActions.navigate('user', params, { pop: true }),
  ]);
});

// In the last row the empty mobile path does not fall back to the desktop one.
test.each([{}, { path: '' }, { path: { desktop: '/live', mobile: '' } }])(
  '%j goes nowhere',
  (target) => {
    expect(movesOf(target)).toEqual([]);
  },
);

test('back ignores path and guard, and leads home when there is no history', () => {
  // This guard takes over every navigation it is asked about, so the first target is dropped; a
  // target with `back` never reaches it.
  const guard = () => true;
  expect(movesOf({ path: '/live' }, { guard })).toEqual([]);
  expect(movesOf({ back: true, path: '/live' }, { guard, hasHistory: true })).toEqual([
    CommonActions.goBack(),
  ]);
  expect(movesOf({ back: true })).toEqual([
    StackActions.replace('dashboard', { screen: 'popular' }),
  ]);
});
