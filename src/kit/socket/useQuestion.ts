import type { DependencyList } from 'react';
import { useFocusEffect } from '../focus';
import type { OnSent } from './outbox';
import type { SocketAccess } from './useWebSocket';

export interface Question {
  key: string;
  text: string;
  withdrawal: string;
  /** Sends the withdrawal only if the socket is open; otherwise it waits for the next opening. */
  unsubscribe?: boolean;
  /** Runs when the question has been handed over; what it returns runs at the withdrawal. */
  onAsk?: () => void | (() => void);
  onSent?: OnSent;
}

/**
 * A question is a request that the server goes on answering with updates until it is withdrawn.
 * This hook keeps one open while the caller's screen has focus. `prepare` runs at each focus and
 * when a dependency changes, and gives nothing when there is nothing to ask.
 */
export function useQuestion(
  prepare: () => Question | undefined,
  deps: DependencyList,
  socket: SocketAccess | undefined,
) {
  useFocusEffect(() => {
    const question = socket && prepare();
    if (!socket || !question) return undefined;

    let undo: void | (() => void);
    // Waits one turn: the screen that loses the focus withdraws its own question first, possibly
    // under the same key.
    const timer = setTimeout(() => {
      socket.sendMessage(question.text, question.key, false, question.onSent);
      undo = question.onAsk?.();
    });

    return () => {
      clearTimeout(timer);
      socket.sendMessage(question.withdrawal, question.key, question.unsubscribe);
      undo?.();
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the caller's list is checked at the caller
  }, [socket, ...deps]);
}
