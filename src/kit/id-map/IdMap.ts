interface Entry<T> {
  readonly id: string;
  readonly hash: number;
  /** The entry's place: lower comes first. */
  readonly rank: number;
  readonly value: T;
}

type Bucket<T> = readonly Entry<T>[];
type Shelf<T> = readonly (Bucket<T> | undefined)[];
type Shelves<T> = readonly (Shelf<T> | undefined)[];

/** Shared by all versions of a map that differ in their values only. */
interface Order {
  readonly size: number;
  readonly firstRank: number;
  readonly lastRank: number;
  keys?: readonly string[];
}

const BITS = 5;
const MASK = 2 ** BITS - 1;
const VACANT = Array.from({ length: MASK + 1 }, () => undefined);

/**
 * An immutable map by id that keeps its insertion order. A change copies two rows of 32 and one
 * bucket, whatever the size, where a record or a `Map` would be copied whole. A change that changes
 * nothing gives the same map.
 */
export class IdMap<T> {
  private constructor(
    private readonly shelves: Shelves<T>,
    private readonly order: Order,
  ) {}

  static empty<T>(): IdMap<T> {
    return new IdMap<T>(VACANT, { size: 0, firstRank: 0, lastRank: 0 });
  }

  get size(): number {
    return this.order.size;
  }

  get(id: string): T | undefined {
    return this.find(id, hashOf(id))?.value;
  }

  has(id: string): boolean {
    return this.find(id, hashOf(id)) !== undefined;
  }

  /** A known id keeps its place, a new one goes last. */
  set(id: string, value: T): IdMap<T> {
    const hash = hashOf(id);
    const old = this.find(id, hash);
    if (old) return this.replace(old, value);
    const { size, firstRank, lastRank } = this.order;
    const entry = { id, hash, rank: lastRank + 1, value };
    return this.write(hash, old, entry, { size: size + 1, firstRank, lastRank: entry.rank });
  }

  /** Sets the value and moves its id to the front. */
  setFirst(id: string, value: T): IdMap<T> {
    const hash = hashOf(id);
    const old = this.find(id, hash);
    const { size, firstRank, lastRank } = this.order;
    const entry = { id, hash, rank: firstRank - 1, value };
    const order = { size: old ? size : size + 1, firstRank: entry.rank, lastRank };
    return this.write(hash, old, entry, order);
  }

  /** Does nothing for an unknown id. */
  update(id: string, change: (value: T) => T): IdMap<T> {
    const old = this.find(id, hashOf(id));
    return old ? this.replace(old, change(old.value)) : this;
  }

  delete(id: string): IdMap<T> {
    const old = this.find(id, hashOf(id));
    if (!old) return this;
    const { size, firstRank, lastRank } = this.order;
    return this.write(old.hash, old, undefined, { size: size - 1, firstRank, lastRank });
  }

  deleteAll(ids: readonly string[]): IdMap<T> {
    return ids.reduce<IdMap<T>>((map, id) => map.delete(id), this);
  }

  /** The same list for as long as no id comes, goes or moves. */
  keys(): readonly string[] {
    this.order.keys ??= this.sorted().map((entry) => entry.id);
    return this.order.keys;
  }

  /** Walks the whole map: not for the path of a message. */
  values(): T[] {
    return this.sorted().map((entry) => entry.value);
  }

  private sorted(): Entry<T>[] {
    const entries = this.shelves.flatMap((shelf = []) => shelf.flatMap((bucket = []) => bucket));
    return entries.sort((a, b) => a.rank - b.rank);
  }

  private find(id: string, hash: number): Entry<T> | undefined {
    const bucket = this.shelves[hash & MASK]?.[(hash >>> BITS) & MASK];
    return bucket?.find((entry) => entry.hash === hash && entry.id === id);
  }

  private replace(old: Entry<T>, value: T): IdMap<T> {
    if (old.value === value) return this;
    const { id, hash, rank } = old;
    return this.write(hash, old, { id, hash, rank, value }, this.order);
  }

  private write(hash: number, old: Entry<T> | undefined, next: Entry<T> | undefined, order: Order) {
    const shelves = this.shelves.slice();
    const shelf = (shelves[hash & MASK] ?? VACANT).slice();
    const slot = (hash >>> BITS) & MASK;
    shelf[slot] = changeBucket(shelf[slot] ?? [], old, next);
    shelves[hash & MASK] = shelf;
    return new IdMap(shelves, order);
  }
}

function changeBucket<T>(bucket: Bucket<T>, old?: Entry<T>, next?: Entry<T>): Bucket<T> {
  if (!next) return bucket.filter((entry) => entry !== old);
  return old ? bucket.map((entry) => (entry === old ? next : entry)) : bucket.concat(next);
}

/** FNV-1a, cut to 30 bits so that engines keep it as a small integer. */
function hashOf(id: string): number {
  let hash = 0x811c9dc5;
  for (let at = 0; at < id.length; at++) hash = Math.imul(hash ^ id.charCodeAt(at), 0x01000193);
  return hash >>> 2;
}
