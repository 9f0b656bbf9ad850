import { showToast, type ToastOptions } from '@/kit/toasts';
import { isSignedOutSelector, useAuthStore } from '../auth';
import { isNews, moneyRequestSelector, useMoneyStore } from './store';

type MessageType = 'success' | 'error' | 'warning';
type MessageOptions = Pick<ToastOptions, 'title' | 'links'>;

/** Enough to read two lines and press their link. */
const REFUSAL_MS = 8000;

const DURATIONS: Record<MessageType, ToastOptions['duration']> = {
  success: undefined,
  error: REFUSAL_MS,
  // Whoever overlooks it may pay twice.
  warning: 'until-closed',
};

/** The toast of each request. Requests that say the same share one. */
const toasts = new Map<string, { id: string; type: MessageType }>();

/**
 * Says what has become of a request outside its own sheet. An 'error' is a clear no, and goes by
 * itself; a 'warning' says that nobody knows whether it was done, and stays until it is closed. Both
 * go with the customer, and with the next try.
 */
export function tellMoneyTrouble(
  key: string,
  type: 'error' | 'warning',
  text: string,
  options?: MessageOptions,
) {
  tell(key, type, text, options);
}

/** For a success that must not interrupt what the customer is doing by now. */
export function tellMoneySuccess(key: string, text: string, options?: MessageOptions) {
  tell(key, 'success', text, options);
}

function tell(key: string, type: MessageType, text: string, options?: MessageOptions) {
  // What closes at a sign-out may still tell of its request. The customer hears of it once back.
  if (isSignedOutSelector(useAuthStore.getState())) return;
  const id = showToast[type](text, { ...options, duration: DURATIONS[type] });
  if (toasts.get(key)?.id !== id) takeBackMoneyMessage(key);
  toasts.set(key, { id, type });
}

export function takeBackMoneyMessage(key: string) {
  const id = toasts.get(key)?.id;
  toasts.delete(key);
  const isShared = [...toasts.values()].some((other) => other.id === id);
  if (id && !isShared) showToast.hide(id);
}

/**
 * For a screen that is left: a clear no to one of its requests would lie over the next screen. One that
 * nobody can have read yet stays its time.
 */
export function takeBackRefusals(isOfScreen: (key: string) => boolean) {
  const isUnread = (key: string) => isNews(moneyRequestSelector(key)(useMoneyStore.getState()));
  for (const [key, { type }] of toasts)
    if (type === 'error' && isOfScreen(key) && !isUnread(key)) takeBackMoneyMessage(key);
}

export const takeBackAllMoneyMessages = () => [...toasts.keys()].forEach(takeBackMoneyMessage);
