import type { Page } from '@playwright/test';
import type { Operator } from '../operator';
import { createRandom } from '../operator/frame/random';
import { CUSTOMER_LINKS } from '../phone/links';
import { expect } from './fixture';
import { inOneGo } from './inOneGo';
import { follow, PASSWORD } from './openApp';
import { findControl, findTargets, nextFrames, type Target } from './pressable';

type Random = ReturnType<typeof createRandom>;

const LINKS = Object.keys(CUSTOMER_LINKS).filter((path) => !path.startsWith('/workbench'));
const TEXTS = ['12,5', '5', '0', '99999999', 'iskra', 'Zażółć gęślą', PASSWORD, '1234', '<b>'];
const SERVERS = ['/rest', '/online-api', '/cdn'];
const FAILURES = [
  { status: 500 },
  { status: 404 },
  { delay: 2000 },
  { drop: 'before' },
  { drop: 'after' },
] as const;
const SOCKET_TROUBLE = ['drop', 'refuse', 'lag', 'accept'] as const;
const PATIENCE = { timeout: 30_000 };

/** Asks nothing of its own. */
const QUIET_LINK = '/information/faq';
/** The tabs have event screens of their own, such as "popular-live-event". */
const OWN_TAB = /^(popular|my-bets|fantasy)-/;
/** What a screen may ask the sockets, by the first part of its address without that. */
const QUESTIONS: Record<string, string[]> = {
  '': ['Q_POPULAR_OFFER', 'Q_COMBO_OF_THE_DAY', 'Q_PLAYER_PROPS', 'subscribe-details'],
  competition: ['Q_PREMATCH_HIERARCHY', 'q-events', 'subscribe-details'],
  live: [
    'Q_LIVE_HIERARCHY',
    'Q_EVENTS',
    'q-match-info',
    'q-match-info-by-ids',
    'subscribe-details',
  ],
  'my-bets': ['MY_BETS'],
  'virtual-sports': [
    'Q_VIRTUAL_PREMATCH_HIERARCHY',
    'Q_ACTIVE_SEASON',
    'q-events',
    'subscribe-details',
  ],
  fantasy: ['Q_FANTASY', 'subscribe-details'],
  prematch: ['subscribe-details'],
  'prematch-event': ['subscribe-details'],
  'prematch-games': ['Q_PREMATCH_HIERARCHY', 'q-events', 'subscribe-details'],
  'live-event': ['subscribe-details', 'q-match-info'],
  'advanced-player-props': ['Q_EVENT_DETAILS'],
};
/** The slip asks on every screen, and the menu of featured sports knows no withdrawal. */
const LASTING = /^Q_CALCULAT|^FEATURED_MENU_OFFER$/;

/**
 * Presses, types, scrolls and goes back at random, with trouble on the line. The same seed takes
 * the same way as far as the app answers equally fast.
 */
