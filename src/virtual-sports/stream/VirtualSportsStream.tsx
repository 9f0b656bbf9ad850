/*
 * Shows the stream widget in a web view, with a sound button over it and an error view in its
 * place when it fails. Three layers divide the work: the outer one finds the page for the address,
 * the middle one follows failures and retries, and the inner one holds the sound, the load count
 * and the height. The outer two restart the inner one by changing a key, which resets all its
 * state, so the sound is muted again.
 */
import { useEffect, useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { settings } from '@/app/settings';
import { useBackground } from '@/kit/background';
import { useIsFocused } from '@/kit/focus';
import { AnimatedBox } from '@/kit/motion';
import { captureException } from '@/kit/reporting';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Mute, Unmute } from '@/ui/icons';
import { LoadingFailed } from '@/ui/status';
import {
  type PageRuns,
  usePageRuns,
  WebView,
  type WebViewHandle,
  WebViewSpinner,
} from '@/ui/web-view';
import {
  getWidgetPage,
  MUTE_VIDEO_SCRIPT,
  UNMUTE_VIDEO_SCRIPT,
  type WidgetPage,
} from './page/widgetPage';

const NATIVE_MIN_HEIGHT = 200;
const LOADING_OPACITY = 0.35;
const HEIGHT_SPRING = { damping: 1000, stiffness: 1000 };
const FADE = { duration: 250 };
const PRESSED = { opacity: 0.8 };

/** The widget adds its video late and replaces it at will. Each delay counts from the start. */
const NATIVE_MUTE_RETRY_DELAYS = [200, 500, 1000, 2000, 3000, 5000, 8000, 12000];

/** The provider's widget. It starts afresh, muted, for each address and each return to the app. */
export function VirtualSportsStream({ url }: { url: string }) {
  const isBackground = useBackground();
  const [app, setApp] = useState({ isBackground, returns: 0 });
  // Set during render, so React renders again with the new count before any child does. Going to
  // the background leaves `returns` at 0, say, and coming back makes it 1, which changes the key
  // below.
  if (app.isBackground !== isBackground)
    setApp({ isBackground, returns: app.returns + (isBackground ? 0 : 1) });

  const page = getWidgetPage(url, settings.virtualSportsClientId);
  if (!page) return <VirtualSportsNoStream />;
  return <WidgetStream key={`${url}:${app.returns}`} page={page} />;
}

function WidgetStream({ page }: { page: WidgetPage }) {
  const runs = usePageRuns();
  if (runs.hasFailed) return <VirtualSportsNoStream onRetry={runs.retry} />;
  // A new run mounts the widget afresh: muted, no loads counted, at the minimum height and dimmed.
  return <PlayingWidget key={runs.run} page={page} runs={runs} />;
}

function PlayingWidget({ page, runs }: { page: WidgetPage; runs: PageRuns }) {
  const { t } = useRazoruzuTranslation();
  const isFocused = useIsFocused();
  const view = useRef<WebViewHandle>(null);
  const [isMuted, setMuted] = useState(true);
  // Zero hides the sound button until the page has loaded. Each further load raises the count and
  // so restarts the sound effect.
  const [loads, setLoads] = useState(0);
  const height = useSharedValue(NATIVE_MIN_HEIGHT);
  const opacity = useSharedValue(LOADING_OPACITY);
  const frame = useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));

  // `loads` is not read here but must stay a dependency: a page that has just loaded knows nothing
  // of the setting and needs it sent again. After a loss of focus the ref is already empty, so the
  // closing mute reaches no page.
  useEffect(() => {
    if (!isFocused) return undefined;
    return keepSound(isMuted, (script) => view.current?.run(script));
  }, [isFocused, isMuted, loads]);

  function resize(pageHeight: number) {
    // A page of 150 still gets 200, one of 480 gets 480. The first height reported also ends the
    // dimming.
    height.set(withSpring(Math.max(pageHeight, NATIVE_MIN_HEIGHT), HEIGHT_SPRING));
    opacity.set(withTiming(1, FADE));
  }

  // Out of focus the page is discarded. Its room stays, or the list under it would jump.
  return (
    <AnimatedBox testID="virtual-sports-stream" className="w-full overflow-hidden" style={frame}>
      {isFocused && (
        <WebView
          ref={view}
          autoplay
          leavesInBackground
          allowsMixedContent
          src={page}
          title={t('sb_live:widget.stream')}
          loading={<WebViewSpinner />}
          messages={{
            onLoad: () => setLoads((count) => count + 1),
            'widget-load-error': runs.onFailure,
          }}
          onUnreadable={reportUnreadable}
          onHeight={resize}
          runs={runs}
        />
      )}
      {isFocused && loads > 0 && (
        <TouchableView
          testID="virtual-sports-sound"
          aria-label={t(isMuted ? 'sb_virtualSports:unmute' : 'sb_virtualSports:mute')}
          pressedStyle={PRESSED}
          onPress={() => setMuted(!isMuted)}
          className="absolute top-2 right-2 size-10 items-center justify-center rounded-full bg-black/60"
        >
          {isMuted ? <Mute width={24} height={24} /> : <Unmute width={24} height={24} />}
        </TouchableView>
      )}
    </AnimatedBox>
  );
}

/** There is no way on from an address that names no widget. */
function VirtualSportsNoStream({ onRetry }: { onRetry?: () => void }) {
  const { t } = useRazoruzuTranslation();
  const title = t('sb_live:liveEvent.liveEventStreamError');
  return (
    <Box testID="virtual-sports-no-stream" className="h-75 w-full justify-center bg-base-900 p-4">
      {onRetry ? (
        <LoadingFailed title={title} onRetry={onRetry} />
      ) : (
        <Text className="text-center text-xl text-white">{title}</Text>
      )}
    </Box>
  );
}

/**
 * Sends the setting several times, since the widget adds its video late. The returned function ends
 * that and mutes the page.
 */
function keepSound(isMuted: boolean, run: (script: string) => void) {
  // Runs at once and then after each delay, nine times in all, the last after twelve seconds.
  const apply = () => run(isMuted ? MUTE_VIDEO_SCRIPT : UNMUTE_VIDEO_SCRIPT);
  apply();
  const timers = NATIVE_MUTE_RETRY_DELAYS.map((delayMs) => setTimeout(apply, delayMs));
  return () => {
    // Timers go first, or a pending repeat could undo the mute that follows. When the customer
    // turns the sound on, this mute runs before the new call sends its unmute, so the later one
    // wins.
    timers.forEach((timer) => clearTimeout(timer));
    run(MUTE_VIDEO_SCRIPT);
  };
}

function reportUnreadable(error: unknown) {
  captureException(error, { tags: { component: 'VirtualSportsStream.native' } });
}
