import { z } from 'zod';
import { areas } from './areas';
import { type Area, command, type ControlCall } from './frame/area';
import { inForm } from './frame/exactForm';
import { createFrame, type Settings } from './frame/frame';

export type Stage = ReturnType<typeof createStage>;
export type StageOptions = z.input<typeof optionsSchema>;

const optionsSchema = z.strictObject({
  seed: z.int().optional(),
  /** Where the clock begins; the real time if absent. */
  now: z.iso.datetime({ offset: true }).optional(),
  /** Whether the clock runs; it does if absent. */
  running: z.boolean().optional(),
  /** Fills the offer up to that many events. */
  events: z.int().min(0).max(50_000).optional(),
  /** Fills the popular offer up to that many events. */
  popular: z.int().min(0).max(50_000).optional(),
  /** Adds that many football matches that are under way. */
  live: z.int().min(0).max(50_000).optional(),
  /** Gives match 1001 that many further markets: who scores which goal. */
  markets: z.int().min(0).max(5000).optional(),
  /** Whether the offer names every market, and not only those of outrights. */
  marketNames: z.boolean().optional(),
  /** Gives clubs the long names that some have, alike but for their ends. */
  longNames: z.boolean().optional(),
  /** With "mixed" the operator uses every form that the protocol allows, chosen by the seed for each record. */
  forms: z.enum(['usual', 'mixed']).optional(),
  /** Real milliseconds: answers are late by up to that much, at random, and messages by all of it. */
  lag: z.number().min(0).optional(),
});

/** The frame with all areas on it. A reset builds it anew; what it leaves out is as at the start. */
export function createStage(port: number, startOptions: StageOptions) {
  const start = inForm(optionsSchema, startOptions);
  const reset = command(optionsSchema, (options) => {
    current.frame.close();
    current = build(options);
  });

  function build(options: StageOptions) {
    const settings: Settings = {
      seed: options.seed ?? start.seed ?? 1,
      now: options.now ?? start.now,
      running: options.running ?? start.running ?? true,
      events: options.events ?? start.events ?? 0,
      popular: options.popular ?? start.popular ?? 0,
      live: options.live ?? start.live ?? 0,
      markets: options.markets ?? start.markets ?? 0,
      marketNames: options.marketNames ?? start.marketNames ?? false,
      longNames: options.longNames ?? start.longNames ?? false,
      forms: options.forms ?? start.forms ?? 'usual',
      lag: options.lag ?? start.lag ?? 0,
    };
    const frame = createFrame(settings, port);
    const built = areas.map((area): Area => area(frame));
    frame.clock.setRunning(settings.running);
    return {
      frame,
      routes: built.flatMap((area) => area.routes ?? []),
      sockets: built.flatMap((area) => area.sockets ?? []),
      controls: built.flatMap((area) => Object.entries(area.controls ?? {})),
    };
  }

  let current = build({});
  return {
    reset,
    frame: () => current.frame,
    routes: () => current.routes,
    sockets: () => current.sockets,
    controls: () => new Map<string, ControlCall>([['reset', reset], ...current.controls]),
  };
}
