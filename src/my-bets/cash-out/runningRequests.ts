import { customerIdSelector, useAuthStore } from '@/app/auth';
import { createStore } from '@/kit/state';

type RequestKind = 'cashout' | 'target';

// Kept outside the modals: one that is closed and opened again must not allow a second request.
const useRunningStore = createStore<{ keys: readonly string[] }>(() => ({ keys: [] }));

const keyOf = (kind: RequestKind, myBetId: string) => `${kind} ${myBetId}`;
const getCustomerId = () => customerIdSelector(useAuthStore.getState());

export const useIsRequestRunning = (kind: RequestKind, myBetId: string) =>
  useRunningStore(({ keys }) => keys.includes(keyOf(kind, myBetId)));

/**
 * Sends unless the bet has a request of this kind under way, and never twice: one without an answer
 * may still have arrived. `onAnswer` runs only for the customer who asked.
 */
export async function requestOnce<T>(
  kind: RequestKind,
  myBetId: string,
  send: () => Promise<T>,
  onAnswer: (answer: T) => void,
) {
  const key = keyOf(kind, myBetId);
  if (useRunningStore.getState().keys.includes(key)) return;
  useRunningStore.setState(({ keys }) => ({ keys: [...keys, key] }));
  const customerId = getCustomerId();

  // The gateway has reported a failure. The modal stays as it is, and the customer may press again.
  const [outcome] = await Promise.allSettled([send()]);
  useRunningStore.setState(({ keys }) => ({ keys: keys.filter((held) => held !== key) }));
  if (outcome.status === 'fulfilled' && getCustomerId() === customerId) onAnswer(outcome.value);
}
