import { z } from 'zod';

/** @public */
export function getSchemaEnumFromObjectValues<const V extends string>(object: Record<string, V>) {
  return z.enum(Object.values(object));
}

export function getSchemaEnumFromObjectKeys<K extends string>(object: Record<K, unknown>) {
  return z.enum(Object.keys(object) as K[]);
}