export function createWalk(page: Page, { control }: Operator, seed: number) {
  const steps: string[] = [];
  const errors: string[] = [];
  const presses = new Map<string, number>();
  page.on('pageerror', (error) => errors.push(error.stack || error.message));
  page.context().on('page', (outside) => void outside.close());

  /** A failure tells how it came to it. */
  async function told(run: () => Promise<void>) {
    try {
      await run();
    } catch (error) {
      const story = steps.slice(-25).join('\n');
      throw new Error(`Walk ${seed}, step ${steps.length}:\n${story}\n\n${String(error)}`);
    }
  }

  /** Prefers what has been pressed least. Whatever else has appeared, the ranks stay. */
  function choose(targets: Target[]) {
    const rankOf = ({ name }: Target) => {
      const draw = createRandom(seed, `${steps.length} ${name}`).next();
      return -Math.log(1 - draw) * (1 + (presses.get(kindOf(name)) ?? 0)) ** 1.5;
    };
    return targets.reduce((best, next) => (rankOf(next) < rankOf(best) ? next : best));
  }

  async function press(random: Random) {
    let targets: Target[] = [];
    await expect(async () => {
      targets = await page.evaluate(findTargets);
      expect(targets.length, 'Nothing can be pressed').toBeGreaterThan(0);
    }).toPass(PATIENCE);
    expect(targets.map(({ name }) => name)).not.toContain('errorFallbackResetButton');

    const target = choose(targets);
    const { name, x, y, isField } = target;
    presses.set(kindOf(name), (presses.get(kindOf(name)) ?? 0) + 1);
    if (random.chance(0.1)) return handOver(target, choose(targets), random);
    const isTwice = random.chance(0.1);
    steps.push(`tap ${name}${isTwice ? ' twice' : ''}`);
    await page.touchscreen.tap(x, y);
    if (isTwice) await page.touchscreen.tap(x, y);
    if (isField) await type(random);
  }

  /** What waited on a busy phone: a text or a press, and the press behind it. */
  async function handOver(first: Target, next: Target, random: Random) {
    const text = random.pick(TEXTS);
    const deed = first.isField ? `type ${text} into` : 'tap';
    steps.push(`in one go: ${deed} ${first.name}, tap ${next.name}`);
    const element = await page.evaluateHandle(findControl, first);
    await inOneGo(page, first.isField ? { field: element, text } : { press: element }, {
      press: await page.evaluateHandle(findControl, next),
    });
  }

  async function type(random: Random) {
    const text = random.pick(TEXTS);
    steps.push(`type ${text}`);
    await page.keyboard.type(text);
    if (random.chance(0.3)) await page.keyboard.press('Enter');
  }

  const moves: Record<string, [share: number, move: (random: Random) => Promise<unknown>]> = {
    press: [70, press],
    scroll: [
      9,
      (random) => {
        const down = random.pick([400, 1500, -1500]);
        steps.push(`scroll ${down}`);
        return page.mouse.wheel(0, down);
      },
    ],
    backKey: [
      7,
      () => {
        steps.push('back key');
        return page.keyboard.press('Escape');
      },
    ],
    browserBack: [
      3,
      () => {
        steps.push('back in the browser');
        return page.evaluate(() => navigation.canGoBack && history.back());
      },
    ],
    link: [
      5,
      async (random) => {
        const link = random.pick(LINKS);
        steps.push(`link ${link}`);
        if (await hasPlaceInHistory()) await follow(page, link);
      },
    ],
    failure: [
      3,
      (random) => {
        const failure = { path: random.pick(SERVERS), times: 5, ...random.pick(FAILURES) };
        steps.push(`failure ${JSON.stringify(failure)}`);
        return control.fail(failure);
      },
    ],
    sockets: [
      2,
      (random) => {
        const action = random.pick(SOCKET_TROUBLE);
        steps.push(`sockets ${action}`);
        return control.sockets({ action, ms: 1000 });
      },
    ],
    offline: [
      1,
      async () => {
        steps.push('offline for a moment');
        await page.context().setOffline(true);
        await page.waitForFunction(nextFrames);
        await page.context().setOffline(false);
      },
    ],
  };

  /** Missing while a screen asks whether it may be left, and after it was kept. */
  const hasPlaceInHistory = () => page.evaluate(() => Boolean(history.state?.id));

  async function step() {
    const random = createRandom(seed, String(steps.length));
    let draw = random.between(0, 100);
    await Object.values(moves).find(([share]) => (draw -= share) < 0)?.[1](random);
    await control.clock({ advance: 2 });
    await page.waitForFunction(nextFrames);
    expect(errors).toEqual([]);
  }

  /** The line works again, and whatever lies over the screen can be closed. */
  async function leaveModals() {
    await control.sockets({ action: 'accept' });
    for (const path of SERVERS) await control.fail({ path, times: 0 });
    const dialogs = page.getByRole('dialog').or(page.getByRole('alertdialog'));
    const random = createRandom(seed, 'leave');
    await expect(async () => {
      if ((await dialogs.count()) === 0) return;
      steps.push('back key');
      await page.keyboard.press('Escape');
      await page.waitForFunction(nextFrames);
      if ((await dialogs.count()) > 0) await press(random);
      await page.waitForFunction(nextFrames);
      expect(await dialogs.count()).toBe(0);
    }).toPass({ ...PATIENCE, intervals: [100] });
  }

  /** Nothing is asked any more for a screen that is not in front. */
  async function expectOwnQuestions() {
    const strays = async () => {
      const [, screen = ''] = new URL(page.url()).pathname.split('/');
      const own = QUESTIONS[screen.replace(OWN_TAB, '')] ?? [];
      const asked = (await control.subscriptions()).map(({ type }) => type);
      return asked.filter((type) => !LASTING.test(type) && !own.includes(type));
    };
    await expect.poll(strays, PATIENCE).toEqual([]);
  }

  /** The top bar of a customer shows what the operator has. */
  async function expectBalance() {
    const id = await page.evaluate(
      () => JSON.parse(localStorage.getItem('tx_auth') ?? '{}').state?.user?.id,
    );
    if (!id) return;
    const { MAIN_CUSTOMER_ACCOUNT_BALANCE: money } = await control.balance({ id: Number(id) });
    const shown = () => page.getByTestId('funds-button').textContent();
    await expect
      .poll(async () => (await shown())?.replace(/\s/g, ''), PATIENCE)
      .toContain(money.toFixed(2).replace('.', ','));
  }

  return {
    take: (count: number) =>
      told(async () => {
        for (let taken = 0; taken < count; taken++) await step();
      }),
    expectOrder: () =>
      told(async () => {
        await leaveModals();
        await expectOwnQuestions();
        if (await hasPlaceInHistory()) await follow(page, QUIET_LINK);
        else await page.goto(QUIET_LINK);
        await expect(page).toHaveURL(QUIET_LINK);
        await expectOwnQuestions();
        await expectBalance();
        expect(errors).toEqual([]);
      }),
  };
}

const kindOf = (name: string) => name.replace(/\d+/g, '');
