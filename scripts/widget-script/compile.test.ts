/*
 * Fails when the stored JSON differs from a fresh compile of the source.
 */
import { readFileSync } from 'node:fs';
import { COMPILED_FILE, compileWidgetScript } from './compile';

test('the text in the app is that of the source; if not: npm run widget-script', () => {
  expect(JSON.parse(readFileSync(COMPILED_FILE, 'utf8'))).toEqual(compileWidgetScript());
});
