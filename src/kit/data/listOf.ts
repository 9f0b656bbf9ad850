import { z } from 'zod';
import { createFaultReport } from './reportFault';

interface Options {
  /** Fails when no member fits, so that a screen shows an error instead of an empty list. */
  mustKeepSome?: boolean;
}

/**
 * A list from outside in which an odd member costs only itself: it is reported and left out. For
 * members that make sense one by one, not for the legs of a bet or the steps of a form.
 */
export function listOf<S extends z.ZodType>(schema: S, options?: Options) {
  return pageOf(schema, options).transform((members) =>
    members.filter((member) => member !== null),
  );
}

/**
 * One page of a longer list. An odd member becomes null instead of being left out: callers count
 * the members to find out whether another page follows.
 */
export function pageOf<S extends z.ZodType>(schema: S, options?: Options) {
  return z.array(z.unknown()).transform(readerOf(schema, options));
}

/** The same as `listOf` for members that stand under their ids. */
export function recordOf<S extends z.ZodType>(schema: S, options?: Options) {
  const read = readerOf(schema, options);
  return z.record(z.string(), z.unknown()).transform((record, context) => {
    const members = read(Object.values(record), context);
    const entries = Object.keys(record).map((id, index) => [id, members[index]]);
    return Object.fromEntries(entries.filter(([, member]) => member !== null)) as Record<
      string,
      z.output<S>
    >;
  });
}

function readerOf<S extends z.ZodType>(schema: S, { mustKeepSome = false }: Options = {}) {
  const report = createFaultReport('listOf');

  return (members: unknown[], context: z.RefinementCtx): (z.output<S> | null)[] => {
    const results = members.map((member) => schema.safeParse(member));
    const errors = results.flatMap(({ error }) => error ?? []);
    if (mustKeepSome && errors[0] && errors.length === members.length) {
      context.addIssue(`No member fits: ${errors[0].message}`);
      return z.NEVER;
    }
    errors.forEach(report);
    return results.map(({ data }) => data ?? null);
  };
}
