/*
 * Follows the tutorials and the satisfaction survey through their whole life: opened, finished,
 * and then left alone or offered again after a reload. The operator supplies the tutorials and
 * their versions, and the browser page is kept across reloads, so what the app remembers decides
 * what is shown next.
 */
import { expect, test } from './fixture';
import { menuButton } from './shellSteps';

test('a tutorial runs from the drawer to its end, with its films', async ({
  app,
  page,
  operator,
}) => {
  // Set before the app opens, so that the first film asked for meets the error and the retry
  // button can be tried.
  await operator.control.fail({ path: '/cdn/assets/tutorials', status: 500 });
  await app.open();
  await menuButton(page).tap();
  await page.getByTestId('menu-navigation-tutorial-item-onboarding').tap();
  await expect(page.getByText('Witaj w grze')).toBeVisible();
  await app.scan();
  await page.getByTestId('tutorial-start').tap();
  await expect(page.getByTestId('tutorial-back')).toBeDisabled();

  await expect(page.getByText('Nie udało się wczytać filmu')).toBeVisible();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).tap();

  // The film plays by itself; at its end it can be played again.
  await expect(page.getByRole('button', { name: 'Odtwórz film' })).toBeVisible({ timeout: 15_000 });
  await page.getByTestId('tutorial-play').tap();
  await expect(page.getByRole('button', { name: 'Zatrzymaj film' })).toBeVisible();
  await app.scan();
  for (let step = 0; step < 3; step++) await page.getByTestId('tutorial-next').tap();
  await expect(page.getByRole('dialog').getByRole('heading')).toBeFocused();
  await page.getByTestId('tutorial-end').tap();
  await expect(page.getByTestId('tutorial-end')).toBeHidden();
});

test('the fantasy tutorial opens by itself, and again once its version has risen', async ({
  app,
  page,
  operator,
}) => {
  // The first and last pages share their words and there are no steps between them, so one tap on
  // next reaches the end. Nothing but the version differs between the two publications.
  const words = { title: 'Fantasy', description: 'Typuj zawodników' };
  const publish = (version: number) =>
    operator.control.set({
      tutorials: {
        fantasy: { id: 2, version, enabled: true, firstPage: words, lastPage: words, steps: [] },
        whatsNew: null,
        onboarding: null,
      },
    });
  const start = page.getByTestId('tutorial-start');

  await publish(1);
  await app.open('/fantasy');
  await start.tap();
  await page.getByTestId('tutorial-next').tap();
  await page.getByTestId('tutorial-end').tap();
  await expect(page.getByTestId('tutorial-end')).toBeHidden();

  await page.reload();
  // The wait for the screen's own content comes first. On a page not yet drawn the start button is
  // hidden anyway, and the next check would pass too early.
  await expect(page.getByText('Westmere Wanderers').first()).toBeVisible();
  await expect(start).toBeHidden();
  await publish(2);
  await page.reload();
  await expect(start).toBeVisible();
});

test('the satisfaction survey is offered until it has been opened', async ({ app, page }) => {
  await app.openAs('karol');
  await page.getByTestId('survey-csat').getByText('Oceń nas').tap();
  await expect(page.locator('iframe').contentFrame().getByText('Jak nas oceniasz?')).toBeVisible();
  await page.reload();
  // Again the content has to be there before the absence of the survey means anything.
  await expect(page.getByText('Grom Wola').first()).toBeVisible();
  await expect(page.getByTestId('survey-csat')).toBeHidden();
});
