/** A text that is not encoded properly, as in a link made by hand ("100%"), stays as it came. */
export function safeDecodeURIComponent(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
