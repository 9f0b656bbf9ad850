import { debounce } from '@/kit/debounce';
import { askEventList, forgetEventList, useVirtualSportsSubIdStore } from '@/offer/legacy-socket';
import { generateUUID4 } from '@/platform/uuid';
import { type AnsweredList, useVirtualSportsStore } from '../store';

const LIST_SIZE = 1000;

/** A round's matches come and go together, each with a notice of its own. */
const RENEWAL_DELAY_MS = 600;

/** Keeps one events question open, renewed when the server says so. Returns the withdrawal. */
export function followEvents(webSocket: WebSocket, subject: Omit<AnsweredList, 'subId'>) {
  let open: { subId: string; withdraw: () => void } | undefined;

  function ask() {
    open?.withdraw();
    const list = { ...subject, subId: generateUUID4() };
    const withdraw = askEventList(webSocket, {
      ...list,
      size: LIST_SIZE,
      renewsItself: true,
      onAnswer: () => showList(list),
    });
    open = { subId: list.subId, withdraw };
  }

  // Waits a turn: after a change of competition, one more render has the round of the old one.
  const timer = setTimeout(ask);
  const renew = debounce(ask, RENEWAL_DELAY_MS);
  const stopListening = useVirtualSportsSubIdStore.subscribe(({ virtualSportsSubId }) => {
    if (virtualSportsSubId === open?.subId) renew();
  });

  return () => {
    clearTimeout(timer);
    renew.cancel();
    stopListening();
    open?.withdraw();
  };
}

/**
 * The list before is forgotten only now, so that the screen is not blank while a renewal waits for
 * its answer.
 */
export function showList(list: AnsweredList | null) {
  const { answeredList: before, setAnsweredList } = useVirtualSportsStore.getState();
  setAnsweredList(list);
  if (before && before.subId !== list?.subId) forgetEventList(before);
}
