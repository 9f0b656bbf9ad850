/*
 * Checks the carousel's pure rules from tables: who sees a banner, where presses lead, how lines
 * are styled and where a dragged row comes to rest. Most banners pass through the real schema
 * first, so the cases also cover what its transform does with flags and missing actions. Targets
 * are reduced to one comparable string by the app's own route classifier.
 */
import { classifyTarget } from '@/app/router/classifyRouteUrl';
import type { NavigationTarget } from '@/app/routes';
import { bannerTarget, buttonTarget } from './banner/links';
import { lineStyleOf, linesOf, webLineStyleOf } from './banner/textLines';
import { PAGE_WIDTH, restingOffset } from './paging';
import { isShownTo } from './rules';
import { type CarouselAction, CarouselDataResponse } from './schemas';
import { bound, written } from './testing';

/**
 * Parses strictly, unlike the fetch, which drops odd records: a badly written fixture throws here
 * and fails its test.
 */
const read = (banner: object) => CarouselDataResponse.parse([banner])[0]!;
const link = (href: string) => ({ actions: [{ type: 'bannerLink', href }] });

/**
 * Gives the innermost screen name for a nested target, the full address after `outside` for an
 * external one, and otherwise the path. No target stays undefined.
 */
function destinationOf(target: NavigationTarget | undefined) {
  const url = target && classifyTarget(target);
  if (url?.type === 'nested') return url.names.at(-1);
  return url?.type === 'external' ? `outside ${url.url}` : url?.path;
}

// The two flags are what a visitor and a signed-in customer see. Only the event `held` is in the
// store, so the banner bound to `awaited` is hidden from both.
test.each([
  [written({ target: 'loggedin' }), false, true],
  [written({ target: 'anonymous' }), true, false],
  [written({ mobile: false }), false, false],
  [written({ web: false }), true, true],
  [bound('held'), true, true],
  [bound('awaited'), false, false],
])('who sees banner %# on the phone', (banner, visitor, customer) => {
  const sees = (isSignedIn: boolean) =>
    isShownTo(read(banner), { isSignedIn, isWebApp: false, heldEventIds: ['held'] });
  expect([sees(false), sees(true)]).toEqual([visitor, customer]);
});

const PLACE = { competitionPath: 'a/b/c', eventName: 'A vs. B' };

// The second row has complete event data but is not of the bound type, so it leads nowhere. With
// `showActions: false` the transform empties the actions, the `/live` link with them, and the
// press falls back to the event.
test.each([
  [written(), undefined],
  [written({ data: { eventId: 'e#1', ...PLACE } }), undefined],
  [bound('e#1', link('/live'), PLACE), '/live'],
  [bound('e#1', link(''), PLACE), undefined],
  [
    bound('e#1', { ...link('/live'), flags: { showActions: false } }, PLACE),
    'popularPrematchEvent',
  ],
  [bound('e#1', {}, { competitionPath: 'a/b/c' }), '/competition/a/b/c/e%231/e%231'],
  [bound('e#1', {}, { eventName: 'A vs. B' }), undefined],
])('a press on banner %#', (banner, destination) => {
  expect(destinationOf(bannerTarget(read(banner)))).toBe(destination);
});

test('a banner whose match has begun leads to the live screen', () => {
  expect(destinationOf(bannerTarget(read(bound('e#1', {}, PLACE)), true))).toBe('popularLiveEvent');
});

test.each<[Partial<CarouselAction>, string | undefined]>([
  [{ href: '/a', link: '/b', onClickAction: 'live' }, '/a'],
  [{ link: '/b', buttonLink: '/c' }, '/b'],
  [{ buttonLink: 'https://elsewhere.example/c' }, 'outside https://elsewhere.example/c'],
  [{ onClickAction: 'myBets' }, 'my-bets'],
  [{ onClickAction: 'promotions' }, '/promotions'],
  [{}, undefined],
  [{ type: 'bannerLink', href: '/a' }, undefined],
])('the button %j', (action, destination) => {
  expect(destinationOf(buttonTarget({ type: 'buttonClick', ...action }))).toBe(destination);
});

// The flag sets its line to null and `linesOf` skips it; the third line has no flag of its own.
test('a flag takes its line away', () => {
  const body = { firstLine: { text: '1' }, secondLine: { text: '2' }, thirdLine: { text: '3' } };
  const texts = (flags: object) => linesOf(read(written({ body, flags }))).map(({ text }) => text);
  expect(texts({ showTitle: false })).toEqual(['2', '3']);
  expect(texts({ showTitle: true, showSubtitle: false })).toEqual(['1', '3']);
});

// Without a written height it is 1.2 times the font size, so 15 gives 18. `normal` parses to NaN
// and is left out, as is the height when there is no font size to derive it from.
test.each([
  [{ fontSize: 15 }, { fontSize: 15, lineHeight: 18 }],
  [{ lineHeight: '18px' }, { lineHeight: 18 }],
  [
    { lineHeight: 20, letterSpacing: 1 },
    { lineHeight: 20, letterSpacing: 1 },
  ],
  [{ fontSize: 15, lineHeight: 'normal' }, { fontSize: 15 }],
  [undefined, {}],
])("a line's style %j", (style, drawn) => {
  const [line] = linesOf(read(written({ body: { firstLine: { text: 'a', style } } })));
  expect(lineStyleOf(line!)).toStrictEqual(drawn);
});

// The web keeps a height written as a string, even `1.5em`, which the phone's parsing would turn
// into 1.5.
test.each([
  [{ lineHeight: '1.5em' }, false, { lineHeight: '1.5em' }],
  [{ fontSize: 15 }, true, { fontSize: 15, lineHeight: 18, marginTop: 5, marginBottom: 6 }],
])("a line's style %j in the web layout", (style, isTitle, drawn) => {
  expect(webLineStyleOf({ text: 'a', style }, isTitle)).toStrictEqual(drawn);
});

// A page is 314 wide. Dragging -60 slowly gives -2 - 0.19 - 0.17 = -2.36, which rounds back to
// page 2; -130 gives -2.58 and turns to page 3. A fling leans by half a page instead: -300 gives
// -2.96 - 0.5 = -3.46, so even a hard one stops at page 3.
test.each([
  ['a short slow drag', -60, 0, 2],
  ['a long slow drag', -130, 0, 3],
  ['a long slow drag back', 130, 20, 1],
  ['a short fling', -20, -900, 3],
  ['a hard fling', -300, -6000, 3],
  ['a long drag that is flung back', -250, 600, 2],
])('from page 2, %s', (_, translationX, velocityX, page) => {
  // The offset already contains the drag, as at the moment when the finger lifts; page 2 rests at
  // -628.
  const offset = -2 * PAGE_WIDTH + translationX;
  expect(restingOffset(offset, { translationX, velocityX })).toBe(-page * PAGE_WIDTH);
});
