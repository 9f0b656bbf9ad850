import { isWebApp } from '@/kit/runMode';

/** One entry per position: a pattern that takes a typed character, or a fixed character. */
export type Mask = readonly (RegExp | string)[];

export type FieldFormat = {
  mask?: Mask;
  /** The mask applies only with this. */
  withMaskedValue?: boolean;
  onChangeWithFormat?: (text: string) => string;
  autoCapitalize?: string;
};

/** What a field stores for a text that was typed, pasted or given as its default. */
export function formatFieldText(text: string, format: FieldFormat): string {
  const masked = format.withMaskedValue && format.mask ? applyMask(text, format.mask) : text;
  if (format.onChangeWithFormat) return format.onChangeWithFormat(masked);
  // On the phone the keyboard capitalises.
  return isWebApp && format.autoCapitalize === 'words' ? capitalize(masked) : masked;
}

/** A month typed as "5" becomes "05"; nothing for any text that needs no padding. */
export function padSingleDigit(text: string): string | undefined {
  return /^\d$/.test(text) ? `0${text}` : undefined;
}

/**
 * Characters that fit no position are dropped. A fixed character is added only once something
 * follows it; otherwise the backspace key could never get past it.
 */
function applyMask(text: string, mask: Mask): string {
  let masked = '';
  for (const character of text) {
    const rest = mask.slice(masked.length);
    const slotIndex = rest.findIndex((position) => position instanceof RegExp);
    const slot = rest[slotIndex];
    if (rest[0] === character) masked += character;
    else if (slot instanceof RegExp && slot.test(character)) {
      masked += rest.slice(0, slotIndex).join('') + character;
    }
  }
  return masked;
}

function capitalize(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}
