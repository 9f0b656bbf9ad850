import { isRecord } from '../data';
import { write } from './connection';
import { decode } from './messages';

const WITHDRAWAL_TYPE = 'Q_UNSUBSCRIBE';

interface HeldText {
  text: string;
  /** A question goes out again on every opening; anything else is forgotten once it is written. */
  isQuestion: boolean;
}

/** The texts to send as soon as the socket is open: for each key the last one, oldest first. */
export function createOutbox(isEnabledAtFirst: boolean) {
  const held = new Map<string | symbol, HeldText>();
  let isEnabled = isEnabledAtFirst;
  let socket: WebSocket | undefined;

  function flush(key: string | symbol, { text, isQuestion }: HeldText) {
    if (write(socket, text) && !isQuestion) held.delete(key);
  }

  function hold(key: string | symbol, entry: HeldText) {
    held.set(key, entry);
    flush(key, entry);
  }

  return {
    sendMessage(text: string, key?: string, unsubscribe = false) {
      if (key === undefined) {
        if (isEnabled) hold(Symbol(), { text, isQuestion: false });
        return;
      }
      held.delete(key);
      if (unsubscribe) write(socket, text);
      else hold(key, { text, isQuestion: !isWithdrawal(text) });
    },

    setSocket(opened: WebSocket | undefined) {
      socket = opened;
      held.forEach((entry, key) => flush(key, entry));
    },

    setEnabled(next: boolean) {
      isEnabled = next;
      if (isEnabled) return;
      for (const key of held.keys()) if (typeof key === 'symbol') held.delete(key);
    },
  };
}

function isWithdrawal(text: string) {
  const message = text.includes(WITHDRAWAL_TYPE) && decode(text);
  return isRecord(message) && message.type === WITHDRAWAL_TYPE;
}
