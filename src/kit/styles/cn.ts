// The ready-made merger. One with settings of its own compiles all of Tailwind's tables at each
// launch, which took a quarter of the time that all modules need to load.
import { twJoin, twMerge } from 'tailwind-variants/merge';

const LINE_HEIGHTS = /\S*\bleading-\S+/g;

/** Joins class names. Of two that conflict the later wins, so the caller's `className` goes last. */
export function cn(...parts: (string | false | null | undefined)[]): string {
  const names = twJoin(...parts);
  // `twMerge` drops a line height when a text size follows it. Our text sizes bring none, so the
  // line heights are added again at the end.
  return twMerge(names, names.includes('leading-') && names.match(LINE_HEIGHTS));
}
