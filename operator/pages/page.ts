/*
 * Wraps a title and a body into a complete HTML answer with a common style and a common script.
 * The script gives pages `say`, which sends a message as JSON text to the app's channel, or to the
 * parent window if there is no channel. It also gives them `height`, the height of `main` rounded
 * up to whole pixels.
 */
import { NAVY, WHITE, YELLOW } from '../content/pictures/colours';
import { type Answer, content } from '../frame/http/route';
import type { Words } from '../offer/words';

export type Language = keyof Words;

/**
 * Polish is the fallback: an absent language or an unknown one such as `de` also gives `pl`.
 */
export const languageOf = (text: string | undefined): Language => (text === 'en' ? 'en' : 'pl');

/**
 * The rules for `.line`, `.bar` and `.marked` depend on the markup of the match blocks, including
 * the order of its elements, so the two must change together.
 */
const STYLE = `
  * { box-sizing: border-box; margin: 0 }
  body { background: ${NAVY}; color: ${WHITE}; font: 13px/1.4 Inter, Roboto, sans-serif }
  main { display: grid; gap: 8px; padding: 8px }
  section { display: grid; gap: 10px; padding: 12px; border-radius: 8px; background: #061F2F }
  h1 { font-size: 12px; letter-spacing: .05em; text-transform: uppercase; color: #93B1C5 }
  svg { display: block; width: 100%; border-radius: 8px }
  a { color: ${YELLOW} }
  button { padding: 10px; border: 0; border-radius: 4px; font: inherit; font-weight: 600; background: ${YELLOW} }
  table { width: 100%; border-collapse: collapse; text-align: center }
  th { font-weight: 400; color: #93B1C5 }
  td { padding: 6px 2px; border-top: 1px solid #143245 }
  td:nth-child(2), th:nth-child(2) { text-align: left }
  .marked, .line b:nth-child(2) { color: ${YELLOW}; font-weight: 700 }
  .line { display: grid; grid-template-columns: 1fr auto 1fr; gap: 12px; align-items: center }
  .line > :last-child { text-align: right }
  .bar { display: flex; gap: 3px; height: 5px; margin-top: 4px }
  .bar i { border-radius: 3px; background: #4A9FD8 }
  .bar i:first-child { background: ${YELLOW} }`;

/** `say` is how a page speaks to the app. */
const SAY = `function say(message) {
  const text = JSON.stringify(message);
  const channel = window.WatchersChannel || window.ReactNativeWebView;
  if (channel) channel.postMessage(text);
  else parent.postMessage(text, '*');
}
const height = () => Math.ceil(document.querySelector('main').getBoundingClientRect().height);`;

/** Nothing of a request may get into `title`, `body` or `script`: they are not escaped. */
export function page(language: Language, title: string, body: string, script = ''): Answer {
  // The common script comes before the page's own in the same element, so `script` can call `say`
  // and `height` at once. It must not declare a `height` of its own: the clash would be a syntax
  // error and would take `say` away too.
  return content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="${language}"><meta charset="utf-8"><title>${title}</title>
    <meta name="viewport" content="width=device-width, initial-scale=1"><style>${STYLE}</style>
    <main data-sr-height-root>${body}</main><script>${SAY}\n${script}</script></html>`,
  );
}
