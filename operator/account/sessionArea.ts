/*
 * Signs customers in and out by password, lists their past sessions and lets a control call end
 * them from outside. The count of wrong passwords and the lock are kept on the customer, so they
 * hold across calls. Signing out marks the session as ended but leaves it in place, and the
 * history is read from those same records.
 */
import { z } from 'zod';
import { type Area, command } from '../frame/area';
import { DAY, MINUTE } from '../frame/clock';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call } from '../frame/http/route';
import { createAccounts, type Session } from './accounts';
import { ok, publicRoute, refusal, signedInRoute } from './envelope';
import { deviceForm, signIn } from './signIn';

const ALLOWED_TRIES = 5;
const LOCK_MS = 15 * MINUTE;

const loginSchema = z.strictObject({
  login: z.string().min(1),
  password: z.string().min(1),
  ...deviceForm,
});

export function sessionArea(frame: Frame) {
  const { clock } = frame;
  const accounts = frame.shared(createAccounts);

  function logIn(call: Call) {
    const { login, password } = bodyOf(call, loginSchema);
    const customer = accounts.byLogin(login);
    if (!customer) return refusal(451, 'Authentication did not succeed');
    const isRight = password === customer.password;
    // During a lock tries are neither counted nor do they prolong it. The fifth wrong password in
    // a row sets the count back to 0 and the lock to 15 minutes ahead, so five new tries follow
    // it.
    if (customer.lockedUntilMs <= clock.now()) {
      customer.wrongPasswords = isRight ? 0 : customer.wrongPasswords + 1;
      if (customer.wrongPasswords === ALLOWED_TRIES)
        Object.assign(customer, { wrongPasswords: 0, lockedUntilMs: clock.now() + LOCK_MS });
    }
    // Checked after counting, so the fifth wrong try is itself answered with 777. A right password
    // is refused too while the lock lasts.
    if (customer.lockedUntilMs > clock.now()) return refusal(777, 'Too many sign-in attempts');
    return isRight ? signIn(frame, customer) : refusal(474, 'Wrong password');
  }

  function logOut(_: Call, session: Session) {
    // Played time is counted up to this moment.
    session.end = { atMs: clock.now(), reason: 'BY_USER_LOGOUT' };
    return ok();
  }

  // Open sessions are always listed: the app asks by its own calendar, which need not be the operator's.
  function history(call: Call, { customer }: Session) {
    // The last day is included by adding a day to its start: from 01-03-2024 to 01-03-2024 covers
    // 24 hours.
    const [fromMs, toMs] = [dayOf(call.param('from')), dayOf(call.param('to')) + DAY];
    const listed = accounts
      .sessionsOf(customer)
      .filter(({ startMs, end }) => !end || (end.atMs >= fromMs && startMs < toMs));
    return ok(listed.map(sessionRecord));
  }

  return {
    routes: [
      publicRoute('POST', '/customer/session/login', logIn),
      signedInRoute(frame, 'DELETE', '/customer/session/logout', logOut),
      signedInRoute(frame, 'GET', '/customer/session/session-history/:from/:to', history),
    ],
    controls: {
      /** Ends a customer's sessions: "socket" says so at once, "code" leaves it to the next call. */
      session: command(
        z.strictObject({ id: z.int(), end: z.enum(['socket', 'code']) }),
        ({ id, end }) => {
          const customer = accounts.byId(id);
          // Pushed before the sessions are ended, while they are still open.
          if (end === 'socket') accounts.push(customer, { error: 'SESSION_EXPIRED' });
          accounts.endSessions(customer);
        },
      ),
    },
  } satisfies Area;
}

/**
 * Turns 21-03-2024 into 2024-03-21, which is parsed as UTC midnight. The pattern rejects other
 * notations the parser might accept, and the NaN check rejects a month like 13.
 */
function dayOf(text: string) {
  const ms = Date.parse(text.split('-').reverse().join('-'));
  demand(/^\d\d-\d\d-\d{4}$/.test(text) && !Number.isNaN(ms), `${text} is not DD-MM-YYYY`);
  return ms;
}

function sessionRecord({ token, startMs, end }: Session) {
  return {
    loginDate: startMs,
    logoutDate: end?.atMs,
    sesionUUID: token,
    sessionStatus: end ? 'CLOSED' : 'OPENED',
    terminateReasonType: end?.reason ?? 'NOT_TERMINATED',
  };
}
