import { dropLeadingZeros, keepDigits, takeWholeNumber } from '@/kit/decimal';
import type { NumberEdit, NumberEditRules } from '@/ui/amount-input';

export type CountLimits = { min: number; max: number; defaultValue?: string };

/** A typed count is not held within the limits: the caller judges it and says why it is wrong. */
export function countRules(limits: CountLimits): NumberEditRules {
  return {
    start: (value) => value,
    // The field shows "3." for a typed "3,", and the caller hands back "3": the field keeps its text.
    follow: (edit, text) => (keepDigits(edit.text) === text ? edit : { ...edit, text }),
    read: takeWholeNumber,
    settle: (edit) => currentCount(edit, limits),
  };
}

/** The count that the field stands for, also while it is empty. */
export function currentCount(edit: NumberEdit, { min, defaultValue = '' }: CountLimits): string {
  return [edit.text, edit.previous, defaultValue].map(readCount).find(Boolean) ?? String(min);
}

export function stepCount(edit: NumberEdit, by: number, limits: CountLimits): NumberEdit {
  const count = Number(currentCount(edit, limits)) + by;
  return { ...edit, text: String(Math.min(limits.max, Math.max(limits.min, count))) };
}

// Kept as text: as a number, 22 digits would be written "1e+21".
function readCount(text: string): string {
  return dropLeadingZeros(keepDigits(text));
}
