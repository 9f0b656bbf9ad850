import { z } from 'zod';
import { isRecord, parseOrReport } from '@/kit/data';

/**
 * A schema for messages, compiled where the engine gains by it. This happens at the first use, so
 * the start of the app does not pay for messages that may never come.
 */
export function compileLazily<S extends z.ZodType>(schema: S): () => S {
  let compiled: S | undefined;
  return () => (compiled ??= z.config().jitless ? schema : z.compile(schema));
}

/** By member of a message, how to read it without its odd records: mostly a `listOf`. */
export type LooseMembers = Readonly<Record<string, z.ZodType>>;

/**
 * Checks a value in place, without the copy that parsing makes: fields that the schema does not
 * list stay. What does not fit is reported under the source's name. Given the loose members, it
 * first tries what is left without their odd records.
 */
export function createCheck<S extends z.ZodType>(
  schema: S,
  sourceName: string,
  loose?: LooseMembers,
) {
  const compiled = compileLazily(schema);
  return (value: unknown): value is z.input<S> => {
    if (z.validate(compiled(), value)) return true;
    if (loose && isRecord(value)) {
      leaveOutOdd(value, loose);
      if (z.validate(compiled(), value)) return true;
    }
    parseOrReport(schema, value, sourceName);
    return false;
  };
}

/** A message is ours alone, and may be changed. */
function leaveOutOdd(message: Record<string, unknown>, loose: LooseMembers) {
  for (const [member, schema] of Object.entries(loose)) {
    const { data } = schema.safeParse(message[member]);
    if (data) message[member] = data;
  }
}
