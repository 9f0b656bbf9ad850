/*
 * Turns command line flags into operator options, starts the operator and closes it on a signal.
 * As `main` is async, an unknown flag that makes `parseArgs` throw ends in the same message as a
 * failed start.
 */
import { parseArgs } from 'node:util';
import { startOperator } from './index';

async function main() {
  const text = { type: 'string' } as const;
  const { values } = parseArgs({
    options: {
      port: text,
      host: text,
      seed: text,
      now: text,
      events: text,
      popular: text,
      live: text,
      serve: text,
      proxy: text,
    },
  });
  const operator = await startOperator({
    ...values,
    port: numberOf(values.port) ?? 4000,
    seed: numberOf(values.seed),
    events: numberOf(values.events),
    popular: numberOf(values.popular),
    live: numberOf(values.live),
  });
  console.log(`The operator is at ${operator.origin}`);
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => void operator.close());
}

/**
 * Keeps a missing flag `undefined`, so that defaults apply; `Number(undefined)` would be NaN.
 */
function numberOf(text: string | undefined) {
  return text === undefined ? undefined : Number(text);
}

main().catch((error: unknown) => {
  console.error(`The operator did not start: ${String(error)}`);
  process.exitCode = 1;
});
