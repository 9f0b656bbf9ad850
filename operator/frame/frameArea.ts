/*
 * Lets a test steer and inspect the frame through control calls. Commands move the clock, disturb
 * or feed the sockets, and plan failures or odd records; reports list what the journal and the
 * open connections hold. Input passes its strict schema before a handler sees it, so unknown
 * members are refused.
 */
import { z } from 'zod';
import { type Area, command, report } from './area';
import { SECOND, timeText } from './clock';
import type { Frame } from './frame';
import { failureSchema } from './http/failures';
import { oddRecordSchema } from './oddRecords';
import { isUnder } from './paths';

const path = z.string().startsWith('/');
const filter = z.strictObject({ path: path.optional() });

/** The control calls of the frame itself. A `path` always covers the paths under it too. */
export function frameArea({ clock, journal, failures, oddRecords, sockets }: Frame) {
  // `read` is a function so that the list is fetched at each call, not once when the area is made.
  const listed = <T extends { path: string }>(read: () => T[]) =>
    report(filter, (wanted) => read().filter((entry) => isUnder(entry.path, wanted.path)));

  return {
    controls: {
      clock: command(
        z.strictObject({ advance: z.number().min(0).optional(), running: z.boolean().optional() }),
        ({ advance, running }) => {
          // Seconds come in, milliseconds go on: 1.5 becomes 1500. The advance comes before any
          // change of running, and an empty order merely tells the time.
          if (advance) clock.advance(Math.round(advance * SECOND));
          if (running !== undefined) clock.setRunning(running);
          return { now: timeText(clock.now()), running: clock.isRunning() };
        },
      ),
      sockets: command(
        filter.extend({
          action: z.enum(['drop', 'die', 'refuse', 'silence', 'lag', 'accept']),
          /** With "lag": how much later each message reaches the app. */
          ms: z.number().min(0).optional(),
        }),
        ({ action, path: under, ms }) => {
          // Dropping and dying are methods of the hub; the other actions are modes that it is set
          // to.
          if (action === 'drop' || action === 'die') sockets[action](under);
          else sockets.setMode(action, under, ms);
        },
      ),
      send: command(z.strictObject({ path, text: z.string() }), (order) => {
        // The text goes out as given, without being parsed; if no connection is found, nothing
        // happens.
        for (const connection of sockets.connections(order.path)) connection.sendText(order.text);
      }),
      fail: command(failureSchema, failures.plan),
      /** From now on. The latest order that covers a path holds. */
      oddRecord: command(oddRecordSchema, oddRecords.plan),
      texts: listed(() => journal.texts),
      requests: listed(() => journal.requests),
      complaints: listed(() => journal.complaints),
      connections: listed(() =>
        sockets.connections().map((open) => ({ connection: open.id, path: open.path })),
      ),
      subscriptions: listed(() =>
        sockets
          .connections()
          .flatMap((open) =>
            open
              .subscriptions()
              .map((asked) => ({ connection: open.id, path: open.path, ...asked })),
          ),
      ),
    },
  } satisfies Area;
}
