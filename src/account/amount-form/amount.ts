import { z } from 'zod';

/** What every payment form starts from. */
export const PaymentSchema = z.strictObject({ amount: z.string().default('') });

export type PaymentValues = z.output<typeof PaymentSchema>;

/** The typed amount as a number. Without a digit, as in "" or ".", there is none yet. */
export function readAmount(text: string): number | undefined {
  return /\d/.test(text) ? Number(text) : undefined;
}
