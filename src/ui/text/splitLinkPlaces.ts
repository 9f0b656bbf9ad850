export type TextPiece = { text: string } | { linkId: string };

/** A mark with the bars around it. The second is left for a mark that follows at once. */
const LINK_MARK = /(?:^|\|)(ANCHOR[^|]*)(?:\|(?!ANCHOR))?/;

/** "Accept |ANCHOR:0| first" is a text, the place of the link "0", and a text. Other bars stay. */
export function splitLinkPlaces(text: string): TextPiece[] {
  return text.split(LINK_MARK).flatMap((piece, index): TextPiece[] => {
    if (index % 2 === 1) return [{ linkId: piece.split(':')[1] ?? '' }];
    return piece ? [{ text: piece }] : [];
  });
}

/** Adds a place after the text for each link that has none, so that no link gets lost. */
export function withPlacesFor(linkIds: string[], pieces: TextPiece[]): TextPiece[] {
  const unplaced = linkIds.filter(
    (id) => !pieces.some((piece) => 'linkId' in piece && piece.linkId === id),
  );
  return [...pieces, ...unplaced.flatMap((linkId) => [{ text: ' ' }, { linkId }])];
}
