import { useState } from 'react';
import { FEATURES, featureTextSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { isRecord } from '@/kit/data';
import { type PageMessage, WebView } from '@/ui/web-view';
import { getVirtualSportsIframeUrl } from './addresses';

interface VirtualSportsIframeStreamProps {
  competitionId?: string;
  competitionPath?: string;
  eventId?: string;
}

const PROVIDER_MESSAGE = 'setHeight';
const RELAYED_MESSAGE = 'virtual-sports-resize';

/**
 * The provider's page reports its height to the window around its frame. Here there is no frame, so
 * the message reaches the page's own window, and this script hands it to the app.
 */
const RELAY_SCRIPT = `window.addEventListener('message', ({ data }) => {
  let message = data;
  try {
    if (typeof data === 'string') message = JSON.parse(data);
  } catch (error) {
    return;
  }
  if (!message || message.messageType !== '${PROVIDER_MESSAGE}' || !message.messageData) return;
  const height = Number(message.messageData.height);
  if (Number.isFinite(height) && height > 0)
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: '${RELAYED_MESSAGE}', height }));
});`;

/** The video provider's page of a virtual race or match. */
export function VirtualSportsIframeStream(props: VirtualSportsIframeStreamProps) {
  const { competitionId = '', competitionPath, eventId = '' } = props;
  const { t } = useRazoruzuTranslation();
  const template = useFeaturesStore(featureTextSelector(FEATURES.VIRTUAL_SPORTS_STREAM_IFRAME_URL));
  const legendsTemplate = useFeaturesStore(
    featureTextSelector(FEATURES.VIRTUAL_SPORTS_STREAM_ATP_LEGENDS_IFRAME_URL),
  );
  // A view without any height is not laid out, and its page could not measure itself.
  const [height, setHeight] = useState(1);

  const url = getVirtualSportsIframeUrl(
    eventId,
    competitionId,
    template,
    competitionPath,
    legendsTemplate,
  );
  if (!url) return null;

  function resize({ messageData, height: relayed }: PageMessage) {
    const reported = (isRecord(messageData) ? messageData.height : undefined) ?? relayed;
    const next = typeof reported === 'string' ? Number(reported) : reported;
    if (typeof next === 'number' && Number.isFinite(next) && next > 0) setHeight(next);
  }

  return (
    <WebView
      autoplay
      leavesInBackground
      src={url}
      title={t('sb_live:widget.stream')}
      failedTitle={t('sb_live:liveEvent.liveEventStreamError')}
      height={height}
      scrolls={false}
      script={RELAY_SCRIPT}
      messages={{ [PROVIDER_MESSAGE]: resize, [RELAYED_MESSAGE]: resize }}
      nameOf={({ messageType, type }) => (messageType === PROVIDER_MESSAGE ? messageType : type)}
      testID="virtual-sports-iframe-stream"
    />
  );
}
