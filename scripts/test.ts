import { spawnSync } from 'node:child_process';
import { findChromium } from '../e2e/chromium';

const STEPS = {
  'types, lint and format': 'npm run --silent check',
  'unit and wire tests': 'jest',
  'browser build': 'npm run --silent build -- web',
  'Android bytecode': 'npm run --silent build -- android',
  'browser flows': 'playwright test',
};

// A missing browser is said now, not after the builds.
findChromium();

const report: string[] = [];
let hasFailed = false;

for (const [name, command] of Object.entries(STEPS)) {
  if (hasFailed) {
    report.push(`  not run  ${name}`);
    continue;
  }
  console.log(`\n== ${name}: ${command}\n`);
  const startMs = Date.now();
  hasFailed = spawnSync(command, { shell: true, stdio: 'inherit' }).status !== 0;
  const seconds = Math.round((Date.now() - startMs) / 1000);
  report.push(`  ${hasFailed ? 'FAILED ' : 'passed '}  ${name} (${seconds} s)`);
}

console.log(`\nWhat ran:\n${report.join('\n')}`);
process.exit(hasFailed ? 1 : 0);
