import { z } from 'zod';

/** The caller sent something that it must not send. The message says what. */
export class WrongForm extends Error {}

/** A whole number out of an address, where it is text. */
export const countText = z.string().regex(/^\d+$/).transform(Number);

export function demand(holds: unknown, reason: string): asserts holds {
  if (!holds) throw new WrongForm(reason);
}

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new WrongForm('not JSON');
  }
}

export function inForm<S extends z.ZodType>(schema: S, value: unknown): z.output<S> {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  throw new WrongForm(z.prettifyError(result.error));
}

/** Also demands the members in the schema's order, which is the order in which zod returns them. */
export function inExactForm<S extends z.ZodType>(schema: S, value: unknown): z.output<S> {
  const parsed = inForm(schema, value);
  const expected = JSON.stringify(parsed);
  demand(expected === JSON.stringify(value), `members out of order, expected ${expected}`);
  return parsed;
}
