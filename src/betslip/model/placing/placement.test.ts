import type * as Auth from '@/app/auth';
import { translate } from '@/app/i18n';
import type * as Toasts from '@/kit/toasts';
import { storage } from '@/platform/storage';
import { betSlipRefIdsSelector } from '../selections/selectors';
import type * as Store from '../slip/store';
import { A, B, play, tap } from '../testing/play';
import type * as Placement from './placement';

const jan = { customerId: 101, login: 'jan' };
const [PLACED, UNKNOWN] = ['sb_betSlip:placed.title', 'sb_betSlip:away.unknown'].map((text) =>
  translate(text),
);

/** Starts the app for a visitor, with what a bet on A and the slip have left in the storage. */
function launch(isPlaced: boolean, picks: string[]) {
  const save = (name: string, state: object, version = 0) =>
    storage.setItem(name, JSON.stringify({ state, version }));
  save('money-requests', { requests: { '101 bet': { memo: { refIds: [A], isPlaced } } } });
  save('bet-slip', { betSlipSelections: play(tap(...picks)).betSlipSelections }, 6);

  jest.resetModules();
  const { resumeBet } = jest.requireActual<typeof Placement>('./placement');
  const { useBetSlipStore } = jest.requireActual<typeof Store>('../slip/store');
  const { useAuthStore } = jest.requireActual<typeof Auth>('@/app/auth');
  const { useToastStore } = jest.requireActual<typeof Toasts>('@/kit/toasts');
  resumeBet();
  return {
    picks: () => betSlipRefIdsSelector(useBetSlipStore.getState()),
    /** What the customer is told once they are back. */
    signIn() {
      useToastStore.setState({ toasts: [] });
      useAuthStore.getState().signIn('token', jan);
      return useToastStore.getState().toasts.map(({ message }) => message);
    },
    signOut() {
      useAuthStore.getState().signOut();
      jest.runAllTimers();
    },
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});

test.each([
  ['placed, and gone from the slip', true, [B], [PLACED], [B]],
  ['placed after the sign-out, which has left it in the slip', true, [A, B], [PLACED], [B]],
  ['lost, and gone from the slip', false, [B], [UNKNOWN], [B]],
  ['lost, and still in the slip, which says so itself', false, [A, B], [], [A, B]],
])('after a restart, a bet that was %s', (_, isPlaced, picks, told, left) => {
  const app = launch(isPlaced, picks);
  expect(app.signIn()).toEqual(told);
  expect(app.picks()).toEqual(left);
});

test('what a restart has left is told again until it can have been read', () => {
  const app = launch(true, []);
  expect(app.signIn()).toEqual([PLACED]);
  app.signOut();
  expect(app.signIn()).toEqual([PLACED]);
  jest.advanceTimersByTime(1000);
  app.signOut();
  expect(app.signIn()).toEqual([]);
});
