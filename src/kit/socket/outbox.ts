import { isRecord } from '../data';
import { write } from './connection';
import { decode } from './messages';

const WITHDRAWAL_TYPE = 'Q_UNSUBSCRIBE';

/** Runs each time that the text goes out, with the socket that carries it. */
export type OnSent = (socket: WebSocket) => void;

interface HeldText {
  text: string;
  /** A question goes out again on every opening; anything else is forgotten once it is written. */
  isQuestion: boolean;
  onSent?: OnSent;
}

/** The texts to send as soon as the socket is open: for each key the last one, oldest first. */
export function createOutbox(isEnabledAtFirst: boolean) {
  const held = new Map<string | symbol, HeldText>();
  let isEnabled = isEnabledAtFirst;
  let socket: WebSocket | undefined;

  function flush(key: string | symbol, { text, isQuestion, onSent }: HeldText) {
    if (!socket || !write(socket, text)) return;
    if (!isQuestion) held.delete(key);
    onSent?.(socket);
  }

  function hold(key: string | symbol, entry: HeldText) {
    held.set(key, entry);
    flush(key, entry);
  }

  return {
    sendMessage(text: string, key?: string, unsubscribe = false, onSent?: OnSent) {
      if (key === undefined) {
        if (isEnabled) hold(Symbol(), { text, isQuestion: false });
        return;
      }
      held.delete(key);
      if (unsubscribe) write(socket, text);
      else hold(key, { text, isQuestion: !isWithdrawal(text), onSent });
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
