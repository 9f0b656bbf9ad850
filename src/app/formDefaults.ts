import { z } from 'zod';

/** Values by dotted field path, such as "address.street". */
export type FlatValues = Record<string, unknown>;

/** The values with which a form starts. To resume one, lay `formDefaults` of the saved over them. */
export function schemaDefaults(schema: z.ZodObject): FlatValues {
  const flatten = (field: unknown, path: string[]): [string, unknown][] =>
    field instanceof z.ZodObject
      ? Object.entries(field.shape).flatMap(([name, inner]) => flatten(inner, [...path, name]))
      : [[path.join('.'), startValue(field)]];
  return Object.fromEntries(flatten(schema, []));
}

/** Flattens saved values. False, 0 and "" count as not filled in. */
export function formDefaults(values: object | null | undefined): FlatValues {
  const flatten = (value: unknown, path: string[]): [string, unknown][] =>
    typeof value === 'object' && value !== null
      ? Object.entries(value).flatMap(([name, inner]) => flatten(inner, [...path, name]))
      : [[path.join('.'), value || undefined]];
  return Object.fromEntries(flatten(values ?? {}, []));
}

function startValue(field: unknown): unknown {
  if (field instanceof z.ZodDefault || field instanceof z.ZodPrefault)
    return field.def.defaultValue;
  if (field instanceof z.ZodString || field instanceof z.ZodStringFormat) return '';
  if (field instanceof z.ZodBoolean) return false;
  if (field instanceof z.ZodArray) return [];
  if (field instanceof z.ZodOptional && field.unwrap() instanceof z.ZodBoolean) return false;
  if (field instanceof z.ZodSet) return new Set();
  if (field instanceof z.ZodMap) return new Map();
  return undefined;
}
