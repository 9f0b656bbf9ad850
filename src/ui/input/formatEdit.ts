/** A field's text and where its cursor stands. */
export type TextEdit = { text: string; cursor: number };

export type TextFormat = (typed: string) => string;

/** Formats what a field holds after a key. The cursor stays behind the same characters. */
export function formatEdit(shown: string, typed: TextEdit, format: TextFormat): TextEdit {
  const text = format(typed.text);
  const before = format(typed.text.slice(0, typed.cursor));
  const behind = typed.text.slice(typed.cursor);

  const isOneMore = typed.text.length === shown.length + 1;
  if (isOneMore && !bare(text).endsWith(bare(behind)))
    // The field is full: a key in its middle would push out the last digit.
    return { text: shown, cursor: typed.cursor - 1 };
  if (text.startsWith(before))
    return { text, cursor: before.length || countSpareZeros(text, format) };
  // Something has gone from the start, such as a country code.
  return { text, cursor: Math.max(0, text.length - behind.length) };
}

// In lower case: a name gets its capital, and "AJan" becomes "Ajan".
const bare = (text: string) => text.replace(/\W/g, '').toLowerCase();

/**
 * The zeros at the start that a number does without. With the cursor before them a key would be added
 * to them: whoever puts 1.50 right to 7.50 would pay 70.50.
 */
function countSpareZeros(text: string, format: TextFormat): number {
  return format(`0${text}`) === text ? text.search(/[^0]|$/) : 0;
}
