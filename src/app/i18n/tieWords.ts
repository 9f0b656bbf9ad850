type Texts = Record<string, Record<string, string>>;

const SHORT_WORD = /(?<![^\s(„>])([aiouwz]) (?=\S)/gi;
const NUMBER = /(\d) (?=[^\s\d{])|(\}'?) (?=PLN|\{currency\}|godz|h\b|hours)/g;

/** A no-break space keeps a number on one line with what it counts. */
export const tieNumbers = (texts: Texts): Texts =>
  mapTexts(texts, (text) => text.replace(NUMBER, '$1$2\u00A0'));

/** Polish also leaves no "i" or "w" alone at a line's end. */
export const tieShortWords = (texts: Texts): Texts =>
  mapTexts(texts, (text) => text.replace(SHORT_WORD, '$1\u00A0'));

const mapTexts = (texts: Texts, change: (text: string) => string) =>
  mapValues(texts, (group) => mapValues(group, change));

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));
