import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { measureContrast } from './pictureContrast';

type Findings = Awaited<ReturnType<AxeBuilder['analyze']>>;
type NodeResult = Findings['incomplete'][number]['nodes'][number];

const WCAG_22_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
const FADE_MS = 500;

/** Text on ground, as the brand prescribes them although their contrast is too low. */
const BRAND_COLOURS = [
  // The error toast and the destructive button.
  '#ffffff on #ff2828',
  // The green button while a finger is on it, in either theme.
  '#011420 on #205628',
  '#0a191a on #205628',
];

/** What axe-core finds against WCAG 2.2 AA on the page as it stands, one line for each element. */
export async function findAccessibilityFaults(page: Page) {
  if ((await scan(page)).length === 0) return [];
  // Something that is fading in or out has too little contrast for a moment.
  await page.waitForTimeout(FADE_MS);
  return scan(page);
}

async function scan(page: Page) {
  const { violations, incomplete } = await new AxeBuilder({ page })
    .options({
      resultTypes: ['violations', 'incomplete'],
      rules: { 'aria-dialog-name': { enabled: true } },
      preload: false,
    })
    .withTags(WCAG_22_AA)
    // Spares a second page for each scan; it is needed only for frames of other origins.
    .setLegacyMode()
    .analyze();
  const undecided = (rule: string) =>
    incomplete
      .filter(({ id }) => id === rule)
      .flatMap(({ nodes }) => nodes)
      // What stands in a frame is somebody else's page.
      .filter(({ target }) => target.length === 1);

  return [
    ...violations.flatMap(({ id, nodes }) =>
      nodes
        .filter(({ any: [check] }) => !(id === 'color-contrast' && isBrandColour(check?.data)))
        .map((node) => describe(id, node)),
    ),
    // axe cannot tell whether a sheet keeps the focus from the page behind it, unless that is
    // inert.
    ...undecided('aria-hidden-focus').map((node) => describe('aria-hidden-focus', node)),
    ...(await findPaleTexts(page, undecided('color-contrast'))),
  ];
}

/** axe measures no contrast with a picture. */
async function findPaleTexts(page: Page, nodes: NodeResult[]) {
  if (nodes.length === 0) return [];
  const texts = await measureContrast(
    page,
    nodes.map(({ target }) => String(target)),
  );
  return nodes.flatMap((node, index) => {
    const text = texts[index];
    const expected = parseFloat(node.any[0]?.data.expectedContrastRatio);
    if (!text || text.contrast >= expected || isBrandColour(text)) return [];
    const { contrast, fgColor, bgColor } = text;
    return `${describe('color-contrast', node)}\n  ${contrast.toFixed(2)} of ${expected}: ${fgColor} on ${bgColor}`;
  });
}

const describe = (id: string, { html, failureSummary }: NodeResult) =>
  `${id}: ${html.slice(0, 300)}\n${failureSummary}`;

function isBrandColour(colours?: { fgColor?: string; bgColor?: string }) {
  return BRAND_COLOURS.includes(`${colours?.fgColor} on ${colours?.bgColor}`);
}
