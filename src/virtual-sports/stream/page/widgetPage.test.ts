/*
 * Runs the text of `getWidgetPage` in jsdom and checks what the page does with the widget and what
 * it tells the app. `openPage` builds the window, gives it a bridge that collects posted messages
 * in `said`, and returns handles to its parts. A test then plays the provider: it defines
 * `vsmobile` and fires the script's load event. Timers are faked, so delays can be checked to the
 * millisecond. The page runs the compiled text, so a change to `pageScript.ts` shows here only
 * once that has been compiled again.
 */
import { JSDOM, VirtualConsole } from 'jsdom';
import { getWidgetPage, MUTE_VIDEO_SCRIPT, UNMUTE_VIDEO_SCRIPT } from './widgetPage';

const LOADER = 'https://video.example/ls/mobile/?/client/pl/page/vsmobile';
const PLAYER = '<div class="flowplayer"></div><div id="playButtonContainer"></div>';

const FAILURE = expect.objectContaining({ type: 'widget-load-error' });

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick'] }));
afterEach(() => jest.useRealTimers());

/** Runs the document's text, as a web view would, up to where the provider's script is fetched. */
async function openPage(url = LOADER) {
  const said: unknown[] = [];
  const { window } = new JSDOM(getWidgetPage(url, 77)?.html, {
    runScripts: 'dangerously',
    virtualConsole: new VirtualConsole().on('jsdomError', (error) => said.push(error)),
  });
  // The inline script has run by now, but `post` looks for the bridge at each call, so setting it
  // here is early enough.
  window.ReactNativeWebView = { postMessage: (text: string) => said.push(JSON.parse(text)) };
  // The page's own load listener was added first, so the provider's script element is in the head
  // once this resolves.
  await new Promise((resolve) => window.addEventListener('load', resolve));

  const container = window.document.getElementById('vs-widget-container') as HTMLElement;
  const script = window.document.head.querySelector('script') as HTMLScriptElement;
  const init = jest.fn();
  const loadScript = () => script.dispatchEvent(new window.Event('load'));
  const defineProvider = () => (window.vsmobile = { init });

  /** Gives the options that the widget got. */
  function startWidget(html = '') {
    defineProvider();
    loadScript();
    container.innerHTML = html;
    // The first look for the provider runs within the load event, so `init` has been called
    // without any timer moving.
    return init.mock.calls[0][1];
  }
  return { window, container, script, said, init, loadScript, defineProvider, startWidget };
}

// `https:a` is refused for its missing slashes, although a URL parser would accept it;
// `#sport=vbl` leaves nothing before the `#`.
test.each([
  '',
  '#sport=vbl',
  '/widget.js',
  'javascript:alert(1)',
  'file:///sdcard/a.js',
  'https:a',
])('there is no page for "%s"', (url) => expect(getWidgetPage(url, 77)).toBeUndefined());

// `URLSearchParams` drops a leading `?`, so both spellings give `vbl`, and a suffix that is
// already there is not added twice. The last row must arrive as plain text, quotes and closing tag
// included.
test.each([
  ['', 'vflm'],
  ['#sport=vbl', 'vbl'],
  ['#?sport=vbl', 'vbl'],
  ['#sport=vbl.widget-mobile', 'vbl'],
  [`#sport='"</script><script>alert(1)//`, `'"</script><script>alert(1)//`],
])('the fragment "%s" starts the widget with its sport', async (fragment, code) => {
  const page = await openPage(LOADER + fragment);
  page.startWidget().onLoad();

  expect(page.window.document.baseURI).toBe('https://video.example/');
  expect(page.script.src).toBe(LOADER);
  expect(page.init).toHaveBeenCalledWith(
    '#vs-widget-container',
    expect.objectContaining({
      sport: `${code}.widget-mobile`,
      clientId: 77,
      showUnsupportedDeviceWarning: false,
    }),
  );
  expect(page.said).toEqual([{ type: 'onLoad', data: {} }]);
});

test('an address cannot break out of the script', async () => {
  const url = `${LOADER}?a=</script><script>alert("1")</script>`;
  const { script, said } = await openPage(url);
  expect(script.getAttribute('src')).toBe(url);
  // An `alert` that ran would show here: jsdom reports it as not implemented, and `said` collects
  // such errors too.
  expect(said).toEqual([]);
});

