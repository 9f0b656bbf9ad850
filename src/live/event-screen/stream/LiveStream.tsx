/*
 * Picks one address among an event's TV channels and plays it in a web view. YouTube addresses are
 * first resolved to a video id and embedded in a small page built here; other addresses are opened
 * directly, through their platform's player where there is one. Both ways end in the same Player,
 * which sets the titles, the spinner and the error reports.
 */
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { captureException } from '@/kit/reporting';
import { eventResultsTvChannelSelector, useEventResultsStore } from '@/offer/results';
import {
  toHtmlText,
  toScriptValue,
  WebView,
  type WebViewProps,
  WebViewSpinner,
} from '@/ui/web-view';
import type { EventID } from '@/vocabulary';
import {
  chooseChannelUrl,
  getPlatform,
  getPlayerUrl,
  getYouTubePlayerUrl,
  PLATFORMS,
} from './addresses';
import { useYouTube } from './useYouTube';

/**
 * Hidden by a style that is added when the script runs and once more 2000 ms later; the second run
 * gets no argument and so plans no third.
 */
const CONTROLS =
  '.vp-settings, .vp-fullscreen, .ScTransitionBase-sc-hx4quq-0, .live-informations, .video-container__controls';

/** Some players build their page well after it has loaded, hence twice. */
const HIDE_CONTROLS_SCRIPT = `(function hide(again) {
  document.head.appendChild(document.createElement('style')).textContent =
    ${toScriptValue(`${CONTROLS} { display: none !important; }`)};
  if (again) setTimeout(hide, 2000);
})(true);`;

/** Plays the best of the event's TV channels. */
export function LiveStream({ eventId }: { eventId: EventID }) {
  // The selector returns a string, so other changes in the results do not render the stream again.
  const url = useEventResultsStore((results) =>
    chooseChannelUrl(eventResultsTvChannelSelector(eventId)(results)),
  );
  // The key gives each address a fresh player, with its count of restarts back at zero.
  const Stream = getPlatform(url) === PLATFORMS.YOUTUBE ? YouTubeStream : PageStream;
  return <Stream key={url} url={url} />;
}

function YouTubeStream({ url }: { url: string }) {
  const { t } = useRazoruzuTranslation();
  const videoId = useYouTube(url);
  // Also the state during a look-up and after a failed one: nothing is drawn.
  if (!videoId) return null;

  // In a frame of our own page: the player refuses to start without the site that embeds it.
  const html = `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1">
    <iframe src="${toHtmlText(getYouTubePlayerUrl(videoId))}" title="${toHtmlText(t('sb_live:widget.stream'))}"
      allow="autoplay; encrypted-media" style="position: fixed; top: 0; left: 0; width: 100%; height: 100%; border: 0"></iframe>`;
  return <Player src={{ html, baseUrl: WEBAPP_DOMAIN }} height={225} />;
}

function PageStream({ url }: { url: string }) {
  const src = getPlayerUrl(url);
  if (!src) return null;
  // The script goes only to pages opened directly; the YouTube player is told by its address to
  // hide the controls.
  return <Player src={src} height={235} script={HIDE_CONTROLS_SCRIPT} />;
}

function Player(page: Pick<WebViewProps, 'src' | 'height' | 'script'>) {
  const { t } = useRazoruzuTranslation();
  return (
    <WebView
      {...page}
      testID="liveStream"
      title={t('sb_live:widget.stream')}
      failedTitle={t('sb_live:liveEvent.liveEventStreamError')}
      autoplay
      leavesInBackground
      scrolls={false}
      loading={<WebViewSpinner />}
      onError={(error) => captureException(error, { tags: { type: '[Stream]' } })}
    />
  );
}
