/*
 * Gives the account platform's routes their common shape: a path prefix, header checks, and a body
 * with a code of its own. A signed-in route is a public one that also looks up the session.
 */
import type { Frame } from '../frame/frame';
import {
  type Answer,
  type Call,
  demandHeader,
  json,
  type Method,
  route,
} from '../frame/http/route';
import { createAccounts, type Session, SESSION_HEADER } from './accounts';

/**
 * Checks the shape alone, in either case of letters.
 */
const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

/**
 * A call with nothing to report answers `data: true`.
 */
export function ok(data: unknown = true) {
  return json({ code: 200, description: 'OK', data });
}

/** The account platform refuses with HTTP 200 and a code of its own. */
export function refusal(code: number, description: string, data?: unknown) {
  return json({ code, description, data });
}

export function demandDeviceId(call: Call, header = 'x-device-id') {
  demandHeader(call, header, UUID);
}

/** A call of the account platform that needs no session. */
export function publicRoute(method: Method, path: string, answer: (call: Call) => Answer) {
  return route(method, `/rest/kelvaro${path}`, (call) => {
    demandDeviceId(call);
    // The session header may be missing, but if sent it must not be empty or the bare word `null`
    // or `undefined`.
    if (SESSION_HEADER in call.headers)
      demandHeader(call, SESSION_HEADER, /^(?!null$|undefined$)./);
    return answer(call);
  });
}

export function signedInRoute(
  frame: Frame,
  method: Method,
  path: string,
  answer: (call: Call, session: Session) => Answer,
) {
  return publicRoute(method, path, (call) => {
    // Looked up anew for each call, so a session that has ended since the last one gets 421.
    const session = frame.shared(createAccounts).openSessionOf(call);
    return session ? answer(call, session) : refusal(421, 'Invalid customer session');
  });
}
