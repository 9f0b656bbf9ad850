/** All pages as one list. Something new that came while they were read moves one entry into two. */
export function joinPages<Entry>(
  pages: readonly Entry[][],
  idOf: (entry: Entry) => number,
): Entry[] {
  return [...new Map(pages.flat().map((entry) => [idOf(entry), entry])).values()];
}
