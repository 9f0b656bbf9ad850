import { zodResolver } from '@hookform/resolvers/zod';
import type { FieldValues, Resolver } from 'react-hook-form';
import { z } from 'zod';

/**
 * Checks only what the form asks about: one member while the customer types in it, all of them on a
 * submit. Some rules ask the server, and typing an e-mail must not ask about the login name again.
 */
export function scopedSchemaResolver(schema: z.ZodObject): Resolver<FieldValues> {
  const { shape } = schema;

  return (values, context, options) => {
    const asked = new Set(options.names?.map((name) => name.split('.')[0]));
    const names = Object.keys(shape).filter((name) => asked.has(name));
    if (names.length === 0 || names.length === Object.keys(shape).length)
      return zodResolver(schema)(values, context, options);

    const pick = <T>(record: Readonly<Record<string, T>>) =>
      Object.fromEntries(names.map((name) => [name, record[name]]));
    return zodResolver(z.object(pick(shape)))(pick(values), context, options);
  };
}
