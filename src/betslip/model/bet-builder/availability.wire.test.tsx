/*
 * Exercises the bet-builder store together with its selectors against a test operator that answers
 * the gateway's requests. Each test fills the store by fetching or by setting state, then reads it
 * back through the selectors. The store is one shared instance, so its entries are emptied before
 * each test.
 */
import { withOperator } from '@/testing/operator';
import { match } from '../testing/play';
import {
  betBuilderMarketsSelector,
  isBetBuilderActiveSelector,
  isBetBuilderSelectionLockedSelector,
} from './selectors';
import { useBetBuilderStore } from './store';

const operator = withOperator();
const store = useBetBuilderStore.getState;
const EVENT = match(1001);

beforeEach(() => useBetBuilderStore.setState({ ids: {} }));

test('the markets of an event are fetched beside what is known of it', async () => {
  store().setIsActive(EVENT, true);
  await store().fetchBetBuilder(EVENT);
  // The filter keeps the check to market type 1, whatever else the operator offers for this match.
  expect(betBuilderMarketsSelector(EVENT)(store()).filter(({ id }) => id === 1)).toEqual([
    { id: 1, outcomes: ['1', '2', '3'], specifiers: null },
  ]);
  expect(isBetBuilderActiveSelector(EVENT)(store())).toBe(true);
});

// The failures are a server error, markets that are no list, and a reply that names no event.
test.each([
  { status: 500 },
  { body: { eventId: EVENT, markets: 'none' } },
  { body: { markets: [] } },
])('%j leaves the last good list, and says so', async (failure) => {
  await store().fetchBetBuilder(EVENT);
  const before = store().ids;
  await operator.control.fail({ path: '/online-api/v1/betbuilder', ...failure });
  await expect(store().fetchBetBuilder(EVENT)).rejects.toThrow();
  // Comparing identity, not content, shows that the failed request wrote nothing to the state.
  expect(store().ids).toBe(before);
});

test('an id such as "__proto__" is a key like any other', () => {
  store().setIsActive('__proto__', true);
  expect(Object.keys(store().ids)).toEqual(['__proto__']);
  // Every plain object inherits 'constructor', so a lookup that did not insist on own keys would
  // find a function here.
  expect(betBuilderMarketsSelector('constructor')(store())).toEqual([]);
});

test('another match loses its markets, and still shows its bet builder', async () => {
  const other = match(1002);
  store().setIsActive(other, true);
  await store().fetchBetBuilder(other);
  // Neither argument names the other match, so of its entry only the active flag is kept.
  store().clear([], EVENT);
  expect(store().ids).toEqual({ [other]: { isActive: true } });
});

// The known line is total=2 with selection 12. Another selection, another line or another market
// type is locked.
test.each([
  ['18#total=2', '18', '12', false],
  ['18#total=2', '18', '13', true],
  ['18#total=2.5', '18', '12', true],
  ['19#total=2', '19', '12', true],
  ['1', '1', '1', false],
])('market %s (type %s), selection %s is locked: %s', (market, type, selection, isLocked) => {
  const ask = () =>
    isBetBuilderSelectionLockedSelector(store(), EVENT, `${EVENT}#${market}`, type, selection);
  const markets = [
    { id: 18, outcomes: ['12'], specifiers: 'total=2' },
    { id: 1, outcomes: ['1'], specifiers: null },
  ];
  store().setCalculatedMarkets([{ eventId: EVENT, markets }]);
  expect(ask()).toBe(isLocked);
  // An empty list means that nothing is known, so the lock opens again.
  store().setCalculatedMarkets([]);
  expect(ask()).toBe(false);
  // The fetched markets must lock by the same rule as the calculated ones.
  useBetBuilderStore.setState({ ids: { [EVENT]: { markets } } });
  expect(ask()).toBe(isLocked);
});
