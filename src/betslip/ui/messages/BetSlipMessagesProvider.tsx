/*
 * Keeps a small store of messages in a context, apart from the slip's main store. Controls post
 * and remove through useBetSlipMessages, and useLocalMessages gives the list to whoever shows it.
 * Both need the provider above them.
 */
import { type ReactNode, useState } from 'react';
import { useStore } from 'zustand';
import type { BetSlipError } from '@/betslip/model';
import { createRequiredContext } from '@/kit/hooks';
import { createStore } from '@/kit/state';

interface LocalMessages {
  messages: BetSlipError[];
  addMessage: (message: BetSlipError) => void;
  removeMessages: (codes: readonly string[]) => void;
}

const createLocalMessages = () =>
  createStore<LocalMessages>((set, get) => ({
    messages: [],
    // A code is held once. A second message with the same code is dropped, even if its data
    // differ, and the first keeps its place.
    addMessage(message) {
      const { messages } = get();
      if (messages.some(({ errorCode }) => errorCode === message.errorCode)) return;
      set({ messages: [...messages, message] });
    },
    removeMessages(codes) {
      const messages = get().messages.filter(({ errorCode }) => !codes.includes(errorCode));
      // filter always makes a new array, so setting it without a removal would render the readers
      // for nothing.
      if (messages.length < get().messages.length) set({ messages });
    },
  }));

const [MessagesContext, useMessagesStore] =
  createRequiredContext<ReturnType<typeof createLocalMessages>>('BetSlipMessagesProvider');

/** Holds the messages that the slip's own controls post, for as long as the slip is open. */
export function BetSlipMessagesProvider({ children }: { children: ReactNode }) {
  // The function is passed, not called, so React creates one store per mount and keeps it.
  const [store] = useState(createLocalMessages);
  return <MessagesContext value={store}>{children}</MessagesContext>;
}

/** Both functions keep their identity. */
export function useBetSlipMessages() {
  // getState does not subscribe, so a control that only posts is not rendered again with each
  // message.
  const { addMessage, removeMessages } = useMessagesStore().getState();
  return { addMessage, removeMessages };
}

export const useLocalMessages = () => useStore(useMessagesStore(), (state) => state.messages);
