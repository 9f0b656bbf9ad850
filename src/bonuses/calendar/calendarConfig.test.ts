/*
 * Checks that a broken day is dropped without losing the good ones, and that a broken document
 * gives an empty list.
 */
import { parseCalendarConfig } from './calendarConfig';

const DAY = { date: '2025-12-06', amount: '50 PLN', description: 'Freebet' };

test.each([
  [{ days: [DAY, { ...DAY, amount: 50 }, null] }, [DAY]],
  [{ days: 'none' }, []],
  ['<html>', []],
])('%j holds the actions %j', (body, actions) => {
  expect(parseCalendarConfig(body)).toEqual(actions);
});
