// Takes away what Node has and the phone's engine lacks, so that its use throws here too.
const iteratorPrototype: object = Object.getPrototypeOf(Object.getPrototypeOf([].values()));

const allBut = (owner: object, kept: string[]) =>
  Object.getOwnPropertyNames(owner).filter((name) => !kept.includes(name));

const LACKING: [owner: object, names: string[]][] = [
  [Array.prototype, ['toSorted']],
  [Array, ['fromAsync']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [RegExp, ['escape']],
  [iteratorPrototype, allBut(iteratorPrototype, [])],
  [Intl, allBut(Intl, ['NumberFormat', 'DateTimeFormat', 'Collator', 'getCanonicalLocales'])],
  [globalThis, ['Iterator', 'FinalizationRegistry', 'WebAssembly']],
  [globalThis, ['crypto', 'localStorage', 'MessageChannel', 'BroadcastChannel']],
];

for (const [owner, names] of LACKING) {
  for (const name of names) Reflect.deleteProperty(owner, name);
}
