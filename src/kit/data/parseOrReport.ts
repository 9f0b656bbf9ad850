import type { z } from 'zod';
import { captureException } from '../reporting';

/** The check at the door: what does not fit is reported under the source's name and dropped. */
export function parseOrReport<S extends z.ZodType>(
  schema: S,
  value: unknown,
  sourceName: string,
): z.output<S> | undefined {
  const result = schema.safeParse(value);
  if (!result.success) captureException(result.error, { tags: { type: `[${sourceName}]` } });
  return result.data;
}
