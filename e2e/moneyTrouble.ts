import type { Page, Route } from '@playwright/test';
import type { Operator } from '../operator';
import type { Random } from '../operator/frame/random';
import type { Press } from './moneyPresses';

const SLOW_MS = 1500;
const HOTEL_PAGE = '<html><body>Welcome! Please sign in to the network.</body></html>';

/** What the line or the server does to the request. With `isDone` it is carried out all the same. */
const TROUBLES = {
  none: undefined,
  slow: { delay: SLOW_MS },
  'an ended session': { status: 401 },
  'too many requests': { status: 429 },
  'a refusal': { status: 409 },
  'a broken server': { status: 500 },
  'a broken server that has done it': { status: 500, isDone: true },
  'an empty 201': { status: 201 },
  'an empty 201 after it was done': { status: 201, isDone: true },
  'an empty 204': { status: 204 },
  'an empty 204 after it was done': { status: 204, isDone: true },
  'the page of a hotel': { status: 200, body: HOTEL_PAGE },
  'the page of a hotel after it was done': { status: 200, body: HOTEL_PAGE, isDone: true },
  'the answer as a 201': 'created',
  'a lost request': 'lose request',
  'a lost answer': 'lose answer',
} as const;

type TroubleName = keyof typeof TROUBLES;

/** Often none: most of what a phone meets has nothing to do with the request. */
export const pickTrouble = (random: Random) =>
  random.chance(0.4) ? 'none' : (random.pick(Object.keys(TROUBLES)) as TroubleName);

const LINES = {
  async created(route: Route) {
    const response = await route.fetch();
    await route.fulfill({ response, status: response.ok() ? 201 : response.status() });
  },
  'lose request': (route: Route) => route.abort(),
  async 'lose answer'(route: Route) {
    await route.fetch();
    await route.abort();
  },
};

export function createMoneyTrouble(page: Page, { control }: Pick<Operator, 'control'>) {
  let troubled = '/';

  return {
    async begin(name: TroubleName, { path, isOnBet }: Press) {
      troubled = path;
      const trouble = TROUBLES[name];
      // Not the operator's "drop": a browser silently repeats a request whose connection closes.
      if (typeof trouble === 'string') await page.route(`**${path}`, LINES[trouble]);
      else if (trouble) {
        // Any success means that a target is saved: the server sends none without that.
        const isYes = isOnBet && 'status' in trouble && trouble.status < 300;
        // Twice, as on the line: on a busy machine the second half of a double tap may come so late
        // that it counts as another try, which would go through after a clear no.
        await control.fail({ path, ...trouble, ...(isYes && { isDone: true }), times: 2 });
      }
    },
    async end() {
      await page.unroute(`**${troubled}`);
      await control.fail({ path: troubled, times: 0 });
      await control.sockets({ action: 'accept' });
    },
  };
}
