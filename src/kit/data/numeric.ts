import { z } from 'zod';

/** A number, or a text that holds one. Coercion alone would read null and an empty text as 0. */
export const numeric = z.union([z.number(), z.string().trim().min(1)]).pipe(z.coerce.number());
