/*
 * Shows a chat room in a web view and carries out what its page asks for. The visit decides
 * between a skeleton, a failure view and the room. Messages from the page pass through
 * readRoomMessage and end in a copied coupon, the picker or a ready signal. Addresses are checked
 * twice, before a load by shouldLoad and after it by onChange.
 */
import { type RefObject, useRef } from 'react';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { CHAT_COUPONS_CHANNEL, useCouponsRoom } from '@/coupons';
import { captureException } from '@/kit/reporting';
import { openAddress } from '@/platform/links';
import { SkeletonLoader } from '@/ui/skeleton';
import { type PageRuns, WebView, WebViewFailure, type WebViewHandle } from '@/ui/web-view';
import { copyCoupon } from '../coupons/copyCoupon';
import { openCouponPicker } from '../coupons/CouponPicker';
import { isOutsidePage, isRoomPage } from './chatAddress';
import { messageReceiveScript, readRoomMessage } from './roomMessages';
import { useRoomVisit } from './useRoomVisit';

export function ChatFrame({ roomId }: { roomId: string }) {
  const visit = useRoomVisit(roomId);
  if (visit === 'awaited') return <RoomSkeleton />;
  if (visit === 'impossible') return <WebViewFailure />;

  // Two components rather than a condition inside one, because useCouponsRoom is a hook and has to
  // run on every render of whichever component calls it.
  const Room = roomId === CHAT_COUPONS_CHANNEL ? CouponsRoom : PlainRoom;
  // The id joins the run and the address, so a new run or another customer's address mounts a
  // fresh page instead of reusing the old one's state.
  return <Room key={visit.id} url={visit.url} runs={visit.runs} />;
}

interface RoomProps {
  url: string;
  runs: PageRuns;
}

function PlainRoom(props: RoomProps) {
  return <RoomPage page={useRef(null)} {...props} />;
}

/** It takes the bets that are shared while it is on screen. */
function CouponsRoom(props: RoomProps) {
  // The same ref goes to the coupons store and to the web view. The picker compares refs by
  // identity, so a bet picked in this room is not posted into it twice.
  const page = useRef<WebViewHandle>(null);
  const tellLoaded = useCouponsRoom(page);
  return <RoomPage page={page} onReady={tellLoaded} {...props} />;
}

interface RoomPageProps extends RoomProps {
  page: RefObject<WebViewHandle | null>;
  onReady?: () => void;
}

function RoomPage({ page, url, onReady, runs }: RoomPageProps) {
  const { t } = useRazoruzuTranslation();
  const mayPick = useFeaturesStore(
    isFeatureActiveSelector(FEATURES.WATCHERS_POST_MESSAGES_ENABLED),
  );

  // A message that readRoomMessage does not recognise gives undefined and passes without effect.
  // The flag holds back the picker only; copying works without it.
  function hear(message: unknown) {
    const request = readRoomMessage(message);
    if (request?.type === 'copy-coupon') void copyCoupon(request.barcode);
    if (request?.type === 'pick-coupon' && mayPick) openCouponPicker(page);
    if (request?.type === 'loaded') onReady?.();
  }

  // The answer has to come at once, so the outside opening runs on beside it and a failure there
  // is only reported. For example, the room's address with #message-7 added loads here, while
  // tel:123 is refused and handed to openAddress.
  function shouldLoad(asked: string) {
    const isInside = isRoomPage(asked, url);
    if (!isInside) openAddress(asked).catch(report('openURL', { requestUrl: asked }));
    return isInside;
  }

  return (
    <WebView
      ref={page}
      src={url}
      title={t('vm_core:core.navigation.chat')}
      className="bg-card"
      loading={<RoomSkeleton />}
      script={messageReceiveScript}
      nameOf={() => 'any'}
      messages={{ any: hear }}
      shouldLoad={shouldLoad}
      // A busy phone may have loaded a posted link before the filter answered.
      onChange={(shown) => isOutsidePage(shown, url) && runs.onCrash()}
      onUnreadable={report('message')}
      onError={report('error')}
      onHttpError={(status) => report('httpError', { status })(new Error(FAILURES.httpError.line))}
      runs={runs}
    />
  );
}

const RoomSkeleton = () => <SkeletonLoader className="flex-1 rounded-none" />;

/** What each failure is called in the console and in the reports. */
const FAILURES = {
  openURL: { line: 'An error occurred', action: 'Linking.openURL' },
  message: { line: 'HandleMessage error:', action: 'handleMessage' },
  error: { line: '[ChatFrame native] error', action: 'handleError' },
  httpError: { line: '[ChatFrame native] http error', action: 'handleError' },
};

/**
 * Returns the handler instead of reporting at once, so that a call can stand directly as a
 * callback or in a catch, with its extra data already bound.
 */
function report(failure: keyof typeof FAILURES, extra?: Record<string, unknown>) {
  const { line, action } = FAILURES[failure];
  return (error: unknown) => {
    console.error(line, error);
    captureException(error, { tags: { component: 'ChatFrame.native', action }, extra });
  };
}
