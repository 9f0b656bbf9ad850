/*
 * Holds what the reply schemas share: a strict date reader and the envelope whose literal `type`
 * lets a discriminated union choose.
 */
import { z } from 'zod';

// Coercion alone would read null as 1970.
export const dateTime = z.union([z.string(), z.number()]).pipe(z.coerce.date());

export function reply<Type extends string, Fields extends z.ZodRawShape>(
  type: Type,
  fields: Fields,
) {
  return z.object({ type: z.literal(type), subscriptionId: z.string(), ...fields });
}
