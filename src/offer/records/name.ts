import { z } from 'zod';
import { isRecord } from '@/kit/data';

/**
 * Language code to text, or to null where nobody has translated it. Every name of a message holds
 * one, and `z.record` would copy each to check it.
 */
export const Texts = z.custom<Record<string, string | null>>((value) => {
  if (!isRecord(value)) return false;
  for (const key in value) if (typeof value[key] !== 'string' && value[key] !== null) return false;
  return true;
}, 'Expected texts by language');

export const NameObject = z.object({ name: z.string(), localizedName: Texts.nullish() });
export type NameObject = z.infer<typeof NameObject>;

/** The name in the language, else the plain one, else "". */
export function getLocalizedName(name: NameObject | null | undefined, language: string): string {
  return name?.localizedName?.[language] || name?.name || '';
}
