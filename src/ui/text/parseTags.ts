export type TaggedNode = string | { tag: string; children: TaggedNode[] };

const TAGGED_STRETCH = /<(\w+)\s*\/>|<(\w+)>([\s\S]*?)<\/\2>/g;
/** From Unicode's private area: stands for a "<" of a value while the tags are read. */
const SHIELDED_BRACKET = '\uE000';

/** Reads "a <b>bold</b> word" into a tree. A tag that is never closed stays text. */
export function parseTags(text: string): TaggedNode[] {
  const nodes: TaggedNode[] = [];
  let readUpTo = 0;
  const readTextUpTo = (end: number) => {
    if (end > readUpTo) nodes.push(text.slice(readUpTo, end).replaceAll(SHIELDED_BRACKET, '<'));
  };

  for (const match of text.matchAll(TAGGED_STRETCH)) {
    const [whole, emptyTag, tag = emptyTag ?? '', inside = ''] = match;
    readTextUpTo(match.index);
    nodes.push({ tag, children: parseTags(inside) });
    readUpTo = match.index + whole.length;
  }
  readTextUpTo(text.length);
  return nodes;
}

/** Values come from customers and servers: what looks like a tag in them must stay text. */
export function shieldValues(values: Record<string, string | number>) {
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'string' ? value.replaceAll('<', SHIELDED_BRACKET) : value,
    ]),
  );
}
