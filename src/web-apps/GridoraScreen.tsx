/*
 * Runs the puzzle game in a web view and leaves the screen when its page reports an ending. A
 * message goes through hear and readGameEnding into the `ending` state; that state lifts the leave
 * question, and useEnding then navigates. The order matters, because leaving with the question
 * still on would stop the player at it.
 */
import { useNavigation } from '@react-navigation/core';
import { useState } from 'react';
import { isSignedInSelector, tokenSelector, useAuthStore } from '@/app/auth';
import { GRIDORA_DEMO_URL, GRIDORA_URL } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { useFocusEffect } from '@/kit/focus';
import { captureException } from '@/kit/reporting';
import { useLeaveQuestion } from '@/ui/modal';
import { type PageMessage, usePageRuns, WebView, WebViewSpinner } from '@/ui/web-view';
import { type GameEnding, readGameEnding } from './gameEnding';

const LEAVE_TEXTS = 'sb_sports:gridora.leaveGameModal.';

const VIEWPORT_SCRIPT = `document.head.insertAdjacentHTML('beforeend',
  '<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">');`;

/** The puzzle game. A customer plays for real and is asked before leaving; a visitor gets the demo. */
export function GridoraScreen() {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const token = useAuthStore(tokenSelector);
  // The token is encoded because characters such as "+" or "&" would otherwise change the query;
  // "a+b" becomes "a%2Bb".
  const url = isSignedIn
    ? `${GRIDORA_URL}?token=${encodeURIComponent(token ?? '')}`
    : GRIDORA_DEMO_URL;
  // The key remounts the game when the address changes, for instance after a sign-in, so no ending
  // or run of the demo carries over.
  return <Game key={url} isForReal={isSignedIn} url={url} />;
}

function Game({ url, isForReal }: { url: string; isForReal: boolean }) {
  const { t } = useRazoruzuTranslation();
  const [ending, setEnding] = useState<GameEnding>();
  const runs = usePageRuns();
  useLeaveQuestion(isForReal && !ending && !runs.hasFailed, 'gridora-leave', {
    header: t(`${LEAVE_TEXTS}title`),
    content: t(`${LEAVE_TEXTS}description`),
    stay: { children: t(`${LEAVE_TEXTS}actions.stay`), size: 'big' },
    leave: { children: t(`${LEAVE_TEXTS}actions.leave`), size: 'big', variant: 'destructive' },
  });
  useEnding(ending, setEnding);

  function hear(message: PageMessage) {
    const next = readGameEnding(message);
    // The first ending counts: a double tap must not lead to two places.
    if (next) setEnding((earlier) => earlier ?? next);
  }

  // nameOf gives every message the same name, so the single entry in `messages` hears them all and
  // readGameEnding does the sorting.
  return (
    <WebView
      loading={<WebViewSpinner />}
      messages={{ any: hear }}
      nameOf={() => 'any'}
      onUnreadable={(error) => {
        console.error('Gridora: Failed to parse message', error);
        captureException(error, { tags: { type: 'Gridora' } });
      }}
      runs={runs}
      scalesToFit={false}
      script={VIEWPORT_SCRIPT}
      src={url}
      testID="gridora"
      title={t('vm_core:core.navigation.gridora')}
    />
  );
}

/** Leaves the screen once the game is over. By then the guard is off. */
function useEnding(
  ending: GameEnding | undefined,
  setEnding: (ending: GameEnding | undefined) => void,
) {
  const navigation = useNavigation();
  const router = useUnifiedRouter();

  useFocusEffect(() => {
    if (!ending) return undefined;
    // GAME_FINISHED maps to an empty object, which is truthy: it passes the check above and closes
    // the game here.
    if (!ending.next) {
      // With nothing to go back to, the player stays on the screen.
      if (navigation.canGoBack()) navigation.goBack();
      return undefined;
    }
    // Stored before the navigation, so the redirect is already in place when the sign-in screen
    // opens.
    if (ending.afterSignIn) useAuthStore.getState().setPendingRedirect(ending.afterSignIn);
    router(ending.next);
    // A visitor who comes back may choose again.
    return () => setEnding(undefined);
  }, [ending, setEnding, navigation, router]);
}
