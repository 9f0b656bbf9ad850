/*
 * Pins down the memory of refused offers with fixed UTC days: how long a refusal holds, whose it
 * is, and what becomes of broken contents.
 */
import { appStorage } from '@/app/storage';
import { hasRefusedLately, saveUserDenies } from './refusals';

const day = (count: number) => Date.UTC(2030, 0, 1 + count);

beforeEach(() => localStorage.clear());

// The end is exclusive: with a pause of 30, day 29 still holds but day 30 does not.
test.each([
  [30, 29, true],
  [30, 30, false],
  [7, 7, false],
  [-1, 0, false],
  [Infinity, 0, false],
])('with a pause of %d days, a refusal still holds on day %d: %s', async (pause, days, holds) => {
  await saveUserDenies('jan', day(0));
  expect(await hasRefusedLately('jan', pause, day(days))).toBe(holds);
});

test('each login has its own refusal', async () => {
  await saveUserDenies('jan', day(0));
  await saveUserDenies('anna', day(0));
  expect(await hasRefusedLately('jan', 30, day(1))).toBe(true);
  // Plain objects inherit a 'constructor', so only a lookup of own keys finds no refusal here.
  expect(await hasRefusedLately('constructor', 30, day(1))).toBe(false);
});

test('an unreadable memory is thrown away', async () => {
  await appStorage.setData('passKeyLastTimeDenied', '{"jan":"yesterday"}');
  expect(await hasRefusedLately('jan', 30)).toBe(false);
  expect(await appStorage.getData('passKeyLastTimeDenied')).toBeNull();
});
