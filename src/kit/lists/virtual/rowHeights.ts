import type { ItemLayout } from '../types';

/** Until a row has been measured. Rather too high, so that too few rows are mounted at first. */
const FIRST_GUESS = 120;

export type RowHeights = ReturnType<typeof createRowHeights>;

/**
 * Where the rows of a list lie, from their heights alone: a row that grows moves all below it,
 * mounted or not. Rows that were never measured count as `estimate`, or else as the average row.
 */
export function createRowHeights(estimate?: number) {
  const heights: number[] = [];
  /** The top of each known row and the end of the last, summed up as far as was asked. */
  const offsets = [0];

  function offsetOf(index: number) {
    for (let row = offsets.length - 1; row < index; row++) {
      offsets.push(offsets[row]! + heights[row]!);
    }
    return offsets[index]!;
  }

  function guess() {
    const average = heights.length > 0 ? offsetOf(heights.length) / heights.length : 0;
    return estimate ?? (Math.round(average) || FIRST_GUESS);
  }

  return {
    measured(index: number, height: number) {
      // Rows that were skipped keep today's estimate: it is the height of the spacer that stands in
      // for them.
      const skipped = guess();
      while (heights.length < index) heights.push(skipped);
      heights[index] = height;
      offsets.length = Math.min(offsets.length, index + 1);
    },

    getItemLayout(_data: unknown, index: number): ItemLayout {
      const known = Math.min(index, heights.length);
      const length = heights[index] ?? guess();
      return { index, length, offset: offsetOf(known) + (index - known) * length };
    },
  };
}
