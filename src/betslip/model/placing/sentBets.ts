import { createStore } from '@/kit/state';

/** There is one slip, however many views of it, and so one request. */
export const BET_REQUEST = 'bet';

/** Counts the bets that have been sent and answered, or lost: a list of placed bets asks again. */
export const useSentBetsStore = createStore(() => ({ count: 0 }));

export const noteSentBet = () => useSentBetsStore.setState(({ count }) => ({ count: count + 1 }));
