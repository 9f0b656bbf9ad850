import { isNarrowed, resetDates } from './dateRange';

const at = (localTime: string) => new Date(`2030-${localTime}`).getTime();
const made = resetDates(undefined, at('03-31T15:20'));

test('the dates go back to the last month, which is made anew only on a later day', () => {
  expect(made.range).toEqual({ from: at('02-28T15:20'), to: at('03-31T15:20') });
  expect(resetDates(made, at('03-31T23:59'))).toBe(made);

  const narrowed = { ...made, range: { from: at('03-01T00:00'), to: at('03-02T00:00') } };
  expect(resetDates(narrowed, at('03-31T23:59'))).toEqual(made);

  const nextDay = resetDates(narrowed, at('04-01T00:01'));
  expect(nextDay.range).toEqual({ from: at('03-01T00:01'), to: at('04-01T00:01') });
  expect(isNarrowed(nextDay)).toBe(false);
});

test.each([
  ['the first day, picked again', { from: at('02-28T00:00') }, false],
  ['another first day', { from: at('02-27T00:00') }, true],
  ['today, picked as the last day', { to: at('03-31T00:00') }, true],
])('%s', (_, picked, isFilter) => {
  expect(isNarrowed({ ...made, range: { ...made.range, ...picked } })).toBe(isFilter);
});
