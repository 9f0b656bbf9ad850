// Takes the README's pictures from the running app, into assets/pictures.
import { chromium, type Page } from '@playwright/test';
import { launchOptions, phone } from '../e2e/chromium';
import { eventPath } from '../e2e/marketsSteps';
import { openAs } from '../e2e/openApp';
import { match, pickAt } from '../e2e/slipOffer';
import { openSlip, setStake } from '../e2e/slipSteps';
import { type Operator, startOperator } from '../operator';

// The operator's days begin when the phone's do.
process.env.TZ = phone.timezoneId;

interface Scene {
  path: string;
  /** What shows that the screen has its content. */
  shows: string;
  arrange?: (page: Page, operator: Operator) => Promise<unknown>;
}

const SCENES: Record<string, Scene> = {
  home: { path: '/', shows: 'selection.' },
  match: { path: eventPath(match(1001)), shows: 'marketWrapper_' },
  live: { path: '/live', shows: 'selection.' },
  slip: {
    path: '/',
    shows: 'selection.',
    async arrange(page, operator) {
      await pickAt(page, operator, [2.1, 1.9, 1.65]);
      await openSlip(page);
      await setStake(page, '20');
    },
  },
  'my-bets': { path: '/my-bets', shows: 'myBetItem-' },
  account: { path: '/profile', shows: 'logout-button' },
};

async function takePictures() {
  const operator = await startOperator({ serve: 'dist/web', seed: 1, running: false, live: 30 });
  // What comes and goes with the day would stand in front of the offer.
  const passing = ['calendar', 'csatSurvey', 'bonusOffersAcceptance'];
  await operator.control.set({
    features: Object.fromEntries(passing.map((name) => [`${name}Enabled`, 'false'])),
  });
  await operator.control.sampleBets({ id: 101 });
  const browser = await chromium.launch(launchOptions());
  for (const [name, { path, shows, arrange }] of Object.entries(SCENES)) {
    const page = await browser.newPage({
      ...phone,
      baseURL: operator.origin,
      reducedMotion: 'reduce',
    });
    await openAs(page, operator, 'jan', path, { language: 'en' });
    await page
      .getByTestId(new RegExp(`^${shows}`))
      .first()
      .waitFor();
    await arrange?.(page, operator);
    // The banners let the prices go first.
    await page.waitForTimeout(3000);
    await page.screenshot({ path: `assets/pictures/${name}.png` });
    await page.close();
  }
  await browser.close();
  await operator.close();
}

void takePictures();
