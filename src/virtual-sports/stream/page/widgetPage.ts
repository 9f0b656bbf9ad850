/*
 * Builds the HTML document in which the provider's widget runs, and the two scripts that mute and
 * unmute its videos later. The page's code comes as text from `compiledScript.json`, and
 * `toPageScript` adds one call with its values to it. The container's id ties markup, styles and
 * scripts together.
 */
import { parseAddress } from '@/kit/data';
import { toHtmlText, toScriptValue } from '@/platform/pageText';
import compiled from './compiledScript.json';
import type * as PageScript from './pageScript';

export interface WidgetPage {
  html: string;
  /** The provider's origin, which the page counts as coming from. */
  baseUrl: string;
}

const WIDGET_CONTAINER = 'vs-widget-container';
const DEFAULT_SPORT = 'vflm';
const MOBILE_SUFFIX = '.widget-mobile';

/** The provider's overlays, which would cover a phone's small video. */
const HIDDEN_SELECTORS = [
  '.vsm-timeline',
  '.vsm-timeline-container',
  '.vsm-livepanel-timeline-placeholder',
  '.vsm-livepanel-video-overlay-opaque-background',
  '.vsm-livepanel-video-overlay-match',
  '.vsm-scoreworm-container',
  '.vsm-livepanel-overlay-scoreboard',
  '.vsm-livepanel-video-overlay-scoreboard-team',
  '.vsm-livepanel-video-overlay-scoreboard-result',
  '.vsm-livepanel-video-overlay-faded',
  '.vsm-progress-bar',
  '.vsm-progress',
];

const CONTAINER = `#${WIDGET_CONTAINER}`;
/**
 * Matches a piece of the class name: `vsm-livepanel-live` falls under "livepanel".
 */
const FULL_WIDTH_PARTS = ['widget', 'container', 'livepanel', 'video', 'content'].map(
  (word) => `${CONTAINER} [class*="${word}"]`,
);

const STYLE = `
* { margin: 0; padding: 0; box-sizing: border-box }
html, body { width: 100%; height: 100%; overflow: hidden; background: #07293a }
${CONTAINER} { min-width: 100% !important; overflow: hidden !important; background: #07293a }
${CONTAINER}, ${CONTAINER} > *, ${FULL_WIDTH_PARTS.join(', ')} {
  width: 100% !important; max-width: 100% !important; box-sizing: border-box !important
}
#vsmNavigationBar { top: 0 !important }
${HIDDEN_SELECTORS.join(', ')} { display: none !important }
video { object-fit: contain !important; width: 100% !important; max-width: 100% !important }`;

/**
 * Built while the module loads, so `WIDGET_CONTAINER` must be defined above.
 */
export const MUTE_VIDEO_SCRIPT = toPageScript('muteVideos', { containerId: WIDGET_CONTAINER });
export const UNMUTE_VIDEO_SCRIPT = toPageScript('unmuteVideos', { containerId: WIDGET_CONTAINER });

/** Our document around the provider's widget. None for anything but an absolute http(s) address. */
export function getWidgetPage(url: string, clientId: number): WidgetPage | undefined {
  // The fragment is meant for us: `…/vsmobile#sport=vbl` loads `…/vsmobile` and leaves `sport=vbl`
  // to be read below.
  const [scriptUrl = '', fragment = ''] = url.split('#');
  // The pattern is needed beside the parser, which may complete an address such as `https:a`. The
  // origin drops the path.
  const baseUrl = /^https?:\/\/[^/\s]/i.test(scriptUrl) && parseAddress(scriptUrl)?.origin;
  if (!baseUrl) return undefined;

  // With `||`, a `sport=` without a value gets the default too.
  const code = new URLSearchParams(fragment).get('sport') || DEFAULT_SPORT;
  const sport = code.endsWith(MOBILE_SUFFIX) ? code : code + MOBILE_SUFFIX;
  const values = { containerId: WIDGET_CONTAINER, scriptUrl, sport, clientId };
  const html = `<!DOCTYPE html>
<html>
<head>
<base href="${toHtmlText(baseUrl)}/">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=5, user-scalable=yes">
<style>${STYLE}</style>
</head>
<body>
<div id="${WIDGET_CONTAINER}"></div>
<script>${toPageScript('startPage', values)}</script>
</body>
</html>`;
  return { html, baseUrl };
}

/** The text of one call into `pageScript.ts`. The web view wants an injected script to end in true. */
function toPageScript<Name extends keyof typeof PageScript>(
  name: Name,
  values: Parameters<(typeof PageScript)[Name]>[0],
) {
  // The function around the source keeps its names out of the page's globals, so several of these
  // scripts can run in one page without declaring a name twice.
  return `(function () {\n${compiled.source}\n${name}(${toScriptValue(values)});\n})();\ntrue;`;
}
