import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The one that `CHROMIUM_PATH` names, else one on `PATH`, else the one that Playwright installs. */
export function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const candidates = process.env.CHROMIUM_PATH
    ? [process.env.CHROMIUM_PATH]
    : [
        ...NAMES.flatMap((name) => folders.map((folder) => join(folder, name))),
        chromium.executablePath(),
      ];
  return candidates.find((path) => existsSync(path));
}

export function requireChromium(): string {
  const found = findChromium();
  if (found) return found;

  console.error(
    'No Chromium was found. Install it (on Debian: sudo apt-get install chromium), ' +
      'or set CHROMIUM_PATH to the program file of a Chromium or Chrome.',
  );
  process.exit(1);
}

export const launchOptions = () => ({
  executablePath: requireChromium(),
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-quic',
    // Without a graphics card its stand-in costs more than plain drawing.
    '--disable-gpu',
    // The customer allows the camera, which shows a moving test picture.
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
  ],
});

/** The phone that the browser plays. */
export const phone = {
  viewport: { width: 360, height: 780 },
  hasTouch: true,
  locale: 'pl-PL',
  timezoneId: 'Europe/Warsaw',
};
