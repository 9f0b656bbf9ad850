import { createTwMerge } from 'tailwind-variants/config';

// Our text sizes bring no line height, so a later size must not drop an earlier `leading-*`.
const merge = createTwMerge({ override: { conflictingClassGroups: { 'font-size': [] } } });

/** Joins class names. Of two that conflict the later wins, so the caller's `className` goes last. */
export function cn(...parts: (string | false | null | undefined)[]): string {
  return merge(...parts);
}
