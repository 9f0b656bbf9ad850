import { createRandom } from './random';

/** How one record is written. Of the forms that are allowed, the usual one stands first. */
export type Forms = {
  /** Each as often as the usual one, unless it is said how often another is taken. */
  pick<T>(about: string, allowed: readonly [T, ...T[]], chanceOfOther?: number): T;
  /** The record without some of the members that may be absent. */
  lean<T extends object, K extends keyof T>(
    record: T,
    optional: readonly K[],
  ): Omit<T, K> & Partial<Pick<T, K>>;
  /** The same for members that may also be null. */
  leanOrNull<T extends object, K extends keyof T>(
    record: T,
    optional: readonly K[],
  ): Omit<T, K> & { [Name in K]?: T[Name] | null };
  /** The record with these numbers, or texts that hold one, as either. */
  numerics<T extends object, K extends keyof T>(
    record: T,
    names: readonly K[],
  ): Omit<T, K> & { [Name in K]: T[Name] | number | string };
};

const USUAL: Forms = {
  pick: (_, [usual]) => usual,
  lean: (record) => record,
  leanOrNull: (record) => record,
  numerics: (record) => record,
};

/** Mixed, the seed chooses for each record, by its id: it is the same each time it is sent. */
export function createForms(seed: number, isMixed: boolean) {
  return (id: string | number): Forms => {
    if (!isMixed) return USUAL;
    const draw = (about: string) => createRandom(seed, `${id} form of ${about}`);
    return {
      pick(about, [usual, ...others], chanceOfOther = others.length / (others.length + 1)) {
        const random = draw(about);
        return random.chance(chanceOfOther) ? random.pick(others) : usual;
      },
      lean(record, optional) {
        const absent = new Set<PropertyKey>(
          optional.filter((name) => draw(String(name)).chance(0.5)),
        );
        const kept = Object.entries(record).filter(([name]) => !absent.has(name));
        return Object.fromEntries(kept) as typeof record;
      },
      leanOrNull(record, optional) {
        const changed = optional.flatMap((name) => {
          const form = draw(String(name)).pick(['kept', 'kept', 'absent', 'null']);
          return form === 'kept' ? [] : [[name, form === 'null' ? null : undefined]];
        });
        return { ...record, ...Object.fromEntries(changed) };
      },
      numerics: (record, names) => ({
        ...record,
        ...Object.fromEntries(
          names
            .filter(
              (name) => record[name] !== undefined && draw(`number ${String(name)}`).chance(0.5),
            )
            .map((name) => [
              name,
              typeof record[name] === 'number' ? String(record[name]) : Number(record[name]),
            ]),
        ),
      }),
    };
  };
}
