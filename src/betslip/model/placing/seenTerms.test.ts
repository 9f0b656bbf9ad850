import { nextTerms, readTerms, type Terms } from './seenTerms';

const READ: Terms = {
  bet: 'A, B and C',
  rate: 2.6,
  acceptsFalls: false,
  goneCount: 0,
  wallet: 'REAL_MONEY',
};
const LOST = { status: 'unknown' } as const;

test.each<[string, number, ...Partial<Terms>[]]>([
  ['a fall by more than a tenth', 1, { rate: 2.3 }],
  ['such a fall behind a lock', 1, { rate: 0 }, { rate: 0 }, { rate: 1.3 }],
  ['another such fall before the first was read', 2, { rate: 2 }, { rate: 1.7 }],
  ['what wavers down there', 1, { rate: 1.3 }, { rate: 1.4 }, { rate: 1.3 }, { rate: 0 }],
  ['a fall that is made good', 0, { rate: 1.3 }, { rate: 2.4 }],
  ['a slow decline', 0, { rate: 2.4 }, { rate: 2.2 }, { rate: 2 }, { rate: 1.85 }],
  ['any fall for whoever accepts them', 0, { acceptsFalls: true }, { rate: 1.3 }],
  ['a fall for whoever accepts it now', 0, { rate: 1.3 }, { acceptsFalls: true }],
  ["another bet of the customer's own", 0, { bet: 'A and B', rate: 0 }, { rate: 1.3 }],
  ['a selection that the server has taken out', 1, { bet: 'A and B', goneCount: 1, rate: 0 }],
  ['another wallet', 1, { wallet: 'BONUS', bet: 'the same by bonus' }],
  ['a refusal or a lost answer', 1, { failure: LOST }],
])('%s must be read %i times', (_, times, ...changes) => {
  let seen = readTerms(READ);
  const news = new Set<Terms>();
  for (const change of changes) {
    seen = nextTerms(seen, { ...seen.now, ...change });
    if (seen.news) news.add(seen.news);
    else news.clear();
  }
  expect(news.size).toBe(times);
});
