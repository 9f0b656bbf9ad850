/*
 * Lets customers reset or change their password and close their account. A reset takes two public
 * calls: the first puts a code into the mailbox, the second trades it for a new password. Changing
 * and closing need a session and the current password. The codes are kept here, the passwords on
 * the customer.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call } from '../frame/http/route';
import { createAccounts, type Session } from './accounts';
import { ok, publicRoute, refusal, signedInRoute } from './envelope';
import { createMailbox } from './mailbox';

const text = z.string().min(1);
const newPasswordSchema = z.strictObject({
  password: text,
  customerId: z.int(),
  verificationCode: text,
});
/**
 * An empty old password passes the schema and is turned down by the comparison instead, with the
 * code for a wrong one.
 */
const changeSchema = z.strictObject({ newValue: text, oldValue: z.string() });
const closingSchema = z.strictObject({ password: text, closeAccountReason: z.string() });

export function passwordArea(frame: Frame): Area {
  const accounts = frame.shared(createAccounts);
  const random = frame.random('password codes');
  // One code per customer id, so asking again makes the earlier link useless.
  const codes = new Map<number, string>();
  const mailbox = frame.shared(createMailbox);

  function sendLink(call: Call) {
    const { email } = bodyOf(call, z.strictObject({ email: text }));
    // Only the typed address is put into lower case, so stored addresses have to be in lower case
    // to be found.
    const customer = accounts.customers.find((one) => one.email === email.toLowerCase());
    if (!customer) return refusal(423, 'No such customer');
    // Whole numbers from 36^5 up to just below 36^6 take exactly six characters in base 36,
    // "100000" to "zzzzzz".
    const code = Math.floor(random.between(36 ** 5, 36 ** 6)).toString(36);
    codes.set(customer.id, code);
    const link = `/new-password/${customer.id}/${code}`;
    mailbox.send({ to: customer.email, subject: 'Nowe hasło', code, link });
    return ok();
  }

  function setNewPassword(call: Call) {
    const { password, customerId, verificationCode } = bodyOf(call, newPasswordSchema);
    // A customer with no code gives undefined here, which equals no text, so a used link and a
    // wrong one get the same refusal.
    if (codes.get(customerId) !== verificationCode) return refusal(423, 'The link has expired');
    // Removed only after it matched: a wrong guess leaves the real link working, and a used one
    // works no more.
    codes.delete(customerId);
    // A new password also clears the count of wrong ones and lifts the lock, so the customer can
    // sign in right away.
    Object.assign(accounts.byId(customerId), { password, wrongPasswords: 0, lockedUntilMs: 0 });
    return ok();
  }

  function changePassword(call: Call, { customer }: Session) {
    const { newValue, oldValue } = bodyOf(call, changeSchema);
    if (oldValue !== customer.password) return refusal(465, 'Wrong password');
    customer.password = newValue;
    return ok();
  }

  function closeAccount(call: Call, session: Session) {
    const { customer } = session;
    if (bodyOf(call, closingSchema).password !== customer.password)
      return refusal(423, 'Wrong password');
    customer.status = 'closed';
    // The asking session is passed along so that it can be treated apart from the customer's
    // others.
    accounts.expireSessions(customer, session);
    return ok();
  }

  return {
    routes: [
      publicRoute('POST', '/customer/account/reset-password', sendLink),
      publicRoute('POST', '/customer/account/reset-password-verify', setNewPassword),
      signedInRoute(frame, 'POST', '/customer/account/change-password', changePassword),
      signedInRoute(frame, 'POST', '/customer/account/close-account', closeAccount),
    ],
  };
}
