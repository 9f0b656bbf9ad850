import { cn } from './cn';

test.each([
  [['text-md', false, undefined, 'text-white'], 'text-md text-white'],
  [['text-lg text-foreground', 'text-md text-base-100'], 'text-md text-base-100'],
  [['font-sans leading-5', 'text-md font-bold'], 'font-sans leading-5 text-md font-bold'],
] as const)('%j is joined to "%s"', (parts, joined) => {
  expect(cn(...parts)).toBe(joined);
});
