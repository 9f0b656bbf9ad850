import type { ItemLayout } from '../types';

type Sections = readonly { data: readonly unknown[] }[];

/** `getItemLayout` for a section list, which counts each header and each (empty) footer as a row. */
export function getFixedSectionListLayout({
  itemHeight,
  sectionHeaderHeight,
}: {
  itemHeight: number;
  sectionHeaderHeight: number;
}) {
  return (sections: Sections | null, index: number): ItemLayout => {
    let offset = 0;
    let row = index;
    for (const { data } of sections ?? []) {
      if (row === 0) return { length: sectionHeaderHeight, offset, index };
      offset += sectionHeaderHeight + Math.min(row - 1, data.length) * itemHeight;
      if (row <= data.length) return { length: itemHeight, offset, index };
      if (row === data.length + 1) break;
      row -= data.length + 2;
    }
    return { length: 0, offset, index };
  };
}
