import { z } from 'zod';
import { isUnder } from './paths';

export const oddRecordSchema = z.strictObject({
  path: z.string().startsWith('/').optional(),
  /** Only in the lists under these names. */
  lists: z.array(z.string()).optional(),
  /** Laid over a copy of the list's first record; without it the odd one is null. */
  changes: z.record(z.string(), z.unknown()).optional(),
});

type Order = z.output<typeof oddRecordSchema>;

/** They make sense only whole: with another competitor it is another match. */
const WHOLE_LISTS = new Set(['competitors', 'selections']);

/** Puts an odd record before those of each list that goes out. Lists inside records stay as they are. */
export function createOddRecords() {
  const orders: Order[] = [];
  return {
    plan: (order: Order) => void orders.unshift(order),
    /** The message's text, with what was ordered for the path. */
    write(path: string, message: unknown) {
      const order = orders.find((one) => isUnder(path, one.path));
      return JSON.stringify(order ? withOddRecords(message, order) : message);
    },
  };
}

function withOddRecords(message: unknown, order: Order, name = ''): unknown {
  if (!isObject(message)) return message;
  if (!Array.isArray(message))
    return Object.fromEntries(
      Object.entries(message).map(([key, member]) => [key, withOddRecords(member, order, key)]),
    );
  const [first] = message as unknown[];
  const isMeant = order.lists?.includes(name) ?? !WHOLE_LISTS.has(name);
  if (!isObject(first) || !isMeant) return message;
  return [order.changes ? { ...first, ...order.changes } : null, ...message];
}

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}
