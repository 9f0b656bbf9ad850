export interface DepositInput {
  currency: string;
  isFirstTransaction?: boolean | null;
  method: string;
  value?: number | null;
}

export interface DepositContext {
  value: number;
  currency: string;
  method: string;
  is_first_deposit?: 'yes' | 'no';
}

/** The deposit flow keeps this from the start of a payment until it has succeeded. */
export function buildDepositContext(input: DepositInput): DepositContext | undefined {
  const { value, currency, method, isFirstTransaction } = input;
  if (!value) return undefined;
  if (typeof isFirstTransaction !== 'boolean') return { value, currency, method };
  return { value, currency, method, is_first_deposit: isFirstTransaction ? 'yes' : 'no' };
}
