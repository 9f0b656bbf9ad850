import { showToast } from '@/kit/toasts';

const toasts = new Map<string, string>();

/**
 * Says what went wrong with a request. It stays until the customer closes it or asks again, or until
 * the request's end has become known.
 */
export function tellMoneyTrouble(key: string, type: 'error' | 'warning', text: string) {
  toasts.set(key, showToast[type](text, { duration: 'until-closed' }));
}

export function takeBackMoneyTrouble(key: string) {
  showToast.hide(toasts.get(key) ?? '');
  toasts.delete(key);
}

/** The next customer must not read them. */
export const takeBackAllMoneyTrouble = () => [...toasts.keys()].forEach(takeBackMoneyTrouble);
