import { z } from 'zod';

/** A number, or a text that holds one; null counts as 0. */
export const Numeric = z
  .union([z.number(), z.string(), z.null()])
  .transform(Number)
  .pipe(z.number());

export const NumericOrZero = Numeric.default(0);

/** Reads a record that is null or absent as one whose members are all absent. */
export const orEmpty = <Schema extends z.ZodType>(schema: Schema) =>
  z.preprocess((value) => value ?? {}, schema).prefault({});
