import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformSync } from '@swc/core';

const FOLDER = join(__dirname, '../../src/virtual-sports/stream/page');

export const COMPILED_FILE = join(FOLDER, 'compiledScript.json');

/** The widget page's script as plain declarations, in a syntax that old web views read too. */
export function compileWidgetScript() {
  const module = readFileSync(join(FOLDER, 'pageScript.ts'), 'utf8');
  const { code } = transformSync(module.replace(/^export /gm, ''), {
    isModule: false,
    minify: true,
    jsc: { parser: { syntax: 'typescript' }, target: 'es2017' },
  });
  return { source: code };
}
