/*
 * Checks the computed row places for sections with and without rows.
 */
import { getFixedSectionListLayout } from './getFixedSectionListLayout';

test('headers and footers count as rows, also those of an empty section', () => {
  const getLayout = getFixedSectionListLayout({ itemHeight: 98, sectionHeaderHeight: 37 });
  const sections = [{ data: ['a', 'b'] }, { data: [] }, { data: ['c'] }];
  const rows = Array.from({ length: 9 }, (_, index) => getLayout(sections, index));

  expect(rows.map((row) => row.length)).toEqual([37, 98, 98, 0, 37, 0, 37, 98, 0]);
  // The third header, index 6, starts at 37 + 2 * 98 + 37 = 270.
  expect(rows.map((row) => row.offset)).toEqual([0, 37, 135, 233, 233, 270, 270, 307, 405]);
});
