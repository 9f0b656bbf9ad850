import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { launchOptions, phone } from '../../e2e/chromium';
import { type Operator, type OperatorOptions, startOperator } from '../../operator';

const BUILD = 'dist/web';
const SLOWDOWN = 4;

/** Lends the work a browser, and an operator that serves the built app while its clock stands. */
export async function withBuiltApp<Result>(
  options: OperatorOptions,
  work: (browser: Browser, operator: Operator) => Promise<Result>,
) {
  buildIfStale('web', BUILD, 'src');
  const operator = await startOperator({ serve: BUILD, seed: 1, running: false, ...options });
  const browser = await chromium.launch(launchOptions());
  try {
    return await work(browser, operator);
  } finally {
    await browser.close();
    await operator.close();
  }
}

/** A phone with nothing cached, whose owner has answered the tracking question. */
export async function openPhone(browser: Browser) {
  const page = await browser.newPage(phone);
  await page.addInitScript(`localStorage.setItem('APP_TRACKING_PERMISSION', 'true')`);
  return page;
}

/** Makes the page's processor as slow as that of a modest phone. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

export function buildIfStale(build: string, output: string, sources: string) {
  const builtAt = statSync(join(output, 'index.html'), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  const files = readdirSync(sources, { recursive: true, encoding: 'utf8' });
  const inputs = [...files.map((file) => join(sources, file)), 'metro.config.js', 'package.json'];
  if (inputs.some((file) => statSync(file).mtimeMs > builtAt)) {
    // The origin that the other benchmarks run on must not be written into the app.
    const { EXPO_PUBLIC_OPERATOR_ORIGIN: _, EXPO_OS: __, ...env } = process.env;
    execFileSync('npm', ['run', 'build', '--', build], { env, stdio: 'pipe' });
  }
}
