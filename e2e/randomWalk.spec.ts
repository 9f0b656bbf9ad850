import { test } from './fixture';
import { createWalk } from './randomWalk';
import { watchShareSheet } from './shellSteps';

const CUSTOMERS = ['jan', 'karol', 'anna', 'piotr', 'tomasz'];
/** `WALKS=8-30` takes those walks instead of the first one. */
const [first = 1, last = first] = (process.env.WALKS ?? '1').split('-').map(Number);

for (let seed = first; seed <= last; seed++) {
  test(`random walk ${seed} ends in order`, async ({ app, page, operator }) => {
    // Some twenty seconds by itself, minutes beside others.
    test.setTimeout(300_000);
    const walk = createWalk(page, operator, seed);
    const language = seed % 2 === 0 ? 'en' : 'pl';
    // Half of them in each language.
    if (seed % 4 < 2) await operator.control.reset({ seed, running: false, forms: 'mixed' });
    await watchShareSheet(page);
    await operator.control.sampleBets({ id: 101 });
    await app.open('/', { language });
    await walk.take(20);
    await walk.expectOrder();
    await app.openAs(CUSTOMERS[(seed - 1) % CUSTOMERS.length]!, '/', { language });
    await walk.take(80);
    await walk.expectOrder();
  });
}
