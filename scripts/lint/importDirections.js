// A rule for the linter: src/ is a ladder, and a folder imports only from the rungs below its own.
const { existsSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');

const SRC = join(__dirname, '..', '..', 'src');

/** From the top down. The README shows the same ladder. */
const RUNGS = [
  ['root'],
  ['shell', 'workbench'],
  ['home', 'chat'],
  ['payments'],
  [
    'prematch',
    'live',
    'my-bets',
    'virtual-sports',
    'fantasy',
    'betslip/ui',
    'registration',
    'limits',
    'messages',
    'bonuses',
    'web-apps',
    'public',
  ],
  ['account'],
  ['markets'],
  ['event-items'],
  ['betslip/model'],
  ['hierarchy'],
  ['offer'],
  ['layouts'],
  ['session'],
  [
    'favourites',
    'coupons',
    'footer',
    'tutorials',
    'surveys',
    'support',
    'identity-documents',
    'limit-rules',
  ],
  ['ui'],
  ['app'],
  ['vocabulary'],
  ['kit'],
  ['platform', 'texts'],
];

/**
 * The slash added to both sides lets only whole folder names match: `ui` holds `ui/button` and
 * `ui` itself, but not `uikit/x`.
 */
const isWithin = (path, folder) => `${path}/`.startsWith(`${folder}/`);
const folderOf = (path) => RUNGS.flat().find((folder) => isWithin(path, folder));
/**
 * 0 is the top rung and a greater number lies lower: `home` gives 2, `ui` gives 14.
 */
const depthOf = (folder) => RUNGS.findIndex((rung) => rung.includes(folder));
const hasIndex = (path) => existsSync(join(SRC, path, 'index.ts'));

/** An index file; or a top-level module of a folder that has no index, such as `kit/focus`. */
const isEntrance = (path, folder) =>
  hasIndex(path) || (!hasIndex(folder) && dirname(path) === folder);

/**
 * Takes two paths relative to src/ and returns the message to report, or undefined when the import
 * is fine. The order counts: the ban on test helpers and the operator must come before the line
 * that lets everything outside src/ pass.
 */
function faultOf(from, to) {
  const isTest = /\.test\.tsx?$|(^|\/)testing\b/.test(from);
  if (from.startsWith('..') || isTest) return undefined;
  if (/(^|\/)testing\b/.test(to) || isWithin(to, '../operator'))
    return 'Only tests may import this.';
  if (to.startsWith('..') || to.endsWith('.css')) return undefined;

  // `betslip/ui/Slip` belongs to `betslip/ui`, but a path under `betslip` alone has no rung and is
  // reported.
  const [importer, imported] = [folderOf(from), folderOf(to)];
  if (!importer || !imported)
    return 'Give this folder its rung in scripts/lint/importDirections.js.';
  if (importer === imported) return undefined;
  // Neighbours on one rung are refused too, so `home` and `chat` cannot import each other.
  if (depthOf(imported) <= depthOf(importer))
    return `"${imported}" does not lie below "${importer}": move the shared piece down, or hand it in from root.`;
  if (!isEntrance(to, imported)) return `Import "${imported}" through one of its index files.`;
  return undefined;
}

const direction = {
  create(context) {
    const pathOf = (file) => relative(SRC, file).split(sep).join('/');

    function check({ source }) {
      const name = source?.value;
      // Passes over packages, exports without a source and dynamic imports whose name is worked
      // out at run time.
      if (typeof name !== 'string' || !/^(\.|@\/)/.test(name)) return;
      const base = name.startsWith('@/') ? SRC : dirname(context.filename);
      // `@/kit/ui` becomes `kit/ui`; `./amount` in src/account/ becomes `account/amount`.
      const message = faultOf(pathOf(context.filename), pathOf(join(base, name.replace('@/', ''))));
      if (message) context.report({ node: source, message });
    }

    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

module.exports = { direction };
