/*
 * Checks `tabWithOffer` for full, one-sided and empty offers. The middle column is both the test's
 * wording and its input: "nothing" contains neither word, so both flags are false.
 */
import { tabWithOffer } from './tabs';

test.each([
  ['PREMATCH', 'events and outrights', 'PREMATCH'],
  ['OUTRIGHTS', 'events and outrights', 'OUTRIGHTS'],
  ['PREMATCH', 'outrights', 'OUTRIGHTS'],
  ['OUTRIGHTS', 'events', 'PREMATCH'],
  ['OUTRIGHTS', 'nothing', 'OUTRIGHTS'],
  ['PREMATCH', 'nothing', 'PREMATCH'],
] as const)('the tab %s of a competition with %s is %s', (tab, has, shown) => {
  const offer = { hasEvents: has.includes('events'), hasOutrights: has.includes('outrights') };
  expect(tabWithOffer(tab, offer)).toBe(shown);
});
