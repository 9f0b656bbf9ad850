// Runs in the widget's page, never in the app, and so imports nothing. The phone's engine keeps no
// function's source: after a change, `npm run widget-script` compiles this into compiledScript.json.
// oxlint-disable no-restricted-globals

interface Container {
  /**
   * The id without a `#`: `getElementById` takes it as it stands, and `startWidget` puts the `#`
   * before it for the provider's selector.
   */
  containerId: string;
}

interface WidgetValues extends Container {
  scriptUrl: string;
  sport: string;
  clientId: number;
}

/** What the provider's script puts on the window. */
interface Provider {
  init(selector: string, options: object): void;
}

declare const window: Window & {
  /**
   * The guard mutes unless this is exactly false, so an unset flag counts as muted. It lives on
   * the window because the app's later scripts are separate texts that share nothing else with
   * this one.
   */
  __vsStreamMuted?: boolean;
  vsmobile?: Provider;
  ReactNativeWebView?: { postMessage(text: string): void };
};

const LOAD_TIMEOUT_MS = 15000;
const PROVIDER_LOOKS = 10;
const PROVIDER_LOOK_MS = 100;

/** Each counts from the attempt before. */
const AUTOPLAY_CLICK_RETRY_DELAYS = [200, 500, 1000, 1500, 2000, 3000, 5000, 8000, 12000];

const MEDIA_EVENTS = [
  'canplay',
  'canplaythrough',
  'loadedmetadata',
  'play',
  'playing',
  'volumechange',
];

export function startPage(values: WidgetValues) {
  window.__vsStreamMuted = true;
  const container = document.getElementById(values.containerId);
  if (!container) return;

  window.addEventListener('message', ({ data }) => relayHeight(container, data));
  // Stands before the provider is loaded, so that the first video the widget adds already finds
  // the guard in place.
  guardSilence(container);
  const start = () => loadProvider(values.scriptUrl, (vs) => startWidget(vs, container, values));
  // While the document is still being parsed the provider waits for the load event; after that it
  // starts at once, as the event may have passed.
  if (document.readyState === 'loading') window.addEventListener('load', start);
  else start();
}

export function muteVideos({ containerId }: Container) {
  window.__vsStreamMuted = true;
  // The guard acts on changes only; videos that are already playing need this pass.
  videosIn(document.getElementById(containerId)).forEach(mute);
}

export function unmuteVideos({ containerId }: Container) {
  // The writes below wake the guard through `volumechange` and the `muted` attribute. With the
  // flag at false it lets them stand.
  window.__vsStreamMuted = false;
  for (const video of videosIn(document.getElementById(containerId))) {
    video.muted = false;
    video.volume = 1;
    video.defaultMuted = false;
    video.removeAttribute('muted');
  }
}

function post(type: string, data: unknown) {
  const text = JSON.stringify({ type, data });
  // In a native web view the bridge takes the text, in an iframe the parent window does. A page
  // that is its own parent sends nothing.
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (window.parent !== window) window.parent.postMessage(text, '*');
}

const postFailure = (message: string) => post('widget-load-error', { message });

function relayHeight(container: HTMLElement, received: unknown) {
  let message;
  try {
    message = typeof received === 'string' ? JSON.parse(received) : received;
  } catch {
    // Text that is not JSON belongs to somebody else's message and is dropped silently.
    return;
  }
  // The text `null` parses to null, hence the `?.`.
  if (message?.type !== 'rgs-height-change') return;
  // A missing or zero height leaves the container as it is, but the message is still passed on.
  if (message.data?.height) container.style.height = `${message.data.height}px`;
  post(message.type, message.data);
}

/** The widget adds videos and turns their sound on by itself. */
function guardSilence(container: HTMLElement) {
  function guard(node: EventTarget | null) {
    if (window.__vsStreamMuted !== false) videosIn(node).forEach(mute);
  }

  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      if (type === 'attributes') guard(target);
      else addedNodes.forEach(guard);
    }
  }).observe(container, {
    subtree: true,
    childList: true,
    attributeFilter: ['data-status', 'muted', 'src'],
  });
  // Media events do not bubble.
  for (const type of MEDIA_EVENTS)
    container.addEventListener(type, ({ target }) => guard(target), true);
  // The observer tells only of later changes, so what the container holds already is checked here.
  guard(container);
}

