import type { AxiosResponse } from 'axios';
import { HttpError, judgeFailure, type SessionClient } from '@/app/account';
import { CURRENCY } from '@/app/format';
import type { Outcome } from '@/app/money';
import { isRecord } from '@/kit/data';
import { PaymentProcess } from './schemas';

interface PaymentOrder {
  providerId: number | undefined;
  amount: number;
  /** What this kind of payment adds to the request that starts it. Empty values are left out. */
  extras: Record<string, unknown>;
}

interface ExchangeTools {
  client: Pick<SessionClient, 'post'>;
  /** The platform will take the payment. From now on money may move. */
  onAccepted?: () => void;
}

/** The platform does not start a payment that it would take, and gives no reason. */
export class UnexplainedRefusal extends Error {}

/**
 * Every payment takes two steps: may it start, and start it. Neither is ever repeated here. What is
 * thrown belongs to the second: `moveMoney` judges whether the payment may have begun.
 */
export async function exchange(
  { providerId, amount, extras }: PaymentOrder,
  { client, onAccepted }: ExchangeTools,
): Promise<Outcome<PaymentProcess>> {
  if (!providerId) return refuse(new HttpError('No provider selected'));
  const transaction = {
    providerId,
    transactionAmount: amount,
    transactionCurrency: CURRENCY.PLN,
  };

  try {
    const permission = await client.post('payment/payment/initialize', transaction);
    if (!isRecord(permission.data) || permission.data.success !== true)
      return refuse(explain(permission));
  } catch (error) {
    // Asking moves no money, however it fails.
    return { reason: 'other', ...judgeFailure(error), status: 'refused' };
  }
  onAccepted?.();

  const body = withoutEmpty({ ...extras, ...transaction });
  const answer = await client.post('payment/payment/process', body);
  if (!isRecord(answer.data) || answer.data.success !== false)
    return { status: 'done', answer: PaymentProcess.parse(answer.data) };
  return refuse(
    answer.data.responseCode
      ? explain(answer)
      : new UnexplainedRefusal('The payment has been refused'),
  );
}

const refuse = (error: Error) => ({ status: 'refused', reason: 'other', error }) as const;

const withoutEmpty = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => Boolean(value)));

/** Like any other refusal of the platform, with the answer as its details. */
function explain(answer: AxiosResponse<unknown>) {
  const { responseCode, responseText } = isRecord(answer.data) ? answer.data : {};
  // It comes as a number or as its text.
  const code = Number(responseCode) ? String(responseCode) : undefined;
  const text = typeof responseText === 'string' ? responseText : '';
  return new HttpError(`[Payment-init] ${text}`, code, answer.config, answer.request, answer);
}
