// Draws the icons of launcher and notifications and the native splash from the logo, into assets/launcher.
import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { launchOptions } from '../e2e/chromium';
import { LOGO } from '../src/ui/icons/drawings/logoOutline';
import { Colors } from '../src/ui/theme/colors';

const SIZE = 1024;
const { letters, ball, strokeWidth } = LOGO;

/** The "k" has just kicked the ball. */
const mark = (ballColour: string) =>
  `<path d="${letters.k}" stroke="${Colors.white}"/>
   <circle cx="68" cy="20" r="11" stroke-width="9" stroke="${ballColour}"/>`;

/** A square canvas with the mark in its middle. */
const around = (side: number) => `${42 - side / 2} ${41 - side / 2} ${side} ${side}`;

const ballRadius = ball.r + strokeWidth / 2;

// A launcher may cut away all but the middle three fifths of an adaptive icon.
const PICTURES = {
  icon: { box: around(124), drawing: mark(Colors.brandYellow), background: Colors.dark800 },
  foreground: { box: around(184), drawing: mark(Colors.brandYellow), background: 'none' },
  monochrome: { box: around(184), drawing: mark(Colors.white), background: 'none' },
  splash: {
    box: `${-ballRadius} ${-ballRadius} ${2 * ballRadius} ${2 * ballRadius}`,
    drawing: `<circle r="${ball.r}" stroke="${Colors.brandYellow}"/>`,
    background: 'none',
  },
};

/** Android takes only its shape. */
const NOTIFICATION = `\
<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp"
    android:viewportWidth="84" android:viewportHeight="84">
  <group android:translateY="1">
    <path android:pathData="${letters.k}"
        android:strokeColor="#fff" android:strokeWidth="${strokeWidth}"
        android:strokeLineCap="round" android:strokeLineJoin="round"/>
    <path android:pathData="M57 20a11 11 0 1 0 22 0a11 11 0 1 0 -22 0"
        android:strokeColor="#fff" android:strokeWidth="9"/>
  </group>
</vector>
`;

async function draw() {
  writeFileSync('assets/launcher/notification.xml', NOTIFICATION);
  const browser = await chromium.launch(launchOptions());
  const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
  for (const [name, { box, drawing, background }] of Object.entries(PICTURES)) {
    await page.setContent(`<svg viewBox="${box}" style="position: fixed; inset: 0; background: ${background}"
      fill="none" stroke-width="${strokeWidth}" stroke-linecap="round" stroke-linejoin="round">${drawing}</svg>`);
    await page.screenshot({ path: `assets/launcher/${name}.png`, omitBackground: true });
  }
  await browser.close();
}

void draw();
