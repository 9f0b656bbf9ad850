import { shallowEqual } from 'fast-equals';
import { z } from 'zod';
import { storage } from '@/platform/storage';
import { captureException } from '../reporting';
import { createStore, type StoreHook, type StoreInitializer } from './createStore';
import { writeItem } from './writeItem';

interface Persistence<S> {
  /** The key in device storage. */
  name: string;
  /** What was saved under another version is ignored, unless `migrate` carries it over. */
  version?: number;
  migrate?: (saved: unknown, savedVersion: number) => unknown;
  /** Turns the saved fields into state; what does not fit is reported and dropped. */
  schema: z.ZodType<Partial<S>>;
  /**
   * The fields to save, a `Map` as a record and a `Set` as a list. All of them are written as soon
   * as one is another object or value than before.
   */
  pick: (state: S) => object;
  /**
   * Needed when `pick` holds fields that change all the time, such as prices. Then only a change of
   * the fields named here triggers a save, which still writes everything that `pick` returns.
   */
  watch?: (state: S) => object;
  /**
   * For what a customer has gathered, such as favourites: on a full phone the last list that could be
   * written stays. Anything else is removed, since an old state would be taken for the present one.
   */
  mayBeOld?: boolean;
}

const Envelope = z.object({ state: z.unknown(), version: z.number().default(0) });

function asJson(_: string, value: unknown) {
  if (value instanceof Map) return Object.fromEntries(value);
  return value instanceof Set ? [...value] : value;
}

/** A store that survives a restart. It is restored while it is created, so never seen half-read. */
export function createPersistedStore<S extends object>(
  persistence: Persistence<NoInfer<S>>,
  initialize: StoreInitializer<S>,
): StoreHook<S> {
  const { name, version = 0, migrate, schema, pick, watch = pick, mayBeOld } = persistence;
  const report = (error: unknown) => captureException(error, { tags: { type: `[${name}]` } });

  function restore() {
    try {
      const text = storage.getItem(name);
      if (!text) return undefined;
      const saved = Envelope.parse(JSON.parse(text));
      if (saved.version === version) return schema.parse(saved.state);
      return migrate && schema.parse(migrate(saved.state, saved.version));
    } catch (error) {
      // A syntax error quotes the text, which may hold a session token.
      report(error instanceof SyntaxError ? new Error('The saved state is not JSON') : error);
      return undefined;
    }
  }

  function save(state: object) {
    const write = mayBeOld ? storage.setItem : writeItem;
    try {
      write(name, JSON.stringify({ state, version }, asJson));
    } catch (error) {
      report(error);
    }
  }

  const store = createStore(initialize);
  const restored = restore();
  if (restored) store.setState(restored);
  // Only now: to write back what has just been read could lose it.
  store.subscribe(watch, () => save(pick(store.getState())), { equalityFn: shallowEqual });
  return store;
}
