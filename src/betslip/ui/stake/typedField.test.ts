/*
 * Checks when typed text reaches the slip and what makes it get dropped. One field, bound to the
 * real store, serves all the tests: each begins with a cleared slip and a new watch, and ends by
 * leaving the field. Fake timers play the typing pause.
 */
import { useBetSlipStore } from '@/betslip/model';
import { isSameStake } from '@/vocabulary';
import { createTypedField } from './typedField';

/**
 * The function itself and not its result, so each slip() reads the state of that moment.
 */
const slip = useBetSlipStore.getState;
const field = createTypedField({
  stored: (state) => state.betSlipStake,
  isSame: isSameStake,
  write: slip().changeStake,
});
let leave: () => void;

/** What a press would hand over now, and what the slip holds once the pause is over. */
function outcome() {
  // Read before the clock moves: once the pause is over the text is written, and the watch then
  // clears it.
  const typed = field.read();
  jest.advanceTimersByTime(300);
  return { typed, stake: slip().betSlipStake };
}

beforeEach(() => {
  jest.useFakeTimers();
  slip().clearBetSlip();
  leave = field.watch();
});
afterEach(() => {
  // In the case where the field leaves the screen this is the second call, so the cleanup has to
  // bear being run twice.
  leave();
  jest.useRealTimers();
});

test('the last text of a burst is known at once, and written after the pause', () => {
  field.type('2');
  field.type('25');
  expect(slip().betSlipStake).toBe('10.00');
  expect(outcome()).toEqual({ typed: '25', stake: '25' });
  expect(field.read()).toBeUndefined();
});

test.each([
  ['typing on to the stored stake', () => field.type('10'), '10.00'],
  ['a chip', () => field.set('20.00'), '20.00'],
  ["a chip of the slip's own stake", () => field.set('10.00'), '10.00'],
  ['a new stake in the slip', () => slip().changeStake('20.00'), '20.00'],
  ['the field leaving the screen', () => leave(), '10.00'],
])('%s drops what was typed', (_, interrupt, stake) => {
  field.type('1');
  interrupt();
  expect(outcome()).toEqual({ typed: undefined, stake });
});

test('an emptied field stays empty for the button, however long it waits', () => {
  field.type('5');
  // This replaces the waiting write of "5", which is why the slip still holds 10.00 at the end.
  field.type('');
  jest.advanceTimersByTime(5000);
  expect(outcome()).toEqual({ typed: '', stake: '10.00' });
});
