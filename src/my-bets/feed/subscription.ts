import { deepEqual } from 'fast-equals';
import { belongsToTab } from '../model/selectors';
import {
  clearMyBetItems,
  holdMyBetItems,
  removeMyBetItem,
  setActiveSubscriptionId,
  setNextFrom,
  useMyBetsStore,
} from '../model/store';
import { INITIAL_BET_SLIP_LIMIT as PAGE_SIZE } from '../model/vocabulary';
import { type BetsFilter, type Page, WebSocketMessages } from './questions';

/**
 * Gaining the focus, choosing a tab and setting its dates can follow each other at once. Only the
 * last question of such a burst is sent.
 */
const MY_BETS_MESSAGE_DEBOUNCE_MS = 200;

export interface SubscriptionTools {
  send: (text: string) => void;
  createId: () => string;
  now: () => number;
  /** Gives back what cancels it. */
  after: (delayMs: number, run: () => void) => () => void;
}

type Status =
  | { name: 'idle' }
  | { name: 'delayed'; filter: BetsFilter; cancel: () => void }
  | { name: 'awaiting-connection'; filter: BetsFilter }
  | { name: 'asked'; filter: BetsFilter; id: string };

/** One list's conversation on the my-bets socket. The answers go to the store by themselves. */
export function createSubscription({ send, createId, now, after }: SubscriptionTools) {
  let status: Status = { name: 'idle' };
  let isConnected = false;
  let shownFilter: BetsFilter | undefined;

  function moveTo(next: Status) {
    if (status.name === 'delayed') status.cancel();
    status = next;
  }

  function sendPage(id: string, filter: BetsFilter, page: Page) {
    send(WebSocketMessages.myBetsWithStatus(id, filter, page, now()));
  }

  /** Until the new question is sent no id is active, so late bets of the old one are dropped. */
  function askSoon(filter: BetsFilter) {
    const cancel = after(MY_BETS_MESSAGE_DEBOUNCE_MS, () => ask(filter));
    moveTo({ name: 'delayed', filter, cancel });
  }

  function ask(filter: BetsFilter) {
    if (!isConnected) return moveTo({ name: 'awaiting-connection', filter });
    const id = createId();
    moveTo({ name: 'asked', filter, id });
    setActiveSubscriptionId(id);
    sendPage(id, filter, { from: 0, betSlipsLimit: useMyBetsStore.getState().nextFrom });
  }

  /** The next question asks for as many pages as the customer has opened. */
  function holdPages() {
    holdMyBetItems();
    const { items, nextFrom } = useMyBetsStore.getState();
    const pages = Math.ceil(Math.max(nextFrom, Object.keys(items).length) / PAGE_SIZE);
    setNextFrom(pages * PAGE_SIZE);
  }

  return {
    /** The list has gained focus, or its filter has changed. */
    show(filter: BetsFilter) {
      if (deepEqual(filter, shownFilter)) holdPages();
      else clearMyBetItems();
      shownFilter = filter;
      askSoon(filter);
    },

    /** The bets stay for the customer who comes back. */
    leave() {
      if (status.name === 'idle') return;
      moveTo({ name: 'idle' });
      if (isConnected) send(WebSocketMessages.unsubscribe);
      holdPages();
    },

    nextPage() {
      if (status.name === 'idle') return;
      const { items, nextFrom } = useMyBetsStore.getState();
      const { tabStatus } = status.filter;
      // A bet that has settled since it came has left the server's list too, and the rest moved up.
      const ended = Object.values(items).filter((slip) => !belongsToTab(slip, tabStatus));
      removeMyBetItem(...ended.map(({ entityId }) => entityId));
      const from = Math.max(0, nextFrom - ended.length);
      setNextFrom(from + PAGE_SIZE);
      // In any other state a question is still to be sent, and asks for this page too.
      if (status.name === 'asked')
        sendPage(status.id, status.filter, { from, betSlipsLimit: PAGE_SIZE });
    },

    refetch() {
      if (status.name === 'idle') return;
      if (status.name === 'asked') send(WebSocketMessages.qUnsubscribe(status.id));
      holdPages();
      askSoon(status.filter);
    },

    connectionChanged(isOpen: boolean) {
      isConnected = isOpen;
      if (isOpen && status.name === 'awaiting-connection') ask(status.filter);
      // The question has died with its connection.
      if (!isOpen && status.name === 'asked') {
        holdPages();
        moveTo({ name: 'awaiting-connection', filter: status.filter });
      }
    },
  };
}
