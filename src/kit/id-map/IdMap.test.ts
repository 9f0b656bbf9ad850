import { IdMap } from './IdMap';

test('behaves like a Map through thousands of changes, and earlier versions keep their values', () => {
  let map = IdMap.empty<number>();
  let model = new Map<string, number>();
  const versions: [IdMap<number>, [string, number][]][] = [];

  for (let step = 0; step < 20_000; step++) {
    const id = `of#op:match:${(step * 7919) % 3001}`;
    if (step % 5 === 0) {
      map = map.delete(id);
      model.delete(id);
    } else if (step % 101 === 0) {
      map = map.setFirst(id, step);
      model = new Map([[id, step], ...model]).set(id, step);
    } else {
      map = map.set(id, step);
      model.set(id, step);
    }
    if (step % 2000 === 1999) versions.push([map, [...model]]);
  }

  for (const [version, entries] of versions) {
    expect(version.keys().map((id) => [id, version.get(id)])).toEqual(entries);
    expect(version.values()).toEqual(entries.map(([, value]) => value));
    expect(version.size).toBe(entries.length);
  }
});

test('no change gives the same map, and a new value the same list of keys', () => {
  const map = IdMap.empty<number>().set('a', 1).set('b', 2);

  for (const same of [
    map.set('a', 1),
    map.update('a', (value) => value),
    map.update('c', () => 3),
    map.deleteAll(['c']),
  ]) {
    expect(same).toBe(map);
  }
  expect(map.set('a', 5).keys()).toBe(map.keys());
  expect(map.has('constructor')).toBe(false);
});
