// A rule for the linter: imports point from the screens down to the ground, never up.
const { dirname, join, relative, sep } = require('node:path');

const SRC = join(__dirname, '..', '..', 'src');

/** From the ground up. A folder may import those of its own row and of the rows before it. */
const LAYERS = [
  ['platform', 'texts'],
  ['kit'],
  ['app'],
  ['ui'],
  ['public', 'chat'],
  ['session', 'offer'],
  ['betslip/model'],
  ['event-items'],
  ['home', 'live', 'prematch', 'shell', 'workbench'],
  ['app/root'],
];

/** Free for everything above the kit. In return they import only the kit, services and leaves. */
const LEAVES = [
  'session/store',
  'offer/vocabulary',
  'offer/ids',
  'live/favourites',
  'prematch/hierarchy-details',
  'ui/format',
];

const isWithin = (path, folder) => `${path}/`.startsWith(`${folder}/`);
const isLeaf = (path) => LEAVES.some((leaf) => isWithin(path, leaf));
const rowOf = (folder) => LAYERS.findIndex((row) => row.includes(folder));
const layerOf = (path) =>
  isLeaf(path) ? 'app' : LAYERS.flat().findLast((folder) => isWithin(path, folder));

function faultOf(from, to) {
  const isTest = /\.test\.tsx?$|(^|\/)testing\b/.test(from);
  if (from.startsWith('..') || isTest) return undefined;
  if (isWithin(to, 'testing') || isWithin(to, '../operator')) return 'Only tests may import this.';
  if (to.startsWith('..') || to.endsWith('.css')) return undefined;

  const [fromLayer, toLayer] = [layerOf(from), layerOf(to)];
  if (!fromLayer || !toLayer)
    return 'Give this folder its row in scripts/lint/importDirections.js.';
  if (rowOf(toLayer) <= rowOf(fromLayer)) return undefined;
  return `"${from}" lies below "${toLayer}": move what is shared into a leaf, or hand it in from app/root.`;
}

const direction = {
  create(context) {
    const pathOf = (file) => relative(SRC, file).split(sep).join('/');

    function check({ source }) {
      const name = source?.value;
      if (typeof name !== 'string' || !/^(\.|@\/)/.test(name)) return;
      const base = name.startsWith('@/') ? SRC : dirname(context.filename);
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
