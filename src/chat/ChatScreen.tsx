import type { StaticScreenProps } from '@react-navigation/core';
import { useState } from 'react';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useCouponsChatConsumer } from '@/coupons';
import { safeDecodeURIComponent } from '@/kit/data';
import { useFocusEffect } from '@/kit/focus';
import { KeyboardAvoidingView, Text } from '@/kit/ui';
import { TOP_BAR_HEIGHT } from '@/layouts';
import { useEventsDetails } from '@/offer/legacy-socket';
import { replaceVsWithDash } from '@/offer/names';
import { NotificationWebSocketProvider } from '@/offer/provider';
import { useEventFacts } from '@/offer/store';
import { UnseenScreenTitle } from '@/ui/header';
import type { EventID } from '@/vocabulary';
import { ChatHeader } from './ChatHeader';
import { ChatList } from './ChatList';
import { CHAT_TYPES, type ChatType, getChatTabs } from './chatTabs';
import { closeCouponPicker } from './coupons/CouponPicker';

type Props = StaticScreenProps<{ eventId?: string } | undefined>;

/** The chat's rooms, for everybody: visitors only read. Opened from an event, it has that event's. */
export function ChatScreen({ route }: Props) {
  const { t } = useRazoruzuTranslation();
  const hasEventChats = useFeaturesStore(isFeatureActiveSelector(FEATURES.EVENT_CHAT_ENABLED));
  const eventId = hasEventChats ? safeDecodeURIComponent(route.params?.eventId) : '';
  const eventName = useEventName(eventId);
  const { tabs, activeId, choose } = useChatTabs(eventName && eventId);
  // An event's chat has no room on screen for the coupons that are shared in it.
  useCouponsChatConsumer(tabs[1].id === CHAT_TYPES.EVENT);
  useFocusEffect(() => closeCouponPicker, []);

  return (
    <KeyboardAvoidingView offset={TOP_BAR_HEIGHT} className="bg-background">
      <UnseenScreenTitle titleKey="vm_core:core.navigation.chat" />
      {eventId && !eventName && (
        // The tabs' sockets are out of reach here.
        <NotificationWebSocketProvider>
          <LinkedEvent id={eventId} />
        </NotificationWebSocketProvider>
      )}
      <ChatHeader tabs={tabs} activeId={activeId} onChange={choose} eventName={eventName} />
      <ChatList tabs={tabs} activeId={activeId} />
      <Text className="px-4 py-2 text-center text-md text-base-100" testID="mobile-chat-footer">
        {t('sb_chat:footer')}
      </Text>
    </KeyboardAvoidingView>
  );
}

/** Asks for the event of a link. One whose own screen has opened the chat is there already. */
function LinkedEvent({ id }: { id: EventID }) {
  useEventsDetails(id);
  return null;
}

/**
 * The event as the offer calls it, also after its end. Anybody can write a link with an id of their
 * own: that opens no room.
 */
function useEventName(eventId: string) {
  const name = replaceVsWithDash(useEventFacts(eventId).name);
  const [known, setKnown] = useState({ eventId, name });
  const isNews = name !== '' && name !== known.name;
  if (isNews || eventId !== known.eventId) setKnown({ eventId, name });
  return known.name;
}

/** A chat opens on the room that is its own: an event's on the event's. */
function useChatTabs(eventId: string) {
  const tabs = getChatTabs(eventId);
  const [, { id, roomId }] = tabs;
  // Kept with its chat, so that it does not count for the next event's.
  const [choice, setChoice] = useState<{ of: string; id: ChatType }>();
  const firstId = id === CHAT_TYPES.EVENT ? id : CHAT_TYPES.MAIN;

  return {
    tabs,
    activeId: choice?.of === roomId ? choice.id : firstId,
    choose: (chosen: ChatType) => setChoice({ of: roomId, id: chosen }),
  };
}
