import type { Change, Offer } from '../offer';

type FollowedList<Item> = {
  read(): Item[];
  keyOf(item: Item): string;
  /** Whether a change can touch the list at all: only then is it read again. */
  caresAbout(change: Change): boolean;
  onSet(items: Item[]): void;
  onDifference(
    difference: { added: Item[]; updated: Item[]; removed: string[] },
    all: Item[],
  ): void;
};

/**
 * Sends a small list that is derived from the offer, then what changes in it. Returns the function
 * that stops it.
 */
export function followList<Item>(offer: Offer, list: FollowedList<Item>) {
  const textsOf = (items: Item[]) =>
    new Map(items.map((item) => [list.keyOf(item), JSON.stringify(item)]));
  const first = list.read();
  let sent = textsOf(first);
  list.onSet(first);

  return offer.onChange((change) => {
    if (!list.caresAbout(change)) return;
    const items = list.read();
    const [before, now] = [sent, textsOf(items)];
    sent = now;
    const differing = items.filter(
      (item) => before.get(list.keyOf(item)) !== now.get(list.keyOf(item)),
    );
    const removed = [...before.keys()].filter((key) => !now.has(key));
    if (differing.length + removed.length === 0) return;
    const added = differing.filter((item) => !before.has(list.keyOf(item)));
    const updated = differing.filter((item) => !added.includes(item));
    list.onDifference({ added, updated, removed }, items);
  });
}
