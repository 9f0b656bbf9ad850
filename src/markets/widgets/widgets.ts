/*
 * Describes the operator's pages as data for WidgetPanel: where each lies, how high its skeleton
 * is and how its height becomes known. A page with neither script gives its height in the loaded
 * message; the others have a script send it as a height message.
 */
import { HEIGHT_MESSAGE, heightObserverScript } from '@/ui/web-view';

/**
 * These strings are a contract with the pages, which send them as message names.
 */
export const LiveEventTrackerPostMessages = {
  LOADED: 'liveEventTrackerLoaded',
  ERROR: 'liveEventTrackerError',
} as const;

export interface Widget {
  path: string;
  title: string;
  /**
   * Also the page's final height if it loads without telling one.
   */
  skeletonHeight: number;
  autoplay?: boolean;
  /** Runs at each load and reports heights. */
  script?: string;
  /** For a page whose own figure is not believed: runs when it says that it has loaded. */
  measuringScript?: string;
}

/**
 * Checked against Widget while the keys stay exact, so a misspelt name fails to compile.
 */
export const WIDGETS = {
  pitchTracker: {
    path: '/widgets/live-event-pitch-tracker',
    title: 'sb_live:widget.pitchTracker',
    skeletonHeight: 243,
  },
  statistics: {
    path: '/widgets/live-event-statistics',
    title: 'sb_live:widget.statistics',
    skeletonHeight: 276,
  },
  h2h: {
    path: '/widgets/live-event-h2h',
    title: 'sb_live:widget.h2h',
    skeletonHeight: 276,
    measuringScript: `window.ReactNativeWebView.postMessage(JSON.stringify({
      type: '${HEIGHT_MESSAGE}',
      height: Math.max(document.body.scrollHeight, document.documentElement.scrollHeight),
    }));`,
  },
  preview: {
    path: '/widgets/live-event-tournament-preview',
    title: 'sb_live:widget.preview',
    skeletonHeight: 276,
    script: heightObserverScript('[data-sr-height-root]'),
  },
  stream: {
    path: '/widgets/live-event-video-streaming',
    title: 'sb_live:widget.stream',
    skeletonHeight: 276,
    autoplay: true,
  },
} satisfies Record<string, Widget>;
