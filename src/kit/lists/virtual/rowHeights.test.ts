/*
 * Checks how measured and guessed row heights add up to offsets.
 */
import { createRowHeights, type RowHeights } from './rowHeights';

const topsOf = (rows: RowHeights, indices: number[]) =>
  indices.map((index) => rows.getItemLayout(null, index).offset);

test('a row that grows moves all below it, also those that were never rendered', () => {
  const rows = createRowHeights(50);
  [40, 40, 40].forEach((height, index) => rows.measured(index, height));
  // Row 5 lies two guessed rows below the measured ones: 120 + 2 * 50.
  expect(topsOf(rows, [0, 1, 2, 3, 5])).toEqual([0, 40, 80, 120, 220]);

  rows.measured(1, 1000);
  expect(topsOf(rows, [0, 1, 2, 3, 5])).toEqual([0, 40, 1040, 1080, 1180]);
});

test('rows that a jump has skipped keep their guessed height when the average changes', () => {
  const rows = createRowHeights();
  rows.measured(0, 100);
  expect(topsOf(rows, [10])).toEqual([1000]);

  rows.measured(10, 1200);
  // Rows 1 to 9 were fixed at 100. The average is now 2200 / 11 = 200, which places row 12.
  expect(topsOf(rows, [10, 11, 12])).toEqual([1000, 2200, 2400]);
});
