import type { z } from 'zod';
import { captureException } from '../reporting';

/**
 * Checks what comes from outside: what does not fit the schema is reported under the source's name
 * and dropped.
 */
export function parseOrReport<S extends z.ZodType>(
  schema: S,
  value: unknown,
  sourceName: string,
): z.output<S> | undefined {
  const result = schema.safeParse(value);
  if (!result.success) captureException(result.error, { tags: { type: `[${sourceName}]` } });
  return result.data;
}
