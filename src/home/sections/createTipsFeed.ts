import { deepEqual } from 'fast-equals';
import type { z } from 'zod';
import { isRecord, recordByRecord } from '@/kit/data';
import { createFedList, startSettleDeadline } from '@/kit/fed-list';
import { type Question, useQuestion } from '@/kit/socket';
import { WebSocketMessages } from '@/offer/messages';
import { useNotificationsWebSocket } from '@/offer/notifications-socket';

interface Tip {
  id: string;
  orderNumber: number;
  active: boolean;
}

type Reply<Wire> = { type: string } & ({ items: Wire[] } | { item: Wire } | { itemId: string });

interface Options<Wire, Item> {
  questionType: string;
  questionText: string;
  replyTypes: Record<string, string>;
  replies: z.ZodType<Reply<Wire>>;
  toItem: (wire: Wire) => Item;
}

/** A list of the editors' tips on the notifications socket: its store, question and handler. */
export function createTipsFeed<Wire, Item extends Tip>(options: Options<Wire, Item>) {
  const { questionType, questionText, toItem } = options;
  const replies = recordByRecord(options.replies);
  const replyTypes = new Set<unknown>(Object.values(options.replyTypes));
  const list = createFedList<Item>({
    keepUnchanged: (stored, next) => (deepEqual(stored, next) ? stored : next),
  });

  const question: Question = {
    key: questionType,
    text: questionText,
    withdrawal: WebSocketMessages.unsubscribeFrom(questionType),
    onAsk: () => startSettleDeadline(list),
  };

  function handleMessage(message: unknown) {
    // Every price of the socket passes here: the schema is only for this feed's own replies.
    if (!isRecord(message) || !replyTypes.has(message.type)) return false;
    const { data: reply } = replies.safeParse(message);
    if (!reply) return false;

    const { setItems, deactivate, update } = list.getState();
    if ('items' in reply) setItems(reply.items.map(toItem).filter(({ active }) => active));
    else if ('itemId' in reply) deactivate(reply.itemId);
    else if (reply.type.startsWith('R_ACTIVATE_')) activate(toItem(reply.item));
    else {
      const item = toItem(reply.item);
      update(item.id, () => item);
    }
    return true;
  }

  /**
   * A full set keeps the order in which it came; an activation sorts the whole list. One that comes
   * before the first full set shows its card until that replaces the list.
   */
  function activate(item: Item) {
    const { items, setItems } = list.getState();
    const others = items.values().filter(({ id }) => id !== item.id);
    setItems([...others, item].sort((one, other) => one.orderNumber - other.orderNumber));
  }

  return { list, question, handleMessage };
}

/** Keeps the feed's list live while the caller's screen has focus. */
export function useTipsFeed({ question }: { question: Question }) {
  useQuestion(() => question, [question], useNotificationsWebSocket());
}
