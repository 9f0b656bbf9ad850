/** How much of the neighbours stays in view beside the selected tab. */
const SCROLL_MARGIN = 16;

export interface TabPlace {
  left: number;
  width: number;
}

/**
 * Where a tab stands in its row, once it and those before it are measured. It is summed from
 * widths, because a browser does not report a tab that was only pushed aside by its neighbour.
 */
export function findTabPlace(
  tabIds: readonly string[],
  widths: ReadonlyMap<string, number>,
  wantedId: string | undefined,
): TabPlace | undefined {
  let left = 0;
  for (const id of tabIds) {
    const width = widths.get(id);
    if (width === undefined) return undefined;
    if (id === wantedId) return { left, width };
    left += width;
  }
  return undefined;
}

/** The tabs' widths before they are measured, where they share a strip of known width. */
export function shareWidth(tabIds: readonly string[], stripWidth: number) {
  return new Map(tabIds.map((id) => [id, stripWidth / tabIds.length]));
}

/** The scroll position nearest to the present one that shows the whole tab. */
export function offsetShowing(tab: TabPlace, offset: number, visibleWidth: number): number {
  const showingEnd = tab.left + tab.width + SCROLL_MARGIN - visibleWidth;
  const showingStart = tab.left - SCROLL_MARGIN;
  return Math.max(0, Math.min(Math.max(offset, showingEnd), showingStart));
}
