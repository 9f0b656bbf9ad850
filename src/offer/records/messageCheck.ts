import { z } from 'zod';
import { isRecord, parseOrReport } from '@/kit/data';

/**
 * A schema for the path of a message, turned into straight code. That happens at the first use, so
 * the start of the app does not pay for messages that may never come.
 */
export function compileLazily<S extends z.ZodType>(schema: S): () => S {
  let compiled: S | undefined;
  return () => (compiled ??= z.compile(schema));
}

/** By member of a message, a `listOf` for the list that stands there. */
type Lists = Readonly<Record<string, z.ZodType>>;

/**
 * Checks a value where it lies, without the copy that parsing makes: fields that the schema does
 * not list stay. What does not fit is reported under the source's name. Given the value's lists,
 * it first tries what is left without their odd members.
 */
export function createCheck<S extends z.ZodType>(schema: S, sourceName: string, lists?: Lists) {
  const compiled = compileLazily(schema);
  return (value: unknown): value is z.input<S> => {
    if (z.validate(compiled(), value)) return true;
    if (lists && isRecord(value)) {
      leaveOutOdd(value, lists);
      if (z.validate(compiled(), value)) return true;
    }
    parseOrReport(schema, value, sourceName);
    return false;
  };
}

/** A message is ours alone, and may be changed. */
function leaveOutOdd(message: Record<string, unknown>, lists: Lists) {
  for (const [member, list] of Object.entries(lists)) {
    const { data } = list.safeParse(message[member]);
    if (data) message[member] = data;
  }
}
