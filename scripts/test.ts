import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { requireChromium } from '../e2e/chromium';
import { installMissingChromium } from './installMissingChromium';

type Lane = Record<string, string>;

/** Stages follow one another. The lanes of a stage run side by side, the steps of a lane in turn. */
const STAGES: Lane[][] = [
  [{ 'types, lint and format': 'npm run --silent check' }],
  [
    { 'unit and wire tests': 'jest' },
    {
      'browser build': 'npm run --silent build -- web',
      'Android bytecode': 'npm run --silent build -- android',
    },
  ],
  [{ 'browser flows': 'playwright test' }],
];

/** Keeps one core busy for minutes, so it starts with the second stage and nobody waits for it. */
const LONG_LANE: Lane = { 'phone walk': 'npm run --silent test:phone' };

const results = new Map<string, string>();
let hasFailed = false;

async function runLane(lane: Lane, isFirst: boolean) {
  for (const [name, command] of Object.entries(lane)) {
    if (!hasFailed) await runStep(name, command, isFirst);
  }
}

/** Only one step at a time may write as it goes; the others' output comes whole, at their end. */
async function runStep(name: string, command: string, isLive: boolean) {
  const title = `\n== ${name}: ${command}\n`;
  if (isLive) console.log(title);
  const startMs = Date.now();
  const step = spawn(command, { shell: true, stdio: isLive ? 'inherit' : 'pipe' });
  let output = '';
  for (const stream of [step.stdout, step.stderr]) stream?.on('data', (text) => (output += text));
  const [code] = await once(step, 'close');

  if (!isLive) console.log(`${title}\n${output}`);
  hasFailed ||= code !== 0;
  const seconds = Math.round((Date.now() - startMs) / 1000);
  results.set(name, `${code === 0 ? 'passed ' : 'FAILED '}  ${name} (${seconds} s)`);
}

const runStage = (lanes: Lane[]) =>
  Promise.all(lanes.map((lane, index) => runLane(lane, index === 0)));

async function run() {
  installMissingChromium();
  // A missing browser is said now, not after the builds.
  requireChromium();
  const [first = [], ...others] = STAGES;
  await runStage(first);
  const longLane = runLane(LONG_LANE, false);
  for (const lanes of others) await runStage(lanes);
  await longLane;

  console.log('\nWhat ran:');
  for (const name of [...STAGES.flat(), LONG_LANE].flatMap((lane) => Object.keys(lane))) {
    console.log(`  ${results.get(name) ?? `not run  ${name}`}`);
  }
  process.exitCode = hasFailed ? 1 : 0;
}

void run();
