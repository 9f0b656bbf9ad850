import { z } from 'zod';
import { TextRecord } from '@/vocabulary';

/** Language code to text. */
export const Texts = TextRecord;

export const NameObject = z.object({ name: z.string(), localizedName: Texts.nullish() });
export type NameObject = z.infer<typeof NameObject>;

/** The name in the language, else the plain one, else "". */
export function getLocalizedName(name: NameObject | null | undefined, language: string): string {
  return name?.localizedName?.[language] || name?.name || '';
}
