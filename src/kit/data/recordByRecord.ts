import { z } from 'zod';
import { listOf, recordOf } from './listOf';

interface Options {
  /**
   * Also leaves odd members out of the lists inside records. Without it, one of them costs its
   * whole record.
   */
  isDeep?: boolean;
  /** As for `listOf`. False where a list is only a part of what the answer says. */
  mustKeepSome?: boolean;
}

/**
 * What a strict schema accepts, and what it refuses only for odd members of its lists: those are
 * left out, as by `listOf`.
 */
export function recordByRecord<S extends z.ZodType>(
  schema: S,
  { isDeep = false, mustKeepSome = true }: Options = {},
) {
  return z.union([schema, z.lazy(() => loosened(schema) as S)]);

  function loosened(part: z.core.$ZodType): z.core.$ZodType {
    if (part instanceof z.ZodArray) {
      const member = isDeep ? loosened(part.element) : part.element;
      return listOf(member as z.ZodType, { mustKeepSome });
    }
    if (part instanceof z.ZodRecord)
      return recordOf(loosened(part.valueType) as z.ZodType, { mustKeepSome });
    if (part instanceof z.ZodObject) {
      const fields = Object.entries<z.core.$ZodType>(part.shape);
      const shape = Object.fromEntries(fields.map(([key, field]) => [key, loosened(field)]));
      return z.clone(part, { ...part.def, shape });
    }
    if (part instanceof z.ZodUnion)
      return z.clone(part, { ...part.def, options: part.options.map(loosened) });
    if (part instanceof z.ZodPipe) return z.clone(part, { ...part.def, in: loosened(part.def.in) });
    if (
      part instanceof z.ZodOptional ||
      part instanceof z.ZodNullable ||
      part instanceof z.ZodDefault
    )
      return z.clone(part, { ...part.def, innerType: loosened(part.def.innerType) });
    return part;
  }
}
