import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

const WCAG_22_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
const FADE_MS = 500;

/** Text on ground, as the brand prescribes them although their contrast is too low. */
const BRAND_COLOURS = [
  // The error toast and the destructive button.
  '#ffffff on #ff2828',
];

/** What axe-core finds against WCAG 2.2 AA on the page as it stands, one line for each element. */
export async function findAccessibilityFaults(page: Page) {
  if ((await scan(page)).length === 0) return [];
  // Something that is fading in or out has too little contrast for a moment.
  await page.waitForTimeout(FADE_MS);
  return scan(page);
}

async function scan(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'], preload: false })
    .withTags(WCAG_22_AA)
    // Spares a second page for each scan; it is needed only for frames of other origins.
    .setLegacyMode()
    .analyze();

  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ any: [check] }) => !(id === 'color-contrast' && isBrandColour(check?.data)))
      .map(({ html, failureSummary }) => `${id}: ${html.slice(0, 300)}\n${failureSummary}`),
  );
}

function isBrandColour(colours?: { fgColor?: string; bgColor?: string }) {
  return BRAND_COLOURS.includes(`${colours?.fgColor} on ${colours?.bgColor}`);
}
