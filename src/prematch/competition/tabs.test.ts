import { firstTab, nextTab } from './tabs';

const offer = (has: string, path = 'league') => ({
  path,
  hasEvents: has.includes('events'),
  hasOutrights: has.includes('outrights'),
});

test.each([
  ['events and outrights', 'PREMATCH'],
  ['outrights', 'OUTRIGHTS'],
  ['nothing yet', 'PREMATCH'],
])('a competition with %s opens on %s', (has, tab) => {
  expect(firstTab(offer(has))).toBe(tab);
});

test.each([
  ['PREMATCH', offer('outrights'), 'OUTRIGHTS'],
  ['OUTRIGHTS', offer('events'), 'PREMATCH'],
  ['OUTRIGHTS', offer('events and outrights', 'cup'), 'OUTRIGHTS'],
  ['PREMATCH', offer('nothing', 'cup'), 'PREMATCH'],
] as const)('from %s, %j leads to %s', (tab, now, next) => {
  expect(nextTab(tab, offer('events and outrights'), now)).toBe(next);
});
