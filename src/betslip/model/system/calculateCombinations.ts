import type { Combinations } from '../slip/state';

/** Every system that the slip allows. Bankers are in each bet, so they are not chosen from. */
export function calculateCombinations(eventCount: number, bankerCount: number): Combinations {
  if (eventCount === 0) return {};
  const free = eventCount - bankerCount;
  if (free === 0) return { [`${eventCount}/${eventCount}`]: 1 };

  const table: Combinations = {};
  // From one binomial to the next: factorials lose their last digits from 23 selections on.
  for (let size = 1, bets = 1; size <= free; size++) {
    bets = Math.round((bets * (free - size + 1)) / size);
    table[`${size}/${free}`] = bets;
  }
  return table;
}
