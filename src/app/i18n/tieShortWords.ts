type Texts = Record<string, Record<string, string>>;

const SHORT_WORD = /(?<![^\s(„>])([aiouwz]) (?=\S)/gi;

/** Polish leaves no "i" or "w" alone at a line's end: a no-break space ties it to the next word. */
export function tieShortWords(texts: Texts): Texts {
  return mapValues(texts, (group) =>
    mapValues(group, (text) => text.replace(SHORT_WORD, '$1\u00A0')),
  );
}

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));
