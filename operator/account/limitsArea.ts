/*
 * Lists a customer's limits and carries out changes to them, including breaks, which come through
 * the same route. The wishes of a request are applied one by one, and what became of each is kept
 * under its code. After that the watch on playing time is renewed and the list is sent with those
 * outcomes in it. A break leaves this path early and has an answer of its own.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call } from '../frame/http/route';
import type { Session } from './accounts';
import { isBreak, takeBreak } from './breaks';
import type { Customer } from './customer';
import { ok, refusal, signedInRoute } from './envelope';
import { changeLimit, LIMIT_NAMES, limitRecord, LIMITS } from './limits';
import { watchPlayTime } from './playTime';

const depositSchema = z.strictObject({ type: z.literal([7, 9]), value: z.int() });
const timeSchema = z.strictObject({
  type: z.literal([13, 15]),
  value: z.int(),
  timeUnit: z.literal('MINUTES'),
});
const breakSchema = z.strictObject({
  type: z.literal(11),
  value: z.int(),
  timeUnit: z.enum(['HOURS', 'MONTHS']),
  password: z.string().min(1),
});
/**
 * The number in `type` selects the schema, so a deposit with a `timeUnit` is refused, and so is an
 * empty list.
 */
const wishesSchema = z
  .array(z.discriminatedUnion('type', [depositSchema, timeSchema, breakSchema]))
  .min(1);

/** The limits, and the breaks that a customer takes from playing. */
export function limitsArea(frame: Frame) {
  // Without outcomes each lookup gives undefined, and limitRecord derives the status from a
  // waiting wish instead.
  function list({ limits }: Customer, outcomes = new Map<number, string>()) {
    return LIMIT_NAMES.map((name) =>
      limitRecord(
        limits,
        name,
        frame.clock.now(),
        frame.forms(name),
        outcomes.get(LIMITS[name].code),
      ),
    );
  }

  function change(call: Call, session: Session) {
    const { customer } = session;
    const wishes = bodyOf(call, wishesSchema);
    const outcomes = new Map<number, string>();
    // Each wish is applied before the next is looked at. One that is turned down doesn't undo
    // those before it, and of two with the same code the later outcome is reported.
    for (const wish of wishes) {
      if (wish.type === 11) {
        // Were a break mixed with other wishes, some limits could already have changed by the time
        // its password is refused.
        demand(wishes.length === 1 && isBreak(wish), 'a break comes alone, and has its lengths');
        if (wish.password !== customer.password) return refusal(423, 'Wrong password');
        takeBreak(frame, session, wish);
        return ok();
      }
      const name = LIMIT_NAMES.find((one) => LIMITS[one].code === wish.type);
      if (name)
        outcomes.set(wish.type, changeLimit(customer.limits, name, wish.value, frame.clock.now()));
    }
    // Comes after the loop, so that the watch goes by the limits as they stand in the end.
    watchPlayTime(frame, customer);
    return ok(list(customer, outcomes));
  }

  return {
    routes: [
      signedInRoute(frame, 'GET', '/customer/limits', (_, { customer }) => ok(list(customer))),
      signedInRoute(frame, 'PUT', '/customer/limits', change),
    ],
  } satisfies Area;
}
