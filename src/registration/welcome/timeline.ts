/** The moments of the welcome, in milliseconds from its start. */
export const WELCOME_MS = 10_375;
const FIREWORKS_AT = 7375;

/** A change from 0 to 1: when it begins, and how long it takes. */
type Change = readonly [startMs: number, durationMs: number];

export const CHANGES = {
  logo: [750, 500],
  hello: [1750, 500],
  reel: [2750, 900],
  reelGone: [6875, 500],
  bonus: [7175, 200],
  background: [8875, 1500],
  buttons: [8875, 1500],
  fireworksGone: [9375, 1000],
} satisfies Record<string, Change>;

const WORD_STEPS: Change[] = [
  [4100, 175],
  [5175, 175],
  [6250, 175],
];

/** How far a change has come, slow at both ends. */
export function progressOf([startMs, durationMs]: Change, nowMs: number): number {
  'worklet';
  const share = Math.min(1, Math.max(0, (nowMs - startMs) / durationMs));
  return share < 0.5 ? 2 * share ** 2 : 1 - 2 * (1 - share) ** 2;
}

/** The place of the current word in the reel, from 0 to 3; between two words on the way. */
export function wordAt(nowMs: number): number {
  'worklet';
  return WORD_STEPS.reduce((word, step) => word + progressOf(step, nowMs), 0);
}

export type Phase = 'greeting' | 'fireworks' | 'choice';

export function phaseAt(nowMs: number): Phase {
  'worklet';
  if (nowMs >= WELCOME_MS) return 'choice';
  return nowMs >= FIREWORKS_AT ? 'fireworks' : 'greeting';
}
