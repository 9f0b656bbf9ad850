/*
 * Compiles the widget script and overwrites the JSON that holds it.
 */
import { writeFileSync } from 'node:fs';
import { COMPILED_FILE, compileWidgetScript } from './compile';

writeFileSync(COMPILED_FILE, `${JSON.stringify(compileWidgetScript(), null, 2)}\n`);
