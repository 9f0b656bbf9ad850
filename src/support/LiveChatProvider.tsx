/*
 * Joins the chat store to the modals. The provider works out from the chat's address and the
 * licence flag whether the chat is offered, and writes that to the store, where the buttons read
 * it. With both values present, an inner component that draws nothing waits for the visibility
 * 'maximized' and opens a modal with the chat page. When that modal has gone, it closes the chat
 * in the store too.
 */
import { useEffect } from 'react';
import {
  isSignedInSelector,
  useAuthStore,
  useAuthStoreWithEq,
  userProfileSelector,
} from '@/app/auth';
import { LIVE_CHAT_ORIGIN } from '@/app/endpoints';
import {
  FEATURES,
  featureTextSelector,
  haveFlagsComeSelector,
  useFeaturesStore,
} from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useLiveChatStore, useLiveChatStoreWithEq } from '@/app/liveChat';
import { type ModalsState, openModal, useModalsStore } from '@/kit/modals';
import { forgetVisits } from '@/platform/webPages';
import { Modal } from '@/ui/modal';
import { WebView, WebViewSpinner } from '@/ui/web-view';
import { type ChatUser, getChatUser, getSupportChatUrl } from './chatUser';

/** The end of a session leaves this modal open. */
const MODAL_KEY = 'liveChat';

const isShownSelector = ({ modals }: ModalsState) => modals.some(({ key }) => key === MODAL_KEY);

/** Shows the support chat whenever its store asks for it. Mounted once, beside the modals. */
export function LiveChatProvider() {
  const licenseId = useFeaturesStore(featureTextSelector(FEATURES.LIVE_CHAT_LICENSE));
  const hasFlags = useFeaturesStore(haveFlagsComeSelector);
  // A missing licence proves nothing until the flags have come, so the address alone decides at
  // first. If the flags then arrive without a licence, the chat is withdrawn.
  const isOffered = Boolean(LIVE_CHAT_ORIGIN) && (!hasFlags || Boolean(licenseId));
  useEffect(() => useLiveChatStore.setState({ isOffered }), [isOffered]);

  // A chat asked for before the licence is known still opens: the inner component finds the
  // visibility already 'maximized' when it mounts.
  return licenseId && LIVE_CHAT_ORIGIN ? <LiveChat licenseId={licenseId} /> : null;
}

function LiveChat({ licenseId }: { licenseId: string }) {
  const isWanted = useLiveChatStore(({ visibility }) => visibility === 'maximized');
  const user = useChatUser();
  const url = getSupportChatUrl(LIVE_CHAT_ORIGIN, licenseId, user);
  // Both are needed: a customer with an email but no name still gets a private page.
  const isIdentified = Boolean(user.email && user.name);

  useEffect(() => {
    // Runs again when the address changes while the chat is wanted, for example once the profile's
    // name is known.
    if (isWanted) openModal(MODAL_KEY, <LiveChatModal url={url} isPrivate={!isIdentified} />);
  }, [isWanted, url, isIdentified]);

  // However the modal goes, the next press must open it again.
  useEffect(
    () =>
      useModalsStore.subscribe(isShownSelector, (isShown) => {
        if (!isShown) useLiveChatStore.getState().closeLiveChat();
      }),
    [],
  );
  return null;
}

function useChatUser(): ChatUser {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const profile = useAuthStoreWithEq(userProfileSelector);
  const handedOver = useLiveChatStoreWithEq(({ user }) => user);
  // Without a session even the details handed over by a screen are left out.
  return isSignedIn ? getChatUser(profile, handedOver) : {};
}

/** What an unknown visitor writes leaves nothing behind on the device. */
function LiveChatModal({ url, isPrivate }: { url: string; isPrivate: boolean }) {
  const { t } = useRazoruzuTranslation();
  // `forgetVisits` is the effect's clean-up, so it runs when a private chat goes away, not when it
  // opens.
  useEffect(() => (isPrivate ? forgetVisits : undefined), [isPrivate]);
  const title = t('vm_core:core.customerSupport');
  // The address is also the web view's key, so a new one mounts a fresh page.
  return (
    <Modal
      header={title}
      snapPoint="100%"
      contentScrollEnabled={false}
      contentClassName="flex-1 p-0"
      content={
        <WebView
          key={url}
          src={url}
          title={title}
          isPrivate={isPrivate}
          loading={<WebViewSpinner />}
          testID="live-chat"
        />
      }
    />
  );
}
