/*
 * Keeps the list of all transfers and moves money on the customer's main account as they start and
 * end. A deposit brings money only when it ends in SUCCESS, while a withdrawal is debited at its
 * start and paid back if it ends in another way. Each end goes through `end`, whichever of the
 * clock, `change` or a direct caller asks for it.
 */
import { createAccounts } from '../account/accounts';
import type { Customer } from '../account/customer';
import { addMessage } from '../account/messages';
import { createTransactions, type Transaction } from '../account/transactions';
import { SECOND } from '../frame/clock';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { amountText } from '../frame/numbers';
import type { Provider } from './providers';

export const END_STATUSES = ['SUCCESS', 'DECLINED', 'FAILED', 'ERROR'] as const;
export type EndStatus = (typeof END_STATUSES)[number];
/** A suspended transfer is looked at by somebody, who can still let it pass. */
export const OPEN_STATUSES = ['PENDING', 'IN_PROGRESS', 'SUSPENDED'] as const;
type OpenStatus = (typeof OPEN_STATUSES)[number];

const isOpen = (status: string): status is OpenStatus =>
  OPEN_STATUSES.some((open) => open === status);

export type Transfer = {
  id: number;
  customer: Customer;
  provider: Provider;
  amount: number;
  /** Its line in the customer's history. */
  entry: Transaction;
  status: OpenStatus | EndStatus;
  /** Where the provider's page leads when it is done. */
  callbackUrl?: string;
};

const PAYOUT_MS = 60 * SECOND;

/** Every deposit and withdrawal, and the money that each has moved. */
export function createTransfers(frame: Frame) {
  const accounts = frame.shared(createAccounts);
  const transactions = frame.shared(createTransactions);
  const transfers: Transfer[] = [];

  const move = (customer: Customer, amount: number) =>
    accounts.moveMoney(customer, 'MAIN_CUSTOMER_ACCOUNT_BALANCE', amount);

  function start(begun: Pick<Transfer, 'customer' | 'provider' | 'amount' | 'callbackUrl'>) {
    const { customer, provider, amount } = begun;
    const { code: transactionType, isDeposit } = provider;
    const status = isDeposit ? 'PENDING' : 'IN_PROGRESS';
    // Ids count up from 8001 by the length of the list, so they stay unique only as long as no
    // transfer is removed from it.
    const transfer: Transfer = {
      ...begun,
      id: 8001 + transfers.length,
      entry: transactions.book(customer.id, { transactionType, amount, statusCode: status }),
      status,
    };
    transfers.push(transfer);
    // The money leaves at once, so that it cannot be withdrawn again while this payout runs. If
    // the transfer has ended before the clock fires, that later SUCCESS has no effect.
    if (!isDeposit) {
      move(customer, -amount);
      frame.clock.after(PAYOUT_MS, () => end(transfer, 'SUCCESS'));
    }
    return transfer;
  }

  /** Only the first end counts: a deposit is paid in once, a refused withdrawal paid back once. */
  function end(transfer: Transfer, status: EndStatus) {
    if (!isOpen(transfer.status)) return;
    // Set before any money moves, as the check above relies on it to stop a second end.
    transfer.status = status;
    transfer.entry.statusCode = status;
    const { customer, provider, amount } = transfer;
    // Two cases go on to the credit: a deposit with SUCCESS, and a withdrawal without it. A
    // declined deposit never brought money, and a successful withdrawal was already debited.
    if (provider.isDeposit !== (status === 'SUCCESS')) return;
    move(customer, amount);
    if (provider.isDeposit)
      addMessage(frame, customer, {
        group: 'INFORMATION',
        subject: `Wpłata ${amountText(amount)} PLN`,
        body: '<p>Pieniądze są już na Twoim koncie. Miłej gry!</p>',
      });
  }

  return {
    start,
    // An ended transfer cannot be opened again: an open status is taken only while the present one
    // is open too.
    change(transfer: Transfer, status: Transfer['status']) {
      if (!isOpen(status)) end(transfer, status);
      else if (isOpen(transfer.status)) transfer.status = status;
    },
    end,
    of: (customer: Customer) => transfers.filter((one) => one.customer === customer),
    byId(id: number) {
      const transfer = transfers.find((one) => one.id === id);
      demand(transfer, `no transfer ${id}`);
      return transfer;
    },
  };
}
