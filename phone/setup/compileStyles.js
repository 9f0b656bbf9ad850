// Runs in a process of its own: Sentry does not start in one that has loaded Metro's configuration.
const { mkdirSync, writeFileSync } = require('node:fs');
const { transformerPath, transformer } = require('../../metro.config');

/** Metro's output defines a module; this runs it at once, with the one dependency that it has. */
const DEFINE =
  "const __d = (run) => run(globalThis, () => require('uniwind'), 0, 0, module, exports, [0]);";

/** Compiles the phone's real style sheet, with the transformer that the Android build uses. */
async function compileStyles() {
  const { output } = await require(transformerPath).transform(
    transformer,
    process.cwd(),
    'src/global.css',
    Buffer.from(''),
    { platform: 'android', type: 'module', dev: false },
  );
  mkdirSync('.expo', { recursive: true });
  writeFileSync('.expo/phone-styles.js', `${DEFINE}\n${output[0].data.code}`);
}

void compileStyles();
