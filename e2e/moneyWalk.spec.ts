/*
 * Registers one test for each seed in the range from MONEY_WALKS, seed 1 when it is unset. Each
 * walk takes steps 0 to 9, or just the one in MONEY_STEP.
 */
import { test } from './fixture';
import { createMoneyWalk } from './moneyWalk';

const STEPS = 10;

/** `MONEY_WALKS=1-100` presses a thousand times; `MONEY_WALKS=42 MONEY_STEP=7` once. */
const [first = 1, last = first] = (process.env.MONEY_WALKS ?? '1').split('-').map(Number);
const steps = process.env.MONEY_STEP
  ? [Number(process.env.MONEY_STEP)]
  : Array.from({ length: STEPS }, (_, number) => number);

for (let seed = first; seed <= last; seed++) {
  test(`money walk ${seed}: screen and books agree after each press`, async ({
    page,
    operator,
  }) => {
    test.setTimeout(900_000);
    await createMoneyWalk(page, operator, seed).take(steps);
  });
}
