import type { z } from 'zod';
import { inForm } from './exactForm';
import type { Route } from './http/route';
import type { Socket } from './sockets/socket';

/** What a module in `areas.ts` brings. */
export type Area = {
  routes?: Route[];
  sockets?: Socket[];
  controls?: Record<string, ControlCall>;
};

export type ControlCall<S extends z.ZodType = z.ZodType, Result = unknown> = {
  method: 'GET' | 'POST';
  schema: S;
  run(input: unknown): Result;
};

/** A control call that changes something. */
export const command = controlCall('POST');
/** A control call that only looks. */
export const report = controlCall('GET');

function controlCall(method: ControlCall['method']) {
  return <S extends z.ZodType, Result>(
    schema: S,
    run: (input: z.output<S>) => Result,
  ): ControlCall<S, Result> => ({ method, schema, run: (input) => run(inForm(schema, input)) });
}
