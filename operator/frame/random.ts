export type Random = {
  /** From 0 up to, but without, 1. */
  next(): number;
  between(low: number, high: number): number;
  chance(probability: number): boolean;
  pick<T>(items: readonly T[]): T;
  /** A generator that will give the same numbers from here on. */
  copy(): Random;
};

/** Every name has its own stream, so drawing from one leaves all others as they were. */
export function createRandom(seed: number, name: string): Random {
  return fromState(hashOf(`${seed}/${name}`));
}

export function hashOf(text: string) {
  let hash = 2166136261;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), 16777619);
  return hash >>> 0;
}

/** The item at an index that wraps around. */
export function cycle<T>(items: readonly T[], index: number): T {
  const item = items[index % items.length];
  if (item === undefined) throw new Error('Nothing to choose from');
  return item;
}

function fromState(start: number): Random {
  let state = start;
  function next() {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  return {
    next,
    between: (low, high) => low + next() * (high - low),
    chance: (probability) => next() < probability,
    pick: (items) => cycle(items, Math.floor(next() * items.length)),
    copy: () => fromState(state),
  };
}
