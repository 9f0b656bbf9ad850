type Texts = Record<string, Record<string, string>>;

const SHORT_WORD = /(?<![^\s(„>])([aiouwz]) (?=\S)/gi;
const NUMBER = /(\d) (?=[^\s\d{])|(\}) (?=PLN|\{currency\})/g;

/**
 * Polish leaves no "i" or "w" alone at a line's end, nor a number without what it counts: a no-break
 * space ties them to the next word.
 */
export function tieShortWords(texts: Texts): Texts {
  return mapValues(texts, (group) =>
    mapValues(group, (text) => text.replace(SHORT_WORD, '$1\u00A0').replace(NUMBER, '$1$2\u00A0')),
  );
}

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));
