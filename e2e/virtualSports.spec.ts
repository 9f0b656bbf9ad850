/*
 * Walks through the virtual sports: rounds and races that follow one another, bets that settle,
 * and the stream in its frame. Most of the time that passes is the operator's clock being
 * advanced, which ends rounds and settles bets without waiting; the last test fakes the browser's
 * clock instead, because there the delay is the app's own. Events are addressed by ids built from
 * a number, with one prefix for football and another for the dogs.
 */
import type { Page } from '@playwright/test';
import { NOTIFICATIONS_PATH } from '../operator/offer/feeds/paths';
import { expect, test } from './fixture';
import { tab } from './shellSteps';
import { leaveSuccess, openSlip, placeBet, setStake } from './slipSteps';

const match = (number: number) => `vf#op:match:${number}`;
const race = (number: number) => `vd#op:match:${number}`;

const rows = (page: Page, eventId: string) => page.getByTestId(`eventContainer.${eventId}`);
const roundTabs = (page: Page) => page.getByTestId('virtual-sport-round-tab');
const activeRound = (page: Page) => roundTabs(page).and(page.getByRole('tab', { selected: true }));
const eventScreen = (page: Page) => page.getByTestId('virtualSportsEventScreen');
const widget = (page: Page) => page.getByTestId('virtual-sports-stream').frameLocator('iframe');

async function betOnFirstPrice(page: Page, eventId: string) {
  await rows(page, eventId)
    .getByTestId(/^selection\./)
    .first()
    .click();
  await openSlip(page);
  await setStake(page, '10');
  await placeBet(page);
  // The success view is left, so that the caller finds the list again and can go on to another
  // round or sport.
  await leaveSuccess(page);
}

test('rounds and races follow one another, and a bet on each settles in My bets', async ({
  app,
  page,
  operator: { control },
}) => {
  await app.openAs('karol', '/virtual-sports');
  await expect(page.getByTestId('active-market-header')).toHaveText('1X21X2');
  await roundTabs(page).nth(1).click();
  await betOnFirstPrice(page, match(6005));

  // A distant round is chosen and then time moves on. Both the first tab and the selected one must
  // afterwards end in 2, and the selected one must have been scrolled into the window. In the
  // pattern the 2 follows two digits after a colon, as in 12:302.
  await roundTabs(page).nth(8).click();
  await control.clock({ advance: 3 * 60 });
  await expect(roundTabs(page).first()).toHaveText(/:\d\d2$/);
  await expect(activeRound(page)).toHaveText(/:\d\d2$/);
  await expect(activeRound(page)).toBeInViewport();

  await page.getByTestId('sport-tab-virtual-dogs').click();
  await roundTabs(page).filter({ hasText: 'Gonitwa 3' }).click();
  await expect(rows(page, race(7003))).toHaveCount(6);
  await expect(page.getByTestId('virtual-sports-iframe-stream').locator('iframe')).toHaveAttribute(
    'src',
    /\/vsk\/vdk\?m=$/,
  );
  await app.scan();
  await betOnFirstPrice(page, race(7003));

  // The clock has now moved 6.5 minutes in all, enough for the race to give way to the next and
  // for both bets to settle.
  await control.clock({ advance: 3.5 * 60 });
  await expect(activeRound(page)).toContainText('Gonitwa 4');

  await tab(page, 'my-bets').click();
  await page.getByRole('tab', { name: 'Rozliczone' }).click();
  const bets = await control.bets();
  // The results are not fixed, so either outcome is accepted, but there must be exactly two bets.
  // The label expected on each one is then chosen by the status the operator gives.
  expect(bets.map(({ status }) => status)).toEqual(
    Array(2).fill(expect.stringMatching(/WIN|LOSE/)),
  );
  for (const { entityId, status } of bets)
    await expect(
      page
        .getByTestId(`myBetItem-${entityId}`)
        .getByLabel(status === 'WIN' ? 'Wygrany' : 'Przegrany')
        .first(),
    ).toBeVisible();
});

test('the stream starts by itself, muted, and can be unmuted; an event has its own', async ({
  app,
  page,
  operator: { control },
}) => {
  const video = widget(page).locator('video');
  await app.open('/virtual-sports');
  await expect(rows(page, match(6001))).toBeVisible();
  await expect(widget(page).locator('.flowplayer')).toHaveClass(/is-playing/);
  await expect(widget(page).locator('.vsm-livepanel-video-overlay-faded')).toBeHidden();
  await expect(page.getByTestId('virtual-sports-stream')).toHaveCSS('height', '240px');
  await expect(video).toHaveJSProperty('muted', true);

  // Nobody sees football under tennis while the tennis competitions are awaited.
  await control.sockets({ action: 'silence', path: NOTIFICATIONS_PATH });
  await page.getByTestId('sport-tab-virtual-tennis').click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await control.sockets({ action: 'accept' });
  await page.getByTestId('sport-tab-virtual-football').click();

  await page.getByRole('button', { name: 'Włącz dźwięk' }).click();
  await expect(video).toHaveJSProperty('muted', false);
  await expect(video).toHaveJSProperty('volume', 1);

  await page.getByTestId('virtualSportsCompetitionSelector').click();
  // The radio tapped is the one already checked, so the competition stays the same and the match
  // below is still there to open.
  await page.getByRole('radio', { name: 'Liga wirtualna', checked: true }).click();
  await page.getByTestId(`competitor.${match(6001)}.0`).click();
  await expect(eventScreen(page).getByText('Powyżej 2.5')).toBeVisible();
  // One frame means that the list's stream has gone and the event's has taken its place. That one
  // starts muted again, although the sound was turned on before.
  await expect(page.locator('iframe')).toHaveCount(1);
  await expect(eventScreen(page).frameLocator('iframe').locator('video')).toHaveJSProperty(
    'muted',
    true,
  );
  await app.scan();

  await control.clock({ advance: 75 });
  await expect(page.getByTestId('virtual-sports-headline')).toHaveText(
    /^• \d+' - 1\. połowa.*Mecz/,
  );
  // Together with the 75 seconds before, this takes the event past its end. The message replaces
  // it, and the stream must go as well.
  await control.clock({ advance: 3 * 60 });
  await expect(page.getByText('Wydarzenie jest niedostępne')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  await eventScreen(page).getByTestId('virtual-sports-header').getByRole('button').click();
  await expect(rows(page, match(6005))).toBeVisible();
});

test('a widget without a live panel gives way to the error view after 15 s', async ({
  app,
  page,
}) => {
  await page.route('**/pages/virtual/widget.js', (route) =>
    route.fulfill({
      contentType: 'text/javascript',
      body: 'window.vsmobile = { init: (selector, options) => options.onLoad() }',
    }),
  );
  // Installed before the app opens, so that the timers it starts are the ones fastForward moves.
  await page.clock.install();
  await app.open(`/virtual-sports/virtual-football/vflm/-/${encodeURIComponent(match(6001))}`);
  await expect(page.getByTestId('virtual-sports-sound')).toBeVisible();

  await page.clock.fastForward(15_000);
  await expect(page.getByText('Transmisja jest chwilowo niedostępna')).toBeVisible();
  // The failure is limited to the stream: the event's markets stay on the screen.
  await expect(eventScreen(page).getByText('Powyżej 2.5')).toBeVisible();
});
