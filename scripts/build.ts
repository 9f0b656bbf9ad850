import { once } from 'node:events';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { spawnExpo } from './expo';

const ANDROID_BUNDLE_FOLDER = 'dist/android/_expo/static/js/android';
/** What must not reach the phone, each by a text that only it holds. */
const UNWANTED = {
  'the development pages': 'workbench-page',
  "zod's translations": 'Ongeldige invoer',
  "Sentry's replay for browsers": 'rr_mediaState',
  "Sentry's feedback form for browsers": 'widget__actor',
};

const builds: Record<string, () => Promise<void>> = {
  // The browser build is what we test, so it carries the development pages.
  web: () => exportApp('web', { EXPO_PUBLIC_WORKBENCH: process.env.EXPO_PUBLIC_WORKBENCH ?? 'on' }),

  async android() {
    await exportApp('android', {
      EXPO_PUBLIC_WORKBENCH: 'off',
      // This bundle only shows that the app compiles; a release names its real operator.
      EXPO_PUBLIC_OPERATOR_ORIGIN:
        process.env.EXPO_PUBLIC_OPERATOR_ORIGIN || 'http://localhost:4000',
    });
    const bytecode = readdirSync(ANDROID_BUNDLE_FOLDER).find((name) => name.endsWith('.hbc'));
    if (!bytecode) throw new Error('The Android bundle was not compiled to bytecode.');
    const bundle = readFileSync(join(ANDROID_BUNDLE_FOLDER, bytecode));
    for (const [what, mark] of Object.entries(UNWANTED)) {
      if (bundle.includes(mark)) throw new Error(`The Android bundle holds ${what}.`);
    }
  },

  // For the benchmark only.
  bare: () => exportApp('web', { EXPO_PUBLIC_WORKBENCH: 'on', BARE_APP: 'on' }, 'bare'),
};

async function exportApp(platform: string, env: object, folder = platform) {
  const expo = spawnExpo(['export', '-p', platform, '--output-dir', `dist/${folder}`], env);
  const [code] = await once(expo, 'exit');
  if (code !== 0) throw new Error(`The ${platform} build failed.`);
}

async function build(asked: string[]) {
  for (const platform of asked.length > 0 ? asked : ['web', 'android']) {
    const run = builds[platform];
    if (!run) throw new Error(`There is no build "${platform}": web, android or bare.`);
    await run();
  }
}

build(process.argv.slice(2)).catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
