// The only two ways for a value to get into a web page's source.

/** An expression that gives the value, safe also inside a `<script>` element. */
export function toScriptValue(value: unknown): string {
  return (JSON.stringify(value) ?? 'undefined').replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}

/** For the text between tags, and for an attribute in quotes. */
export function toHtmlText(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
