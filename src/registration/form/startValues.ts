import { type FieldValues, set } from 'react-hook-form';
import type { z } from 'zod';
import { schemaDefaults } from '@/app/formDefaults';

/** What a step's form starts with: what was saved, else what its schema says. */
export function startValues(schema: z.ZodObject, saved?: object): FieldValues {
  const values: FieldValues = {};
  for (const [path, value] of Object.entries(schemaDefaults(schema))) set(values, path, value);
  return { ...values, ...saved };
}
