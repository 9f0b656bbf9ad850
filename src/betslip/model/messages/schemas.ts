import { z } from 'zod';
import { optionalFields } from '@/kit/data';

const isPrintable = (entry: [string, unknown]): entry is [string, string | number] =>
  typeof entry[1] === 'string' || typeof entry[1] === 'number';

/** Any message of the slip: an error, a warning or a notice. `errorData` fills its text. */
export const BetSlipError = z.object({
  errorCode: z.string(),
  ...optionalFields({
    errorData: z
      .record(z.string(), z.unknown())
      .transform((data) => Object.fromEntries(Object.entries(data).filter(isPrintable))),
  }),
});
export type BetSlipError = z.infer<typeof BetSlipError>;

/** Null is "none", but the member must be there: a body without it is not an answer. */
export const BetSlipErrors = z
  .array(BetSlipError)
  .nullable()
  .transform((errors) => errors ?? []);
