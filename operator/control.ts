import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';
import { text as readText } from 'node:stream/consumers';
import { setImmediate as nextTurn } from 'node:timers/promises';
import type { z } from 'zod';
import type { areas } from './areas';
import type { ControlCall } from './frame/area';
import { demand, parseJson, WrongForm } from './frame/exactForm';
import { urlOf } from './frame/http/exchange';
import { type Answer, json } from './frame/http/route';
import type { Stage } from './stage';

type Brought = Extract<ReturnType<(typeof areas)[number]>, { controls: object }>['controls'];
type AllOf<U> = (U extends unknown ? (one: U) => void : never) extends (all: infer A) => void
  ? A
  : never;
type Calls = AllOf<Brought> & { reset: Stage['reset'] };

/** One method for each control call of each area; its types are those of the call's schema. */
export type Control = {
  [Name in keyof Calls]: Calls[Name] extends ControlCall<infer S, infer Result>
    ? Record<string, never> extends z.input<S>
      ? (input?: z.input<S>) => Promise<Result>
      : (input: z.input<S>) => Promise<Result>
    : never;
};

export const CONTROL_PATH = '/_control';

export function createControl(stage: Stage) {
  const methods = [...stage.controls().keys()].map((name) => [
    name,
    (input: unknown = {}) => runControl(stage, name, input),
  ]);
  return Object.fromEntries(methods) as Control;
}

/**
 * Any page in the developer's browser can send here. It gives itself away by its `Origin`, or, if it
 * has pointed a name of its own at this machine, by the `Host`.
 */
export function isFromForeignPage(request: IncomingMessage) {
  const { origin, hostname } = urlOf(request);
  const isOwnName = hostname === 'localhost' || isIP(hostname.replace(/^\[|\]$/g, '')) > 0;
  return !isOwnName || (request.headers.origin ?? origin) !== origin;
}

/** The same calls over HTTP: `pushOffers` is `/_control/push-offers`. */
export async function answerControl(stage: Stage, request: IncomingMessage): Promise<Answer> {
  const { pathname, searchParams } = urlOf(request);
  const name = pathname
    .slice(CONTROL_PATH.length + 1)
    .replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());
  if (stage.controls().get(name)?.method !== request.method)
    return json({ reason: `no control call ${request.method} ${pathname}` }, 404);
  try {
    const text = await readText(request);
    const input = text ? parseJson(text) : Object.fromEntries(searchParams);
    return json((await runControl(stage, name, input)) ?? {});
  } catch (error) {
    if (error instanceof WrongForm) return json({ reason: error.message }, 400);
    throw error;
  }
}

/** A report sees all that the app has sent; a command ends when the app has its messages. */
async function runControl(stage: Stage, name: string, input: unknown): Promise<unknown> {
  if (stage.controls().get(name)?.method === 'GET') await settle(stage);
  const call = stage.controls().get(name);
  demand(call, `no control call ${name}`);
  // A copy, so that a test never holds the operator's own state.
  const result = JSON.stringify(call.run(input));
  if (call.method === 'POST') await settle(stage);
  return result && JSON.parse(result);
}

async function settle(stage: Stage) {
  await stage.frame().sockets.settle();
  await nextTurn();
}
