/*
 * Plays one tutorial film in a web view, from a small HTML page built around its address. Control
 * goes in through playScript, which the parent runs by means of the ref; news comes back as
 * messages that REPORT_SCRIPT posts from the page. Both find the video by the same element id.
 */
import type { Ref } from 'react';
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useTheme } from '@/ui/theme';
import { toHtmlText, usePageRuns, WebView, type WebViewHandle } from '@/ui/web-view';

/**
 * Source text for the page, not code that runs here; the id has to match the one in the html
 * below.
 */
const VIDEO = `document.getElementById('tutorial-video')`;

/** An error may have come before the script. */
const REPORT_SCRIPT = `const video = ${VIDEO};
  const say = (type) => ReactNativeWebView.postMessage(JSON.stringify({ type }));
  video.addEventListener('ended', () => say('ended'));
  video.addEventListener('error', () => say('error'));
  if (video.error) say('error');`;

/** A film that is missing, or left before it starts, refuses to play. */
export const playScript = (shouldPlay: boolean) =>
  `${VIDEO}?.${shouldPlay ? 'play().catch(() => {})' : 'pause()'}; true;`;

interface StepVideoProps {
  ref: Ref<WebViewHandle>;
  url: string;
  onEnd: () => void;
}

/** Plays by itself and without sound. */
export function StepVideo({ ref, url, onEnd }: StepVideoProps) {
  const { t } = useRazoruzuTranslation();
  const { colors } = useTheme().theme;
  // Shared by the web view and the "error" message, so a film that fails inside a loaded page is
  // handled as a failure of the page.
  const runs = usePageRuns();
  // The address is escaped because it lands inside a quoted attribute. Browsers commonly refuse to
  // start a film with sound unasked, so autoplay depends on muted, and playsinline keeps iPhones
  // from going to full screen.
  const html = `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
    <body style="margin: 0; height: 100vh; background: ${colors.dark400}">
    <video id="tutorial-video" src="${toHtmlText(url)}" style="width: 100%; height: 100%; object-fit: contain"
      playsinline webkit-playsinline preload="auto" muted autoplay></video>`;
  return (
    <WebView
      autoplay
      failedTitle={t('vm_common:tutorial.loadingFailed')}
      messages={{ ended: onEnd, error: runs.onFailure }}
      ref={ref}
      runs={runs}
      script={REPORT_SCRIPT}
      src={{ html, baseUrl: WEBAPP_DOMAIN }}
      title={t('vm_common:tutorial.video')}
    />
  );
}