// The last look comes at 900 ms, so 850 is in time and 950 is not. Both rows end in one failure,
// for different reasons: the started widget never shows its live panel, the late provider is never
// started.
test.each([
  [850, 1],
  [950, 0],
])('a provider that appears after %i ms is started %i times', async (delayMs, starts) => {
  const page = await openPage();
  page.loadScript();
  jest.advanceTimersByTime(delayMs);
  page.defineProvider();
  jest.advanceTimersByTime(20_000);
  expect(page.init).toHaveBeenCalledTimes(starts);
  expect(page.said).toEqual([FAILURE]);
});

test('a provider whose script cannot be fetched is given up at once', async () => {
  const { window, script, said } = await openPage();
  script.dispatchEvent(new window.Event('error'));
  expect(said).toEqual([FAILURE]);
});

test.each([
  ['<p class="vsm-livepanel-live"></p>', []],
  ['<p></p>', [FAILURE]],
])('15 s after the start the page looks for the live panel in %s', async (html, messages) => {
  const page = await openPage();
  page.startWidget(html);
  jest.advanceTimersByTime(14_999);
  expect(page.said).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(page.said).toEqual(messages);
});

describe('the play button', () => {
  async function watchButton() {
    const page = await openPage();
    const { setEvents } = page.startWidget(PLAYER);
    const [player, button] = page.container.children as unknown as [HTMLElement, HTMLElement];
    const startMs = Date.now();
    const presses: number[] = [];
    button.onclick = () => presses.push(Date.now() - startMs);
    setEvents('', { round: 1 });
    return { ...page, setEvents, player, button, presses };
  }

  test('is pressed nine times at most, and new events start the attempts anew', async () => {
    const { setEvents, presses, said } = await watchButton();
    expect(said).toEqual([{ type: 'setEvents', data: { round: 1 } }]);
    jest.advanceTimersByTime(1000);
    setEvents('', {});
    jest.advanceTimersByTime(60_000);
    // The first run presses at 200 and 700, and the events at 1000 end it before its press at
    // 1700. The second counts from 1000: 1200, 1700, 2700 and so on to 34200, nine presses.
    expect(presses).toEqual([200, 700, 1200, 1700, 2700, 4200, 6200, 9200, 14200, 22200, 34200]);
  });

  test('is waited for while it is hidden, and left alone once the video plays', async () => {
    const { button, player, presses } = await watchButton();
    button.style.display = 'none';
    jest.advanceTimersByTime(1000);
    button.style.display = '';
    jest.advanceTimersByTime(1000);
    player.dataset.status = 'is-ready is-playing';
    jest.advanceTimersByTime(60_000);
    // The looks at 200 and 700 find the button hidden, and the one at 1700 presses it. The next,
    // at 3200, reads `is-playing` from the player's status and ends the run.
    expect(presses).toEqual([1700]);
  });
});

test('a video stays silent, whatever the widget does, until the app allows sound', async () => {
  const { window, container, startWidget } = await openPage();
  const sounds = async () => {
    // Mutation observers report in a microtask; this wait lets the guard act before the values are
    // read.
    await Promise.resolve();
    // Gives false for a muted video and the volume for an audible one.
    return Array.from(container.querySelectorAll('video'), ({ muted, volume }) => !muted && volume);
  };

  startWidget('<div><video></video></div>');
  expect(await sounds()).toEqual([false]);
  Object.assign(container.querySelector('video') ?? {}, { muted: false, volume: 1 });
  expect(await sounds()).toEqual([false]);

  expect(window.eval(UNMUTE_VIDEO_SCRIPT)).toBe(true);
  container.append(window.document.createElement('video'));
  // The second video was added after the unmuting and keeps its sound, because the flag still
  // holds the guard back.
  expect(await sounds()).toEqual([1, 1]);

  window.eval(MUTE_VIDEO_SCRIPT);
  container.append(window.document.createElement('video'));
  expect(await sounds()).toEqual([false, false, false]);
});

test("the widget's wish for a height is met and passed on; other messages are ignored", async () => {
  const { window, container, said } = await openPage();
  const wishes = [{ height: 240 }, {}].map((data) => ({ type: 'rgs-height-change', data }));
  // Both forms are taken, JSON text and plain object. The rest are a text that parses to null,
  // null itself, broken JSON and a foreign type.
  for (const data of [JSON.stringify(wishes[0]), wishes[1], 'null', null, '{', { type: 'other' }])
    window.dispatchEvent(new window.MessageEvent('message', { data }));

  // The second wish has no height and so leaves the 240 px standing, yet it is passed on like the
  // first.
  expect(container.style.height).toBe('240px');
  expect(said).toEqual(wishes);
});
