/** The members of each group in the list's order, the groups in the order of their first members. */
export function groupBy<T, Key>(list: Iterable<T>, keyOf: (item: T) => Key) {
  const groups = new Map<Key, [T, ...T[]]>();
  for (const item of list) {
    const key = keyOf(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}
