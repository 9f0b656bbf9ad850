/*
 * Checks that tagged text becomes a tree of nodes, and that a shielded value comes through as
 * plain text.
 */
import { parseTags, shieldValues } from './parseTags';

const bold = (...children: unknown[]) => ({ tag: 'b', children });

test.each([
  ['<b>one</b>\nand <b>two</b>', [bold('one'), '\nand ', bold('two')]],
  ['<b>a <u>b</u></b>', [bold('a ', { tag: 'u', children: ['b'] })]],
  ['a<icon />', ['a', { tag: 'icon', children: [] }]],
  ['1 < 2 <b>open', ['1 < 2 <b>open']],
])('%j', (text, nodes) => {
  expect(parseTags(text)).toEqual(nodes);
});

test('a value cannot open or close a tag', () => {
  const { name } = shieldValues({ name: '</b><u>x</u>' });
  // The shielded brackets are "<" again in the result, so the value reads as it was given.
  expect(parseTags(`<b>${name}</b>`)).toEqual([bold('</b><u>x</u>')]);
});
