/** "Łódź" becomes "Lodz". */
export function toPlainLetters(text: string): string {
  const withoutMarks = text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
  // The Polish "ł" is a letter of its own, and keeps its stroke.
  return withoutMarks.replaceAll('ł', 'l').replaceAll('Ł', 'L');
}
