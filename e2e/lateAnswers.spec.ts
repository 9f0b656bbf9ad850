import { expect, test } from './fixture';

const [MATCH, LIVE, FANTASY] = ['of#op:match:1001', 'of#op:match:2001', 'fa#op:match:5001'].map(
  encodeURIComponent,
);

/** Each with a text that only its answer brings. */
const SCREENS = [
  ['/', 'Iskra Dolina'],
  ['/competition', 'Siatkówka'],
  ['/competition/pilka_nozna', 'Anglia'],
  ['/competition/pilka_nozna/polska/ekstraklasa', 'Fala Zatoka'],
  [`/competition/pilka_nozna/polska/ekstraklasa/mecz/${MATCH}`, 'Suma goli'],
  ['/competition/margin-zero', 'Iskra Dolina'],
  ['/live', 'Iskra Lipnik'],
  [`/live/mecz/${LIVE}`, 'Suma goli'],
  ['/virtual-sports', 'Liga wirtualna'],
  ['/fantasy', 'Burza Las'],
  [`/fantasy/classics/mecz/${FANTASY}`, 'Suma goli'],
] as const;

test('on a silent line no list claims to be empty; each offers to ask again, and then fills', async ({
  app,
  page,
  operator: { control },
}) => {
  const seen = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
  const retry = page.getByRole('button', { name: 'Spróbuj ponownie' }).filter({ visible: true });
  await page.clock.install();
  await control.sockets({ action: 'silence' });
  await app.open();

  for (const [path] of SCREENS) {
    await app.follow(path);
    await expect(page.getByTestId('datapreview-loader').filter({ visible: true })).not.toHaveCount(
      0,
    );
    await page.clock.runFor(9000);
    await expect(retry).toHaveCount(1);
    await expect(seen(/^Brak /)).toHaveCount(0);
  }

  // Tapped while nothing can answer yet: a line that the app replaces by itself would be quicker.
  await retry.tap();
  await control.sockets({ action: 'accept' });
  for (const [path, text] of [...SCREENS].reverse()) {
    await app.follow(path);
    await expect(seen(text).first()).toBeVisible();
    await expect(retry).toHaveCount(0);
  }
});
