import { z } from 'zod';
import { captureException } from '../reporting';

/** A feed repeats its records: one kind of fault is worth one report. */
const MAX_REPORTS = 20;

/**
 * A list from outside in which an odd member costs only itself: it is reported and left out. For
 * members that make sense one by one, not for the legs of a bet or the steps of a form.
 */
export function listOf<S extends z.ZodType>(schema: S) {
  const reported = new Set<string>();

  function report(error: z.ZodError) {
    const fault = error.issues.map(({ code, path }) => `${code} ${path.join('.')}`).join();
    if (reported.has(fault) || reported.size === MAX_REPORTS) return;
    reported.add(fault);
    captureException(error, { tags: { type: '[listOf]' } });
  }

  return z.array(z.unknown()).transform((members) =>
    members.flatMap((member): z.output<S>[] => {
      const result = schema.safeParse(member);
      if (!result.success) report(result.error);
      return result.success ? [result.data] : [];
    }),
  );
}
