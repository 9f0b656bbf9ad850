/*
 * Checks the rules that turn offers into gifts of the calendar: naming them, finding today's,
 * hiding it until it is opened, and telling whether today can be opened or a day is claimed. A
 * builder makes a waiting gift that ends tomorrow, and the cases change only the fields they are
 * about. The clock stands at noon on 31 December, so tomorrow is also another month and year.
 */
import { offerRecord } from '../testing/offerRecord';
import {
  christmasOffersWithActivationSelector,
  filterOutHiddenCalendarOffers,
  findGifts,
  findTodaysGift,
  isCalendarTodayOpenable,
  isChristmasDayClaimedSelector,
  isChristmasName,
} from './christmasOffers';

const NOW = new Date(2025, 11, 31, 12);
/**
 * Days past 31 roll over in `Date`: `at(32, 9)` is nine o'clock on 1 January.
 */
const at = (day: number, hour: number, minute = 0) =>
  new Date(2025, 11, day, hour, minute).getTime();
const [TODAY, TOMORROW, LATER] = [at(31, 9), at(32, 9), at(33, 9)];
const TODAYS_KEY = '31.12.2025';

const gift = (fields: object = {}) =>
  offerRecord({
    offerName: 'Freebet świąteczny',
    offerStatus: 'AWAITING_ACTIVATION',
    validTo: TOMORROW,
    ...fields,
  });

// Capitals and Polish letters make no difference, in the name or in the fragment.
test.each([
  ['Świąteczny freebet', 'swiateczn', true],
  ['PREZENT ŚWIĄTECZNY', 'Świąteczn', true],
  ['Łódź', 'lodz', true],
  ['Freebet', 'swiateczn', false],
  ['Freebet', '', false],
  ['Freebet', undefined, false],
  [null, 'swiateczn', false],
])('%s is named by %s: %s', (name, fragment, isNamed) => {
  expect(isChristmasName(name, fragment)).toBe(isNamed);
});

// Only today's key reveals today's gift. A gift whose end has passed stays hidden even then:
// `TODAY` is nine o'clock, three hours before `NOW`. Active and differently named offers are let
// through before the dates are looked at.
test.each([
  ["today's gift", gift(), [], true],
  ["today's gift, opened", gift(), [TODAYS_KEY], false],
  ["today's gift, opened yesterday", gift(), ['30.12.2025'], true],
  ['a gift without an end', gift({ validTo: undefined }), [], true],
  ['a gift that ends in the afternoon', gift({ validTo: at(31, 14) }), [], false],
  ["yesterday's gift, which has ended", gift({ validTo: TODAY }), [], true],
  ["yesterday's gift, once today's is opened", gift({ validTo: TODAY }), [TODAYS_KEY], true],
  ["a later day's gift", gift({ validTo: LATER }), [], false],
  ['an active gift', gift({ offerStatus: 'ACTIVE' }), [], false],
  ['another offer', gift({ offerName: 'Freebet 10' }), [], false],
])('%s, opened days %j: hidden %s', (_, offer, openedDays, isHidden) => {
  const visible = filterOutHiddenCalendarOffers([offer], {
    fragment: 'swiateczn',
    openedDays,
    now: NOW,
  });
  expect(visible).toEqual(isHidden ? [] : [offer]);
});

// The last case is midnight in Warsaw, an hour ahead of UTC in winter. Where the phone's calendar
// still says today, the operator's day decides.
test.each([
  ['as tomorrow begins', at(32, 0)],
  ['at noon tomorrow', at(32, 12)],
  ['as tomorrow ends', at(32, 23, 59)],
  // For a phone west of Warsaw that is still today.
  ["at the operator's midnight", Date.UTC(2025, 11, 31, 23)],
])("a waiting gift that ends %s is today's, and hidden", (_, validTo) => {
  // None of these is today's: no end, an end today, an end after tomorrow, and a gift that no
  // longer waits.
  const others = [
    gift({ validTo: undefined }),
    gift({ validTo: at(31, 14) }),
    gift({ validTo: LATER }),
    gift({ validTo, offerStatus: 'ACTIVE' }),
  ];
  const todays = gift({ validTo });
  expect(findTodaysGift(others, NOW)).toBeUndefined();
  expect(findTodaysGift([...others, todays], NOW)).toBe(todays);
  const lists = { fragment: 'swiateczn', openedDays: [], now: NOW };
  expect(filterOutHiddenCalendarOffers([todays], lists)).toEqual([]);
});

// A gift received today rules out the action even when it has expired, since a day has one gift.
test.each([
  ['a visitor', { isSignedIn: false }, true],
  ['a waiting gift', { hasGift: true }, true],
  ['nothing in store', {}, false],
  ['an action', { hasAction: true }, true],
  [
    'an action, but a gift was received today and has expired',
    {
      hasAction: true,
      receivedGifts: [gift({ activationTime: TODAY, offerStatus: 'OFFER_EXPIRED' })],
    },
    false,
  ],
])('with %s today can be opened: %s', (_, today, isOpenable) => {
  const nothing = {
    isSignedIn: true,
    hasGift: false,
    receivedGifts: [],
    hasAction: false,
    now: NOW,
  };
  expect(isCalendarTodayOpenable({ ...nothing, ...today })).toBe(isOpenable);
});

// `used` takes over the place of `expired` in the map, so 2 stands before 3, and the gift without
// an activation time is left out. Of two expired gifts the first stays.
test('a day has one reward, and an expired one gives way', () => {
  const expired = gift({ offerId: 1, activationTime: TODAY, offerStatus: 'OFFER_EXPIRED' });
  const used = gift({ offerId: 2, activationTime: TODAY, offerStatus: 'ACTIVE' });
  const earlier = gift({ offerId: 3, activationTime: new Date(2025, 11, 30).getTime() });
  const idsOf = (offers: (typeof expired)[]) =>
    christmasOffersWithActivationSelector(offers).map(({ offerId }) => offerId);

  expect(idsOf([expired, earlier, used, gift()])).toEqual([2, 3]);
  expect(idsOf([expired, { ...expired, offerId: 4 }])).toEqual([1]);
  expect(isChristmasDayClaimedSelector([expired], NOW)).toBe(false);
  expect(isChristmasDayClaimedSelector([expired, used], NOW)).toBe(true);
});

test('gifts are found among other offers', () => {
  const offers = [offerRecord({ offerName: 'Bonus' }), gift()];
  expect(findGifts(offers, 'swiateczn')).toEqual([offers[1]]);
});
