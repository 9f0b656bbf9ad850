/*
 * Writes the generated documents into their folder and prints their sizes, rounded up.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { documents, FOLDER } from './documents';

for (const { file, text } of documents) {
  writeFileSync(join(FOLDER, file), text);
  console.log(`${file}: ${Math.ceil(text.length / 1000)} kB`);
}
