import { test } from './fixture';
import { createMoneyWalk } from './moneyWalk';

/** `MONEY_WALKS=1-100` presses a thousand times. */
const [first = 1, last = first] = (process.env.MONEY_WALKS ?? '1').split('-').map(Number);
const STEPS = 10;

for (let seed = first; seed <= last; seed++) {
  test(`money walk ${seed}: screen and books agree after each press`, async ({
    page,
    operator,
  }) => {
    test.setTimeout(600_000);
    await createMoneyWalk(page, operator, seed).take(STEPS);
  });
}
