/** The key of the row that stands for the content while there is none: skeletons or an empty view. */
export const LOADING_KEY = 'LOADING';

/** A screen's list: those of its fixed rows that are shown, in their order, then its content. */
export function listKeys(fixedRows: Record<string, boolean>, content: readonly string[]): string[] {
  const fixed = Object.keys(fixedRows).filter((key) => fixedRows[key]);
  return fixed.concat(content.length > 0 ? content : LOADING_KEY);
}
