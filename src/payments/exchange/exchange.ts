import { type AxiosResponse, isAxiosError } from 'axios';
import { HttpError, type SessionClient } from '@/app/account';
import { CURRENCY } from '@/app/format';
import { isRecord } from '@/kit/data';
import { PaymentProcess } from './schemas';

interface PaymentOrder {
  providerId: number | undefined;
  amount: number;
  /** What this kind of payment adds to the request that starts it. Empty values are left out. */
  extras: Record<string, unknown>;
}

/** The platform's "no" to a payment that has not begun. */
export type Refusal = Record<string, unknown>;

export type Outcome<Success = object> =
  | ({ type: 'done' } & Success)
  /** There is nothing to tell: the customer has gone on in another way. */
  | { type: 'quiet' }
  /** A "no" without a reason. */
  | { type: 'refused' }
  /** `isUncertain`: the answer got lost or cannot be read, and the money may have moved. */
  | { type: 'failed'; error: unknown; isUncertain: boolean };

interface ExchangeTools {
  client: SessionClient;
  /** Lets the customer settle what a refusal is about. True when nothing more is to be said. */
  ask?: (refusal: Refusal) => Promise<boolean>;
  /** The platform will take the payment: now it is started. */
  onAccepted?: () => void;
}

/** Every payment takes two steps: may it start, and start it. Neither is ever repeated here. */
export async function exchange(
  { providerId, amount, extras }: PaymentOrder,
  { client, ask, onAccepted }: ExchangeTools,
): Promise<Outcome<{ payment: PaymentProcess }>> {
  let isStarted = false;
  try {
    if (!providerId) throw new HttpError('No provider selected');
    const transaction = {
      providerId,
      transactionAmount: amount,
      transactionCurrency: CURRENCY.PLN,
    };

    const permission = await client.post('payment/payment/initialize', transaction);
    if (!isSuccess(permission.data)) {
      const isSettled = isRecord(permission.data) && (await ask?.(permission.data));
      if (isSettled) return { type: 'quiet' };
      throw refusalError(permission);
    }
    onAccepted?.();

    const body = withoutEmpty({ ...extras, ...transaction });
    isStarted = true;
    const { data } = await client.post('payment/payment/process', body);
    if (!isSuccess(data)) return { type: 'refused' };
    return { type: 'done', payment: PaymentProcess.parse(data) };
  } catch (error) {
    return { type: 'failed', error, isUncertain: isStarted && !isRefusal(error) };
  }
}

/** The platform itself has said no, and not a server or a line on the way to it. */
const isRefusal = (error: unknown) => isAxiosError(error) && /^\d+$/.test(error.code ?? '');

const isSuccess = (answer: unknown) => isRecord(answer) && answer.success === true;

const withoutEmpty = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => Boolean(value)));

/** Like any other refusal of the platform, with the answer as its details. */
function refusalError(answer: AxiosResponse<unknown>) {
  const { responseCode, responseText }: Refusal = isRecord(answer.data) ? answer.data : {};
  const code = typeof responseCode === 'number' ? String(responseCode) : undefined;
  const text = typeof responseText === 'string' ? responseText : '';
  return new HttpError(`[Payment-init] ${text}`, code, answer.config, answer.request, answer);
}
