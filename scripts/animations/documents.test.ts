/*
 * Compares the folder on disk with the generated documents, first by name, then by text.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { documents, FOLDER } from './documents';

test('the committed documents are what `npm run animations` writes', () => {
  // A leftover file of a removed artwork fails here too.
  expect(readdirSync(FOLDER).sort()).toEqual(documents.map(({ file }) => file).sort());
  const outdated = documents.filter(
    ({ file, text }) => readFileSync(join(FOLDER, file), 'utf8') !== text,
  );
  expect(outdated.map(({ file }) => file)).toEqual([]);
});
