import { setMaxListeners } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { z } from 'zod';
import { isUnder } from '../paths';
import { type Answer, content, json } from './route';

export const failureSchema = z.strictObject({
  method: z.enum(['GET', 'POST', 'PUT', 'DELETE']).optional(),
  path: z.string().startsWith('/'),
  times: z.int().min(0).default(1),
  status: z.int().min(200).max(599).optional(),
  /** A refusal in the account platform's envelope, with `data` and `messageKey`. */
  code: z.int().optional(),
  data: z.unknown().optional(),
  messageKey: z.string().optional(),
  /** A text goes out as it is, anything else as JSON. */
  body: z.unknown().optional(),
  /** Real milliseconds before the request is looked at. */
  delay: z.number().min(0).optional(),
  /** No answer; "before" leaves the request undone, "after" does it. "halfway" sends half of it. */
  drop: z.enum(['before', 'after', 'halfway']).optional(),
  /** The request is carried out, although its answer says otherwise. */
  isDone: z.boolean().optional(),
});

export type Failure = z.output<typeof failureSchema>;

export function createFailures() {
  let planned: Failure[] = [];
  const closing = new AbortController();
  // A slow line delays any number of answers at once.
  setMaxListeners(0, closing.signal);

  return {
    /** Failures of one path queue up; `times: 0` calls them off. */
    plan(failure: Failure) {
      if (failure.times > 0) planned.push(failure);
      else planned = planned.filter(({ path }) => path !== failure.path);
    },
    take(method: string, path: string) {
      const failure = planned.find(
        (next) => next.times > 0 && (next.method ?? method) === method && isUnder(path, next.path),
      );
      if (failure) failure.times--;
      return failure;
    },
    /** False if the operator was reset or closed in the meantime. */
    wait: (ms: number) => sleep(ms, true, { signal: closing.signal }).catch(() => false),
    close: () => closing.abort(),
  };
}

/** The answer that stands in for the real one, if the failure has one. */
export function answerOfFailure(failure: Failure): Answer | undefined {
  const { status, code, data, messageKey, body } = failure;
  if (code !== undefined) return json({ code, description: 'Refused', data, messageKey }, status);
  if (typeof body === 'string')
    return { status, ...content(body.startsWith('<') ? 'text/html' : 'text/plain', body) };
  if (body !== undefined) return json(body, status);
  return status === undefined ? undefined : { status };
}
