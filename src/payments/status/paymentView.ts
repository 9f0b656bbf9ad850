import { forgetMoneyRequest, getMoneyRequest, isNews, type MoneyRequest } from '@/app/money';
import type { StatusLook } from './PaymentStatusView';

/** How the customer follows one kind of payment. */
export interface PaymentView {
  /** Under which `app/money` keeps it. */
  key: string;
  modalKey: string;
  /** A translation key. */
  title: string;
  /** Nothing while there is nothing to tell. */
  getLook: (request: MoneyRequest) => StatusLook | undefined;
  /** The customer has seen that it went through. */
  onSuccessSeen?: () => void;
}

/** The customer has seen how it stands. While it runs it goes on, and its end is told again. */
export function dismissPayment({ key, getLook, onSuccessSeen }: PaymentView) {
  const look = getLook(getMoneyRequest(key));
  forgetMoneyRequest(key);
  if (look?.type === 'success') onSuccessSeen?.();
}

/** For what has taken it away unasked. A doubt stays, and so does what nobody can have read yet. */
export function forgetReadEnd({ key }: PaymentView) {
  const request = getMoneyRequest(key);
  const isClear = request.status === 'done' || request.status === 'refused';
  if (isClear && !isNews(request)) forgetMoneyRequest(key);
}
