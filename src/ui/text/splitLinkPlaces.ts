export type TextPiece = { text: string } | { linkId: string };

/** "Accept |ANCHOR:0| first" is a text, the place of the link "0", and a text. */
export function splitLinkPlaces(text: string): TextPiece[] {
  return text
    .split('|')
    .filter((piece) => piece !== '')
    .map((piece) =>
      piece.startsWith('ANCHOR') ? { linkId: piece.split(':')[1] ?? '' } : { text: piece },
    );
}

/** Adds a place after the text for each link that has none, so that no link gets lost. */
export function withPlacesFor(linkIds: string[], pieces: TextPiece[]): TextPiece[] {
  const unplaced = linkIds.filter(
    (id) => !pieces.some((piece) => 'linkId' in piece && piece.linkId === id),
  );
  return [...pieces, ...unplaced.flatMap((linkId) => [{ text: ' ' }, { linkId }])];
}
