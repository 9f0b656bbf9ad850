import { isRecord } from '@/kit/data';

// The feeds send whole markets and whole events. Taking the stored object wherever the new one says
// the same is what lets one price change render one button.

interface Priced {
  id: string;
  price?: unknown;
}

interface Market {
  id: string;
  selections: Priced[];
}

interface EventParts {
  fixture?: unknown;
  matchInfo?: unknown;
  markets: Market[];
  outrightMarkets?: Market[] | null;
}

/** The stored value if the new one says the same, else the new one. */
export function keepIfSame<T>(stored: T, next: T): T {
  return isSameJson(stored, next) ? stored : next;
}

export function keepMarket<M extends Market>(stored: M, next: M): M {
  const selections = keepById(stored.selections, next.selections, keepSelection);
  if (selections === next.selections) return next;
  const market = { ...next, selections };
  return selections === stored.selections ? keepIfSame(stored, market) : market;
}

function keepMarkets<M extends Market>(stored: M[], next: M[]): M[] {
  return keepById(stored, next, keepMarket);
}

export function keepEvent<E extends EventParts>(stored: E, next: E): E {
  const event = { ...next, markets: keepMarkets(stored.markets, next.markets) };
  if (next.fixture) event.fixture = keepIfSame(stored.fixture, next.fixture);
  if (next.matchInfo) event.matchInfo = keepIfSame(stored.matchInfo, next.matchInfo);
  if (stored.outrightMarkets && next.outrightMarkets) {
    event.outrightMarkets = keepMarkets(stored.outrightMarkets, next.outrightMarkets);
  }
  return keepIfSame(stored, event);
}

/** Mostly the price has moved, which spares comparing the names. */
function keepSelection<S extends Priced>(stored: S, next: S): S {
  return stored.price === next.price ? keepIfSame(stored, next) : next;
}

function keepById<T extends { id: string }>(
  stored: T[],
  next: T[],
  keep: (stored: T, next: T) => T,
): T[] {
  let isSame = stored.length === next.length;
  let isAllNew = true;
  const list = next.map((item, index) => {
    const inPlace = stored[index];
    const old = inPlace?.id === item.id ? inPlace : stored.find(({ id }) => id === item.id);
    const kept = old ? keep(old, item) : item;
    isSame &&= kept === inPlace;
    isAllNew &&= kept === item;
    return kept;
  });
  if (isSame) return stored;
  return isAllNew ? next : list;
}

/** Knows only what JSON can hold, which makes it several times faster than a general comparison. */
function isSameJson(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (typeof a !== 'object') return false;
  if (Array.isArray(a)) {
    return (
      Array.isArray(b) &&
      a.length === b.length &&
      a.every((item, index) => isSameJson(item, b[index]))
    );
  }
  if (!isRecord(a) || !isRecord(b)) return false;
  for (const key in a) if (!isSameJson(a[key], b[key])) return false;
  for (const key in b) if (!(key in a)) return false;
  return true;
}
