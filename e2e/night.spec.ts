/*
 * Checks that dates and times on open screens follow the clock and the zone without a reload. The
 * tests start shortly before a turning point, open a screen, move the page's clock across it and
 * read the same text again. Where the answer depends on the server's time as well, the operator's
 * clock is moved by the same amount. Expected texts are wall-clock times, so summer time and the
 * zone take part in the sums.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { startAt } from './openApp';
import { setBackground } from './shellSteps';
import { match } from './slipOffer';

/**
 * In seconds, as the operator's clock takes them; the page's clock takes milliseconds.
 */
const HOUR_S = 60 * 60;
const JAN = 101;
/**
 * Half a minute before midnight, so a minute forward gives 00:00:30 on the next day.
 */
const LATE = '2030-03-06T23:59:30+01:00';
const LEAGUE = '/competition/pilka_nozna/polska/ekstraklasa';
const MATCH = match(1001);

/** Screens under the one in front stay in the page. */
const seen = (page: Page, testId: string | RegExp) =>
  page.getByTestId(testId).filter({ visible: true }).first();

test('tomorrow’s match is today’s once midnight has passed, on whatever screen lies open', async ({
  app,
  page,
  operator,
}) => {
  await startAt(page, operator, LATE);
  await operator.control.addBet({
    id: JAN,
    selections: [{ marketId: `${MATCH}#1`, selectionId: '1' }],
  });
  await app.openAs('jan');

  for (const [path, day] of [
    ['/', `eventDateTime.${MATCH}`],
    [LEAGUE, `eventDateTime.${MATCH}`],
    [`${LEAGUE}/mecz/${encodeURIComponent(MATCH)}`, 'scoreboardContainer'],
    ['/fantasy', /^fantasy-list-event-action/],
    ['/my-bets', `MyBetSelectionItemCard-${MATCH}-Date`],
  ] as const) {
    // The pass before ended after midnight, so the clock goes back before the next screen opens.
    // Otherwise it would say today from the start.
    await page.clock.setSystemTime(LATE);
    await app.follow(path);
    await expect(seen(page, day)).toContainText('Jutro');
    await page.clock.fastForward(60_000);
    await expect(seen(page, day)).toContainText('Dziś');
  }
});

test("the filter of today's matches moves on at midnight, in the tree and in a competition", async ({
  app,
  page,
  operator,
}) => {
  await startAt(page, operator, LATE);
  await app.open('/competition/pilka_nozna');
  // Chosen once; the competition opened later in the loop must obey the same filter.
  await seen(page, 'filter-tabs').getByRole('tab', { name: 'Dziś' }).click();

  for (const [path, nothing, found] of [
    ['/competition/pilka_nozna', 'NoContentIconView', /^sport-hierarchy-polska-/],
    [LEAGUE, 'noFilteredEventsView', `eventDateTime.${MATCH}`],
  ] as const) {
    await page.clock.setSystemTime(LATE);
    await app.follow(path);
    // Before midnight the match still belongs to tomorrow, so the filter leaves nothing. The same
    // filter must find it a minute later.
    await expect(seen(page, nothing)).toBeVisible();
    await page.clock.fastForward(60_000);
    await expect(seen(page, found)).toBeVisible();
  }
});

test('a break is told by the hour at which it would begin, after a night on its screen too', async ({
  app,
  page,
  operator,
}) => {
  // In this night the clocks go forward, and a break of 24 hours ends an hour later by them.
  await startAt(page, operator, '2030-03-30T23:59:30+01:00');
  await app.openAs('jan', '/profile/settings/account-settings');
  await page.getByTestId('account-settings-timeout').click();
  const end = page.getByTestId('timeout-date-text');
  // 24 hours after 23:59:30 at +01:00 is 00:59:30 at +02:00, one day later by the date and an hour
  // later by the clock.
  await expect(end).toHaveText('01 kwi 2030 | 00:59');

  // A phone's timers stand still in the background.
  await setBackground(page, true);
  // Setting the time fires no timers, so only the return to the foreground can bring the text up
  // to date.
  await page.clock.setSystemTime('2030-03-31T08:15:00+02:00');
  await setBackground(page, false);
  // The clocks have already changed by this morning, so 24 hours lead to the same hour again.
  await expect(end).toHaveText('01 kwi 2030 | 08:15');

  await page.getByTestId('account-settings-main-button').click();
  const question = page.getByRole('dialog');
  await expect(question).toContainText('01 kwi 2030 | 08:15');
  await page.clock.fastForward(60_000);
  // The open question keeps up with the time too, and does not freeze the end it was opened with.
  await expect(question).toContainText('01 kwi 2030 | 08:16');
});

test('the time of the day begins at midnight, however old the session is', async ({
  app,
  page,
  operator,
}) => {
  await startAt(page, operator, '2030-03-06T23:00:00+01:00');
  await app.openAs('jan', '/profile');
  const time = page.getByTestId('activity-time-text');
  await expect(time).toHaveText('00:00');
  // Both clocks move two hours, from 23:00 to 01:00. The session is then two hours old, but only
  // the hour since midnight counts.
  await operator.control.clock({ advance: 2 * HOUR_S });
  await page.clock.fastForward(2 * HOUR_S * 1000);
  await expect(time).toHaveText('01:00');
});

test.describe('on a journey', () => {
  // A zone that the context has cannot be changed.
  test.use({ timezoneId: '' });

  test("times follow the phone's zone", async ({ app, page, operator }) => {
    await startAt(page, operator, '2030-03-06T20:00:00+01:00');
    await app.open();
    await expect(seen(page, `eventDateTime.${MATCH}`)).toHaveText('Dziś | 22:00');

    const phone = await page.context().newCDPSession(page);
    await phone.send('Emulation.setTimezoneOverride', { timezoneId: 'Asia/Tokyo' });
    await page.clock.fastForward(60_000);
    // 22:00 at +01:00 is 06:00 in Tokyo on the next date. It is still today, because the phone's
    // own time there is already past four in the morning of that date.
    await expect(seen(page, `eventDateTime.${MATCH}`)).toHaveText('Dziś | 06:00');
  });
});
