import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { captureException } from '@/kit/reporting';
import { Box, Text } from '@/kit/ui';
import { eventResultsTvChannelSelector, useEventResultsStore } from '@/offer/results';
import {
  toHtmlText,
  toScriptValue,
  useCrashes,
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
  const url = useEventResultsStore((results) =>
    chooseChannelUrl(eventResultsTvChannelSelector(eventId)(results)),
  );
  const Stream = getPlatform(url) === PLATFORMS.YOUTUBE ? YouTubeStream : PageStream;
  return <Stream key={url} url={url} />;
}

function YouTubeStream({ url }: { url: string }) {
  const { t } = useRazoruzuTranslation();
  const videoId = useYouTube(url);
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
  return <Player src={src} height={235} script={HIDE_CONTROLS_SCRIPT} />;
}

/** Video is what Android first ends a page's process for, so a lost one is started again. */
function Player(page: Pick<WebViewProps, 'src' | 'height' | 'script'>) {
  const { t } = useRazoruzuTranslation();
  const { crashes, isGivenUp, onCrash } = useCrashes();

  if (isGivenUp) {
    return (
      <Box testID="streamError" className="px-4 py-10">
        <Text className="text-center text-base-100">
          {t('sb_live:liveEvent.liveEventStreamError')}
        </Text>
      </Box>
    );
  }
  return (
    <WebView
      key={crashes}
      {...page}
      testID="liveStream"
      title={t('sb_live:widget.stream')}
      autoplay
      leavesInBackground
      scrolls={false}
      loading={<WebViewSpinner />}
      onError={(error) => captureException(error, { tags: { type: '[Stream]' } })}
      onCrash={onCrash}
    />
  );
}