function videosIn(node: EventTarget | null) {
  // `querySelectorAll` finds descendants only, so a video that is itself the changed node is
  // returned here. Text nodes end in the empty list.
  if (node instanceof HTMLVideoElement) return [node];
  return node instanceof Element ? Array.from(node.querySelectorAll('video')) : [];
}

/** Writes only what differs: each write wakes the guard again. */
function mute(video: HTMLVideoElement) {
  if (!video.hasAttribute('playsinline')) video.setAttribute('playsinline', '');
  // This is the attribute "muted" too.
  if (!video.defaultMuted) video.defaultMuted = true;
  if (!video.muted) video.muted = true;
  if (video.volume !== 0) video.volume = 0;
}

function loadProvider(scriptUrl: string, onReady: (provider: Provider) => void) {
  // Ten looks with nine pauses: the first runs within the script's load event, the last 900 ms
  // later, and that one posts the failure.
  function look(looksLeft: number) {
    if (window.vsmobile) onReady(window.vsmobile);
    else if (looksLeft > 1) setTimeout(() => look(looksLeft - 1), PROVIDER_LOOK_MS);
    else fail();
  }
  const fail = () => postFailure('The provider’s script did not load');

  const script = document.createElement('script');
  script.src = scriptUrl;
  script.async = true;
  script.onload = () => look(PROVIDER_LOOKS);
  script.onerror = fail;
  document.head.appendChild(script);
}

function startWidget(provider: Provider, container: HTMLElement, values: WidgetValues) {
  // Counts from the start of the widget and is never cancelled. Only the live panel's presence at
  // that moment decides, whether or not `onLoad` has been called.
  setTimeout(() => {
    if (container.querySelector('.vsm-livepanel-live')) return;
    postFailure('Virtual Sports widget did not load within timeout');
  }, LOAD_TIMEOUT_MS);

  let stopPressing: (() => void) | undefined;
  provider.init(`#${values.containerId}`, {
    sport: values.sport,
    showUnsupportedDeviceWarning: false,
    clientId: values.clientId,
    onLoad: () => post('onLoad', {}),
    setEvents(_: unknown, events: unknown) {
      // Ends the run that is still waiting; otherwise two runs would press side by side.
      stopPressing?.();
      stopPressing = keepPressingPlay(container);
      post('setEvents', events);
    },
  });
}

/** The widget knows no autoplay. Returns what ends the attempts. */
function keepPressingPlay(container: HTMLElement) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function schedule(attempt: number, hasPressed: boolean) {
    // The nine delays serve attempts 0 to 8, the last of them 33.2 s after the run began.
    if (attempt === AUTOPLAY_CLICK_RETRY_DELAYS.length) return;
    timer = setTimeout(() => {
      const button = document.getElementById('playButtonContainer');
      // A missing button ends the run only if the attempt just before pressed it; otherwise it may
      // simply not have been added yet.
      if (isPlaying(container) || (hasPressed && !button)) return;
      const canPress = button instanceof HTMLDivElement && isPressable(button);
      // Before the press, which may start the next run at once and must then end this one.
      schedule(attempt + 1, canPress);
      if (canPress) button.click();
    }, AUTOPLAY_CLICK_RETRY_DELAYS[attempt]);
  }

  schedule(0, false);
  // `timer` is read when this is called, so it clears the newest wait and not the first one.
  return () => clearTimeout(timer);
}

/**
 * Any one sign is enough: the first video is not paused, or the player says so in its class or its
 * `data-status`. Without a video and a player the result is undefined, which counts as not
 * playing.
 */
function isPlaying(container: HTMLElement) {
  const player = container.querySelector('.flowplayer');
  return (
    container.querySelector('video')?.paused === false ||
    player?.classList.contains('is-playing') ||
    player?.getAttribute('data-status')?.includes('is-playing')
  );
}

function isPressable(button: HTMLElement) {
  const { display, visibility, pointerEvents } = getComputedStyle(button);
  return (
    !button.hidden && display !== 'none' && visibility !== 'hidden' && pointerEvents !== 'none'
  );
}
