import { z } from 'zod';
import { parseOrReport } from '@/kit/data';

/**
 * A schema for the path of a message, turned into straight code. That happens at the first use, so
 * the start of the app does not pay for messages that may never come.
 */
export function compileLazily<S extends z.ZodType>(schema: S): () => S {
  let compiled: S | undefined;
  return () => (compiled ??= z.compile(schema));
}

/**
 * Checks a value where it lies, without the copy that parsing makes: fields that the schema does
 * not list stay. What does not fit is reported under the source's name.
 */
export function createCheck<S extends z.ZodType>(schema: S, sourceName: string) {
  const compiled = compileLazily(schema);
  return (value: unknown): value is z.input<S> => {
    if (z.validate(compiled(), value)) return true;
    parseOrReport(schema, value, sourceName);
    return false;
  };
}
