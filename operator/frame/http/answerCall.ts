import type { IncomingMessage, ServerResponse } from 'node:http';
import { WrongForm } from '../exactForm';
import type { Frame } from '../frame';
import { decodeSegment, matchPath } from '../paths';
import { loseAnswer, send, sendHalf, urlOf } from './exchange';
import { answerOfFailure } from './failures';
import { readBody } from './readBody';
import { type Answer, type Call, json, type Route } from './route';

/** One call of the app: into the journal, past the planned failures, to its route. */
export async function answerCall(
  { journal, failures, oddRecords }: Frame,
  routes: Route[],
  request: IncomingMessage,
  response: ServerResponse,
) {
  const { method = 'GET', headers } = request;
  const { origin, pathname: path, searchParams } = urlOf(request);
  const query = Object.fromEntries(searchParams);
  const text = await readBody(request);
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

  const failure = failures.take(method, path);
  if (!failure) return send(response, answer());
  if (failure.delay && !(await failures.wait(failure.delay))) return loseAnswer(response);
  if (failure.drop === 'halfway') return sendHalf(response, answer());
  const real = failure.drop === 'after' || failure.isDone ? answer() : undefined;
  if (failure.drop) return loseAnswer(response);
  send(response, answerOfFailure(failure) ?? real ?? answer());
}

function answerByRoute(routes: Route[], method: string, path: string, call: Omit<Call, 'param'>) {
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
    return text || undefined;
  }
}
