import type { Page } from '@playwright/test';
import { expect, test } from './fixture';
import { sdkCalls } from './sessionSteps';
import { headerBack, wheelTo } from './shellSteps';
import { tapInPage } from './tapInPage';

const messages = (page: Page) => page.getByTestId(/^message-\d+-action$/).filter({ visible: true });
const badge = (page: Page) => page.getByTestId('tab-available').getByTestId('messages-badge');

test('the inbox pages on, filters by group, and counts what is unread', async ({ app, page }) => {
  await app.openAs('jan', '/profile');
  await page.getByTestId('navigation-button-messages').click();
  await expect(messages(page)).toHaveCount(2);
  await expect(badge(page)).toHaveText('2');

  await messages(page).first().click();
  await expect(page.locator('iframe').contentFrame().getByText('Miłej gry, Janie.')).toBeVisible();
  await headerBack(page).click();
  await expect(messages(page)).toHaveCount(1);
  await expect(badge(page)).toHaveText('1');

  await page.getByRole('tab', { name: 'Informacje' }).click();
  await expect(page.getByText('Nie ma tu nowych wiadomości')).toBeVisible();
  await page.getByTestId('tab-read').click();
  await expect(messages(page)).toHaveCount(7);
  await app.scan();

  await page.getByRole('tab', { name: 'Wszystkie' }).click();
  await wheelTo(messages(page).first(), page.getByTestId('message-325-action'));
});

test('a message read far down an inbox changes tabs, and loads no page anew', async ({
  app,
  page,
  operator: { control },
}) => {
  const many = Array.from({ length: 80 }, () => ({ group: 'REMINDERS' as const, subject: 'Nowa' }));
  await control.customer({ id: 101, messages: many });
  await app.openAs('jan', '/profile/messages');
  const card = (id: number) => page.getByTestId(`message-${id}-action`).filter({ visible: true });
  await messages(page).first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 1200);
    await expect(card(302)).toBeVisible({ timeout: 300 });
  }).toPass();
  const listsAsked = async () =>
    (await control.requests({ path: '/rest/kelvaro/notification/all' })).length;
  await expect.poll(listsAsked).toBe(5);

  await card(326).click();
  await expect(page).toHaveURL(/326/);
  // Until it has come, it has not been read.
  await expect(page.getByText('Nowa').filter({ visible: true })).toHaveCount(1);
  await headerBack(page).click();
  await expect(card(326)).toHaveCount(0);
  expect(await listsAsked()).toBe(5);

  await page.getByTestId('tab-read').click();
  await expect(card(326)).toBeVisible();
  await page.getByTestId('tab-available').click();
  await expect(card(405)).toBeVisible();
});

test('a link in a message opens outside the app, a script in it does not run', async ({
  app,
  page,
  operator: { control },
}) => {
  const body = `<a href="/promotions">Promocje</a> <a href="intent://scan#Intent;end">Skan</a>
    <img src="" alt="" onerror="top.document.title = 'taken'"><script>top.document.title = 'taken'</script>`;
  await control.customer({ id: 101, messages: [{ group: 'REMINDERS', subject: 'Nowa', body }] });
  await app.openAs('jan', '/profile/messages/326');
  const text = page.locator('iframe').contentFrame();

  await tapInPage(text.getByText('Skan'));
  await tapInPage(text.getByText('Promocje'));
  await expect
    .poll(() => sdkCalls(page, 'links', 'openAddress'))
    .toEqual([[expect.stringMatching(/\/promotions$/)]]);
  await expect(text.getByText('Promocje')).toBeVisible();
  await expect(page).not.toHaveTitle('taken');
});

test('a link to a message that does not exist ends in the inbox, and leaves a way out', async ({
  app,
  page,
}) => {
  await app.openAs('jan', '/profile/messages/999');
  await expect(messages(page)).toHaveCount(2);
  await headerBack(page).click();
  await expect(page).not.toHaveURL(/messages/);
});
