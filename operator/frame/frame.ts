import { type Clock, createClock } from './clock';
import { createForms, type Forms } from './forms';
import { createFailures } from './http/failures';
import { createJournal } from './journal';
import { createOddRecords } from './oddRecords';
import { createRandom, type Random } from './random';
import { createSocketHub } from './sockets/socketHub';

export type Settings = {
  seed: number;
  /** Where the clock begins; the real time if absent. */
  now?: string;
  running: boolean;
  events: number;
  popular: number;
  live: number;
  markets: number;
  marketNames: boolean;
  longNames: boolean;
  forms: 'usual' | 'mixed';
  lag: number;
};

/** What every area stands on. A reset throws it away with all that the areas keep. */
export type Frame = {
  settings: Settings;
  origin: string;
  /** The same process under another name: to the app, the origin of outside services. */
  outsideOrigin: string;
  clock: Clock;
  journal: ReturnType<typeof createJournal>;
  failures: ReturnType<typeof createFailures>;
  oddRecords: ReturnType<typeof createOddRecords>;
  sockets: ReturnType<typeof createSocketHub>;
  random(name: string): Random;
  /** In which of the allowed forms the record with that id goes out. */
  forms(id: string | number): Forms;
  /** State that several areas work on: made on first use, then the same for all. */
  shared<T>(create: (frame: Frame) => T): T;
  close(): void;
};

export function createFrame(settings: Settings, port: number): Frame {
  const clock = createClock(settings.now ? Date.parse(settings.now) : Date.now());
  const journal = createJournal(clock);
  const oddRecords = createOddRecords();
  const states = new Map<unknown, unknown>();
  const frame: Frame = {
    settings,
    origin: `http://localhost:${port}`,
    outsideOrigin: `http://127.0.0.1:${port}`,
    clock,
    journal,
    failures: createFailures(),
    oddRecords,
    sockets: createSocketHub(clock, journal, oddRecords, settings.lag),
    random: (name) => createRandom(settings.seed, name),
    forms: createForms(settings.seed, settings.forms === 'mixed'),
    shared<T>(create: (frame: Frame) => T) {
      if (!states.has(create)) states.set(create, create(frame));
      return states.get(create) as T;
    },
    close() {
      clock.setRunning(false);
      frame.failures.close();
      frame.sockets.drop();
    },
  };
  return frame;
}
