import type { MoneyRequest } from '@/app/money';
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
}
