/*
 * Checks the addresses and screen paths that the route tables produce, mostly as rows of input and
 * expected output. The helpers for slugs and queries come first, then the sports route with ever
 * more complete places, then the tabs with their own event screens, and last one mixed table for
 * the other areas. The calls are made while the tables are being built, so a `navigate` that
 * throws there stops the file from loading and does not fail a single row.
 */
import {
  AUTH_ROUTES,
  DASHBOARD_ROUTES,
  encodeEventName,
  FANTASY_ROUTES,
  MY_BETS_ROUTES,
  POPULAR_ROUTES,
  PROFILE_ROUTES,
  PUBLIC_ROUTES,
  stringifyParams,
  VIRTUAL_SPORTS_EVENT_ROUTES,
} from '.';

/**
 * The id holds "#" and ":" on purpose: an unencoded "#" would start the fragment of the address
 * and cut the id off.
 */
const EVENT_ID = 'of#op:match:1';
const ENCODED_ID = 'of%23op%3Amatch%3A1';
const nodes = { sportNodeId: 's', categoryNodeId: 'c', competitionNodeId: 'l' };
const event = { ...nodes, eventId: EVENT_ID, eventName: 'Legia - Lech' };

// The rows pin the order of the replacements. In "vs. FC" the dot goes first, so that " vs " can
// then match as the separator. Removing "&" and "/" leaves double spaces that collapse into one
// hyphen, and a no-break space counts as a space. Hyphens are trimmed only at the end, hence
// '-team'.
test.each([
  ['Śląsk Wrocław vs Górnik Zabrze', 'slask-wroclaw_gornik-zabrze'],
  ['Real Madrid vs. FC Barcelona', 'real-madrid_fc-barcelona'],
  ['France - Australia (Women)', 'france_australia-women'],
  ['Łódź\u00a0(W)', 'lodz-w'],
  ['A-B', 'a-b'],
  ['St. Pauli & Co / Test?', 'st-pauli-co-test'],
  [' Team ', '-team'],
])('the slug of "%s" is "%s"', (name, slug) => {
  expect(encodeEventName(name)).toBe(slug);
});

// Zero, false and the empty string are values and must stay in the query; a plain truthiness check
// would lose them.
test('a query leaves out only what is null or absent', () => {
  const params = { a: null, b: 'x y', c: undefined, n: 0, f: false, e: '' };
  expect(stringifyParams(params)).toBe('b=x+y&n=0&f=false&e=');
});

// The row with an empty `competitionNodeId` shows an outright without its competition falling back
// to the sport, even though it has an event id.
test.each([
  [{}, '/competition?', 'prematchCompetitions'],
  [{ sportNodeId: 's', favourite: true }, '/competition/s?favourite=true', 'prematchCompetitions'],
  [nodes, '/competition/s?', 'prematchCompetitions'],
  [{ ...event, isOutright: true }, '/competition/s/c/l', 'prematchGames'],
  [
    { ...event, isOutright: true, competitionNodeId: '' },
    '/competition/s?',
    'prematchCompetitions',
  ],
  [event, `/competition/s/c/l/legia_lech/${ENCODED_ID}`, 'prematchEvent'],
  [{ ...event, eventName: undefined }, `/competition/s/c/l/${ENCODED_ID}`, 'prematchEvent'],
])('the sports route of %j', (place, desktop, screen) => {
  const { path } = DASHBOARD_ROUTES.SPORTS.navigate(place);
  expect(path).toEqual({ desktop, mobile: `dashboard/sports/${screen}` });
});

// Only the mobile path and the added `mobileStack` differ from the shared targets; the desktop
// address stays that of the sports or live area.
test("a tab's own event routes stay in that tab and carry the raw id", () => {
  expect(POPULAR_ROUTES.PREMATCH_EVENT.navigate(event)).toEqual({
    path: {
      desktop: `/competition/s/c/l/legia_lech/${ENCODED_ID}`,
      mobile: 'dashboard/popular/popularPrematchEvent',
    },
    params: { pop: true, eventId: EVENT_ID, ...nodes, mobileStack: 'popular' },
  });
  expect(POPULAR_ROUTES.PREMATCH_EVENT.navigate({ ...nodes, isOutright: true })).toMatchObject({
    path: { mobile: 'dashboard/popular/popularPrematchGames' },
    params: { ...nodes, isOutright: true },
  });
  expect(MY_BETS_ROUTES.LIVE_EVENT.navigate('A vs B', EVENT_ID)).toEqual({
    path: { desktop: `/live/a_b/${ENCODED_ID}`, mobile: 'dashboard/my-bets/myBetsLiveEvent' },
    params: { pop: true, liveEventId: EVENT_ID, mobileStack: 'my-bets' },
  });
});

// '(?)' slugs to nothing, so "-" fills its segment. In the chat row "A B" is first 'A%20B', and
// the query then turns "%" into "%25", which gives 'A%2520B'.
test.each([
  [DASHBOARD_ROUTES.LIVE.navigate(), { desktop: '/live', mobile: 'dashboard/live/liveList' }],
  [DASHBOARD_ROUTES.VIRTUAL_SPORTS.navigate('s'), '/virtual-sports/s'],
  [
    VIRTUAL_SPORTS_EVENT_ROUTES.EVENT.navigate('s', 'l', 'A - B', EVENT_ID),
    `/virtual-sports/s/l/a_b/${ENCODED_ID}`,
  ],
  [
    VIRTUAL_SPORTS_EVENT_ROUTES.EVENT.navigate('s', 'l', '(?)', EVENT_ID),
    `/virtual-sports/s/l/-/${ENCODED_ID}`,
  ],
  [FANTASY_ROUTES.DERBY_EVENT.navigate('A - B', EVENT_ID), `/fantasy/derby/a_b/${ENCODED_ID}`],
  [AUTH_ROUTES.REGISTRATION.navigate(), '/registration?'],
  [AUTH_ROUTES.REGISTRATION.navigate(42, 'R42'), '/registration?customerId=42&token=R42'],
  [PROFILE_ROUTES.MESSAGES.navigate(), '/profile/messages'],
  [PROFILE_ROUTES.MESSAGES.navigate(301), '/profile/messages/301'],
  [PUBLIC_ROUTES.CHAT.navigate(), '/chat'],
  [PUBLIC_ROUTES.CHAT.navigate('A B'), '/chat?eventId=A%2520B'],
  [PUBLIC_ROUTES.PROMOTIONS.navigate(' a/b '), '/promotions/a%2Fb'],
  [
    PUBLIC_ROUTES.EMAIL_VERIFICATION.navigate('a&b', 7),
    '/email-verification?code=a%26b&customerId=7',
  ],
])('the path of %j', (target, path) => {
  expect(target.path).toEqual(path);
});
