import { useEffect, useRef, useState } from 'react';
import {
  CHAT_COUPONS_CHANNEL,
  couponsChatHasConsumersSelector,
  couponsChatIsOnScreenSelector,
  couponsChatMissedCountSelector,
  useCouponsChatStore,
  useCouponsRoom,
} from '@/coupons';
import { Box } from '@/kit/ui';
import { type PageRuns, WebView, type WebViewHandle } from '@/ui/web-view';
import { messageReceiveScript, readRoomMessage } from './roomMessages';
import { useRoomVisit } from './useRoomVisit';

/** The page listens for coupons only a moment after it has called itself loaded. */
const READY_AFTER_MS = 500;

/**
 * How long the room stays loaded without a user: a list that mounts its cards anew, or the next
 * screen, then finds it ready.
 */
const LINGER_MS = 5000;

/** Keeps the coupons room loaded out of sight, while a bet may be shared and no room is on screen. */
export function CouponsChatWebViewManager() {
  const isNeeded = useLingering(useCouponsChatStore(couponsChatHasConsumersSelector));
  const isOnScreen = useCouponsChatStore(couponsChatIsOnScreenSelector);
  const missedCount = useCouponsChatStore(couponsChatMissedCountSelector);
  return isNeeded && !isOnScreen ? <HiddenCouponsChat key={missedCount} /> : null;
}

function useLingering(isNeeded: boolean) {
  const [isKept, setKept] = useState(isNeeded);
  if (isNeeded && !isKept) setKept(true);

  useEffect(() => {
    if (isNeeded) return undefined;
    const timer = setTimeout(() => setKept(false), LINGER_MS);
    return () => clearTimeout(timer);
  }, [isNeeded]);
  return isKept;
}

function HiddenCouponsChat() {
  const visit = useRoomVisit(CHAT_COUPONS_CHANNEL);
  if (typeof visit === 'string') return null;
  return <HiddenRoom key={visit.id} url={visit.url} runs={visit.runs} />;
}

function HiddenRoom({ url, runs }: { url: string; runs: PageRuns }) {
  const page = useRef<WebViewHandle>(null);
  const tellLoaded = useCouponsRoom(page, true);
  const [hasLoaded, setLoaded] = useState(false);

  useEffect(() => {
    if (!hasLoaded) return undefined;
    const timer = setTimeout(tellLoaded, READY_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasLoaded, tellLoaded]);

  return (
    <Box className="absolute size-0 overflow-hidden" isCovered>
      <WebView
        ref={page}
        src={url}
        title=""
        script={messageReceiveScript}
        nameOf={(message) => readRoomMessage(message)?.type}
        messages={{ loaded: () => setLoaded(true) }}
        runs={runs}
      />
    </Box>
  );
}
