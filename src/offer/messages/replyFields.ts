import { z } from 'zod';

// Coercion alone would read null as 0 or as 1970, and an empty text as odds of 0.
export const dateTime = z.union([z.string(), z.number()]).pipe(z.coerce.date());
export const numeric = z.union([z.number(), z.string().trim().min(1)]).pipe(z.coerce.number());

export function reply<Type extends string, Fields extends z.ZodRawShape>(
  type: Type,
  fields: Fields,
) {
  return z.object({ type: z.literal(type), subscriptionId: z.string(), ...fields });
}
