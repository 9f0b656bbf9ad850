/*
 * Takes one HTTP request from its body to its answer. The request is journalled first, then a
 * planned failure may delay it, replace its answer or lose it, and otherwise a route answers.
 * Errors thrown by a route become answers here and are entered as complaints.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { WrongForm } from '../exactForm';
import type { Frame } from '../frame';
import { decodeSegment, matchPath } from '../paths';
import { loseAnswer, send, sendHalf, urlOf } from './exchange';
import { answerOfFailure, type Failure } from './failures';
import { readBody } from './readBody';
import { type Answer, type Call, json, type Route } from './route';

/** One call of the app: into the journal, past the planned failures, to its route. */
export async function answerCall(
  { journal, failures, oddRecords, settings }: Frame,
  routes: Route[],
  request: IncomingMessage,
  response: ServerResponse,
) {
  const { method = 'GET', headers } = request;
  const { origin, pathname: path, searchParams } = urlOf(request);
  const query = Object.fromEntries(searchParams);
  const text = await readBody(request);
  // Written down before any failure applies, so a report also shows requests that got lost.
  journal.requests.push({ method, path, query, headers, body: readable(text) });

  function answer(): Answer {
    try {
      const found = answerByRoute(routes, method, path, { origin, query, headers, text });
      if (typeof found?.body === 'string' && isJson(found))
        return { ...found, body: oddRecords.write(path, JSON.parse(found.body)) };
      if (found) return found;
      return json(
        { reason: journal.complain(path, new WrongForm(`no ${method} here`), text) },
        404,
      );
    } catch (error) {
      const reason = journal.complain(path, error, text);
      return json({ reason }, error instanceof WrongForm ? 400 : 500);
    }
  }

  // Taking a failure uses up one of its times.
  const failure = failures.take(method, path);
  // A wait cut short by a reset or close ends the call before its route has run.
  if (failure?.delay && !(await failures.wait(failure.delay))) return loseAnswer(response);
  const result = carryOut(answer, failure);
  // The lag comes after the work, so answers can overtake one another although their requests were
  // carried out in order.
  if (settings.lag && !(await failures.wait(Math.random() * settings.lag)))
    return loseAnswer(response);
  if (!result || failure?.drop === 'after') loseAnswer(response);
  else if (failure?.drop === 'halfway') sendHalf(response, result);
  else send(response, result);
}

/** Does what is asked unless the failure prevents it. Nothing if the request got lost on its way. */
function carryOut(answer: () => Answer, failure?: Failure): Answer | undefined {
  if (failure?.drop === 'before') return undefined;
  const planned = failure && answerOfFailure(failure);
  // A planned answer alone keeps the route from running. With `isDone`, or a drop after or
  // halfway, the route still runs: status 500 with `isDone` changes the state, yet the app sees
  // 500.
  if (planned && !failure.isDone && !failure.drop) return planned;
  const real = answer();
  return planned ?? real;
}

function answerByRoute(routes: Route[], method: string, path: string, call: Omit<Call, 'param'>) {
  // The first route that fits wins, so the order of the routes matters.
  for (const route of routes) {
    const params = route.method === method && matchPath(route.path, path);
    if (params)
      return route.answer({ ...call, param: (name) => decodeSegment(params.get(name) ?? '') });
  }
  return undefined;
}

function isJson({ headers }: Answer) {
  return headers?.['content-type']?.startsWith('application/json');
}

function readable(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // Text that is not JSON is kept as it is; an empty body becomes undefined.
    return text || undefined;
  }
}
