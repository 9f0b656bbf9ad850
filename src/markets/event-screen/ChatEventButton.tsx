/*
 * Leads from an event to its chat through an icon button, shown on narrow screens while the chat
 * feature is on. One hook decides whether the button is available and another makes the press
 * handler, so either can be used without the button.
 */
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { PUBLIC_ROUTES } from '@/app/routes';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Navigation } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import type { EventID } from '@/vocabulary';

/**
 * Both conditions are read into constants before they are combined: `&&` between the hook calls
 * would skip the second one on a wide screen and change the hook order.
 */
export function useIsEventChatButtonAvailable(): boolean {
  const isNarrow = useResponsiveView(BreakpointsQuery.upToLg);
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(FEATURES.EVENT_CHAT_ENABLED));
  return isNarrow && isEnabled;
}

/**
 * Calling the hook does not navigate; the function it returns does.
 */
export function useNavigateToEventChat(eventId: EventID) {
  const router = useUnifiedRouter();
  return () => router(PUBLIC_ROUTES.CHAT.navigate(eventId));
}

export function ChatEventButton({ eventId }: { eventId: EventID }) {
  const { t } = useRazoruzuTranslation();
  const openChat = useNavigateToEventChat(eventId);
  // The last hook call stands in this condition, so the early return skips none.
  if (!useIsEventChatButtonAvailable()) return null;

  return (
    <IconButton
      testID="eventChatButton"
      aria-label={t('sb_chat:matchChat')}
      icon={Navigation.Chat.Default}
      hitSlop={0}
      className="w-10 items-center justify-center border-b border-l border-base-400"
      onPress={openChat}
    />
  );
}
