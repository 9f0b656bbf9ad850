/*
 * Checks the texts against the source code and the two languages against each other. The first
 * test reads the source files as plain text and looks up the keys it finds; the second parses each
 * message and compares what has to be filled in. A key put together at run time escapes the first
 * test.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { IntlMessageFormat } from 'intl-messageformat';
import { hasText } from '@/app/i18n';
import { en } from './en';
import { pl } from './pl';

const SRC = join(__dirname, '..');
// A whole key in quotes, perhaps with parameters behind a bar. One that ends with "." is a prefix.
const KEY = /['"`]((?:sb|vm)_\w+:[\w.-]*\w)['"`|]/g;

const entriesOf = (texts: Record<string, Record<string, string>>) =>
  Object.entries(texts).flatMap(([namespace, entries]) =>
    Object.entries(entries).map(([key, text]) => [`${namespace}:${key}`, text] as const),
  );

test('every key in the code has a text', () => {
  const keys = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) => [...readFileSync(join(SRC, file), 'utf8').matchAll(KEY)])
    .map(([, key = '']) => key);

  // One known key proves that the scan finds something: with an empty list the next check would
  // pass without testing anything.
  expect(keys).toContain('vm_common:loginForm.login.errors.required');
  expect([...new Set(keys)].filter((key) => !hasText(key))).toEqual([]);
});

test('both languages of a text can be read and take the same values and links', () => {
  const placesOf = (text: string) => {
    const ast = new IntlMessageFormat(text, 'en', undefined, { ignoreTag: true }).getAst();
    // Type 0 is literal text, which has a value too, so it must be left out or the wording itself
    // would be compared.
    const values = ast.flatMap((part) => (part.type !== 0 && 'value' in part ? [part.value] : []));
    // Links are not part of the syntax tree, so they are matched in the raw text. Sorting and
    // removing repeats lets a translation change the order or use a value twice.
    return [...new Set([...values, ...(text.match(/ANCHOR:\w+|<\w+>/g) ?? [])])].sort();
  };
  const placesIn = (texts: typeof pl) =>
    Object.fromEntries(entriesOf(texts).map(([key, text]) => [key, placesOf(text)]));

  expect(placesIn(en)).toEqual(placesIn(pl));
});
