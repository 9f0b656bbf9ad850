import { isNarrowed } from './dateRange';

const at = (localTime: string) => new Date(`2030-${localTime}`).getTime();

test.each([
  ['nothing', {}, false],
  ['the first day, picked again', { from: at('02-28T00:00') }, false],
  ['another first day', { from: at('02-27T00:00') }, true],
  ['today, picked as the last day', { to: at('03-31T00:00') }, true],
])('%s', (_, picked, isFilter) => {
  expect(isNarrowed(picked, at('03-31T15:20'))).toBe(isFilter);
});
