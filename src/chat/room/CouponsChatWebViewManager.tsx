import { useEffect, useRef, useState } from 'react';
import {
  CHAT_COUPONS_CHANNEL,
  couponsChatShouldMountHiddenWrapperSelector,
  useCouponsChatStore,
  useCouponsRoom,
} from '@/coupons';
import { Box } from '@/kit/ui';
import { WebView, type WebViewHandle } from '@/ui/web-view';
import { messageReceiveScript, readRoomMessage } from './roomMessages';
import { useChatUrl } from './useChatUrl';

/** The page listens for coupons only a moment after it has called itself loaded. */
const READY_AFTER_MS = 500;

/** Keeps the coupons room loaded out of sight, while a bet may be shared and no room is on screen. */
export function CouponsChatWebViewManager() {
  const isNeeded = useCouponsChatStore(couponsChatShouldMountHiddenWrapperSelector);
  return isNeeded ? <HiddenCouponsChat /> : null;
}

function HiddenCouponsChat() {
  const url = useChatUrl(CHAT_COUPONS_CHANNEL);
  const [crashes, setCrashes] = useState(0);
  if (!url) return null;
  return <HiddenRoom key={`${crashes} ${url}`} url={url} onCrash={() => setCrashes(crashes + 1)} />;
}

function HiddenRoom({ url, onCrash }: { url: string; onCrash: () => void }) {
  const page = useRef<WebViewHandle>(null);
  const tellLoaded = useCouponsRoom(page, true);
  const [hasLoaded, setLoaded] = useState(false);

  useEffect(() => {
    if (!hasLoaded) return undefined;
    const timer = setTimeout(tellLoaded, READY_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasLoaded, tellLoaded]);

  return (
    <Box className="absolute size-0 overflow-hidden" aria-hidden {...{ inert: true }}>
      <WebView
        ref={page}
        src={url}
        title=""
        script={messageReceiveScript}
        nameOf={(message) => readRoomMessage(message)?.type}
        messages={{ loaded: () => setLoaded(true) }}
        onCrash={onCrash}
      />
    </Box>
  );
}
