/*
 * Runs the app for development: the operator in this process, Expo's bundler as a child. The
 * bundler's port is chosen first, because the operator needs that address when it starts. The
 * bundler's exit ends everything, so a signal only has to kill the bundler; the operator is then
 * closed and the exit code passed on.
 */
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { startOperator } from '../operator';
import { spawnExpo } from './expo';

const OPERATOR_PORT = 4000;
const BUNDLER_PORT = 8081;

// The operator passes the app's own files on from the bundler, so the page and its back end share
// one origin, whichever port that gets.
async function start() {
  const bundlerPort = await choosePort(BUNDLER_PORT, 'bundler');
  const bundlerOrigin = `http://localhost:${bundlerPort}`;
  const operator = await startOperator({
    port: await choosePort(OPERATOR_PORT, 'operator'),
    running: true,
    proxy: bundlerOrigin,
  });
  const bundler = spawnExpo(['start', '--localhost', '--port', String(bundlerPort)], {}, [
    'ignore',
    'inherit',
    'inherit',
  ]);

  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => bundler.kill());
  void waitUntilServed(bundlerOrigin).then(() =>
    console.log(
      `\n  Open ${operator.origin} (the first load compiles the app and takes a while).` +
        '\n  Sign in as jan with Haslo1!a. Ctrl-C stops everything.\n',
    ),
  );

  // `code` is null when a signal ended the bundler; that counts as success.
  const [code] = await once(bundler, 'exit');
  await operator.close();
  process.exit(code ?? 0);
}

async function choosePort(wanted: number, purpose: string) {
  let port = wanted;
  // With 4000 and 4001 taken, this gives 4002.
  while (!(await isFree(port))) port++;
  if (port !== wanted) console.log(`Port ${wanted} is taken: the ${purpose} runs on ${port}.`);
  return port;
}

function isFree(port: number) {
  return new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    // Answers only once the probe has closed, or it would still hold the port itself.
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
}

async function waitUntilServed(origin: string) {
  // Any answer counts, even an error status; only a failed request is tried again.
  const isServed = () => fetch(`${origin}/status`).then(Boolean, () => false);
  while (!(await isServed())) await sleep(250);
}

void start();
