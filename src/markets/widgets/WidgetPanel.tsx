import { type ReactNode, useRef, useState } from 'react';
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { useRazoruzuTranslation, useLanguage } from '@/app/i18n';
import { SkeletonLoader } from '@/ui/skeleton';
import {
  HEIGHT_MESSAGE,
  heightOf,
  type PageMessage,
  type PageRuns,
  usePageRuns,
  WebView,
  type WebViewHandle,
} from '@/ui/web-view';
import type { EventID } from '@/vocabulary';
import { LiveEventTrackerPostMessages, type Widget } from './widgets';

const { LOADED, ERROR } = LiveEventTrackerPostMessages;

interface WidgetPanelProps {
  widget: Widget;
  eventId: EventID;
  /** Takes the place of a page that cannot be shown. Without it the page can be asked for again. */
  fallback?: ReactNode;
}

/** A page of the operator's site, as high as it says, so that the screen scrolls past it. */
export function WidgetPanel({ fallback, ...page }: WidgetPanelProps) {
  const runs = usePageRuns();
  if (runs.hasFailed && fallback) return fallback;
  return <WidgetPage key={runs.run} {...page} runs={runs} />;
}

type WidgetPageProps = Omit<WidgetPanelProps, 'fallback'> & { runs: PageRuns };

function WidgetPage({ widget, eventId, runs }: WidgetPageProps) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const page = useRef<WebViewHandle>(null);
  const [shown, setShown] = useState<{ height?: number }>();

  const { path, skeletonHeight, script, measuringScript } = widget;
  const show = (message: PageMessage) => setShown({ height: heightOf(message) });
  const messages = {
    [LOADED]: (message: PageMessage) =>
      measuringScript ? page.current?.run(measuringScript) : show(message),
    [ERROR]: runs.onFailure,
    [HEIGHT_MESSAGE]: (message: PageMessage) => (script ?? measuringScript) && show(message),
  };

  return (
    <>
      {!shown && !runs.hasFailed && (
        <SkeletonLoader height={skeletonHeight} className="rounded-none" />
      )}
      <WebView
        ref={page}
        src={`${WEBAPP_DOMAIN}${path}?eventId=${encodeURIComponent(eventId)}&lang=${language}`}
        title={t(widget.title)}
        // A view without any height is not laid out, and its page could not measure itself. One that
        // has loaded without telling its height keeps the skeleton's.
        height={shown ? shown.height || skeletonHeight : 1}
        scrolls={false}
        autoplay={widget.autoplay}
        leavesInBackground={widget.autoplay}
        script={script}
        messages={messages}
        runs={runs}
        testID={path.split('/').at(-1)}
      />
    </>
  );
}
