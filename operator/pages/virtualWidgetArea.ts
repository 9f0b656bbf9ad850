/*
 * Serves a script that defines `window.vsmobile`, whose `init` fills a container of the app's page
 * with a still scene under a play button. A click on the button marks the player as playing,
 * removes the button and sets the scene in motion. The panels are drawn once, when the module
 * loads, and travel inside the script.
 */
import type { Area } from '../frame/area';
import { content, route } from '../frame/http/route';
import { court, pitch } from './scenes';

/**
 * The panel's style and the height message both use this number, so the announced height stays
 * that of the panel.
 */
const HEIGHT = 240;

// The scene stands for the picture. The video has no source: it is there to be muted.
const panel = (scene: string) => `
  <div class="vsm-livepanel-live" style="position: relative; height: ${HEIGHT}px">
    <style>.flowplayer, .flowplayer svg { display: block; width: 100%; height: 100% }</style>
    <div class="flowplayer">${scene}<video hidden></video></div>
    <div class="vsm-livepanel-video-overlay-faded" style="position: absolute; inset: 0; background: #000c"></div>
    <div id="playButtonContainer" style="position: absolute; inset: 0; display: grid; place-items: center; background: #0006">
      <svg width="56" height="56" viewBox="0 0 24 24" aria-hidden="true"><path d="M7 4l13 8-13 8z" fill="#fff"/></svg>
    </div>
  </div>`;

const PANELS = { basketball: panel(court('Transmisja')), football: panel(pitch('Transmisja')) };

/**
 * `JSON.stringify` turns the panels into a literal, with their quotes and line breaks escaped. A
 * sport that starts with `vbl` gets the basketball panel, any other the football one. The markup
 * must be in place before its elements are looked up, and the app hears `onLoad` when the button
 * already works. The options must bring `sport`, `onLoad` and `setEvents`, or `init` throws.
 */
const WIDGET = `window.vsmobile = {
  init(selector, options) {
    const panels = ${JSON.stringify(PANELS)};
    const container = document.querySelector(selector);
    container.innerHTML = options.sport.startsWith('vbl') ? panels.basketball : panels.football;
    const player = container.querySelector('.flowplayer');
    const scene = player.querySelector('svg');
    const button = container.querySelector('#playButtonContainer');
    scene.pauseAnimations();
    button.onclick = () => {
      player.classList.add('is-playing');
      button.remove();
      scene.unpauseAnimations();
    };
    options.onLoad();
    options.setEvents('', {});
    postMessage({ type: 'rgs-height-change', data: { height: ${HEIGHT} } }, '*');
  },
};`;

/** The video provider's script, which draws the stream of a virtual league into the app's page. */
export function virtualWidgetArea() {
  return {
    routes: [
      route('GET', '/pages/virtual/widget.js', () =>
        content('text/javascript; charset=utf-8', WIDGET),
      ),
    ],
  } satisfies Area;
}
