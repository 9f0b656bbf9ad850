/*
 * Compares class strings literally, order included, for plain joins and for slots with variants
 * laid over them.
 */
import { cn } from './cn';
import { createSlotVariants } from './createSlotVariants';

test.each([
  [['text-md', false, undefined, 'text-white'], 'text-md text-white'],
  [['text-lg text-foreground', 'text-md text-base-100'], 'text-md text-base-100'],
  [['font-sans leading-5', 'text-md font-bold'], 'font-sans leading-5 text-md font-bold'],
] as const)('%j is joined to "%s"', (parts, joined) => {
  expect(cn(...parts)).toBe(joined);
});

test('variants are laid over their slots', () => {
  const classesOf = createSlotVariants({
    slots: { box: 'bg-card p-2', title: 'text-md' },
    variants: {
      type: { info: { box: 'bg-info' }, error: { box: 'bg-destructive' } },
      isBig: { true: { title: 'text-xl' } },
    },
    defaultVariants: { type: 'info' },
  });

  // `type` falls back to info, whose `bg-info` displaces `bg-card`. `isBig` counts as "false",
  // which has no entry here, so the title keeps its class.
  expect(classesOf()).toEqual({ box: 'p-2 bg-info', title: 'text-md' });
  expect(classesOf({ type: 'error', isBig: true })).toEqual({
    box: 'p-2 bg-destructive',
    title: 'text-xl',
  });
});
