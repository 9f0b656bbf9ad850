import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { type Question, useQuestion } from '@/kit/socket';
import { FantasyQuestion, WebSocketMessages } from '@/offer/messages';
import { useNotificationsWebSocket } from '@/offer/notifications-socket';
import { FantasyCategories, type FantasyCategory } from '@/vocabulary';
import { useFantasyStore } from './store';

/** Keeps the match-ups of a category, and the grid, live while the caller's screen has focus. */
export function useFantasySubscription(category: FantasyCategory = FantasyCategories.ALL) {
  // A link opens the screen before the flags have come, so their arrival has to ask too.
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(FEATURES.FANTASY_ENABLED));

  useQuestion(
    () => (isEnabled ? prepareQuestion(category) : undefined),
    [isEnabled, category],
    useNotificationsWebSocket(),
  );
}

function prepareQuestion(category: FantasyCategory): Question {
  return {
    key: FantasyQuestion,
    text: WebSocketMessages.subscribeFantasy(category),
    withdrawal: WebSocketMessages.unsubscribeFrom(FantasyQuestion),
    onAsk: () => useFantasyStore.getState().startCategory(category),
  };
}
