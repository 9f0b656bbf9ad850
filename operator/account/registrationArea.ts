/*
 * Takes a newcomer from a login and password to a signed-in temporary account. `openAccount`
 * creates the customer, `sendCode` and `checkCode` attach a phone number, `complete` adds the
 * personal data and signs in, and `confirmEmail` may follow later. Progress is kept on the shared
 * customer itself, so `resume` can rebuild the state from its id and token. Refusals the app can
 * show are returned as answers, while requests that break the order of the steps fail a `demand`.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call } from '../frame/http/route';
import { createAccounts, signUpToken } from './accounts';
import { decisionsSchema, keepDecisions } from './consentArea';
import { type Customer, newcomer } from './customer';
import { ok, publicRoute, refusal } from './envelope';
import { activateIfProven } from './identity';
import { createMailbox } from './mailbox';
import { deviceForm, signIn } from './signIn';

/**
 * Ids from here on belong to customers who signed up while the operator ran, and `openAccount`
 * counts them by this bound.
 */
const FIRST_NEW_ID = 201;
const TEXT_MESSAGE_CODE = '1234';
/**
 * The keys are also the names handed to `isFree`, so a new entry must be a member it can check.
 */
const TAKEN = { login: '4201', email: '4202', mobileNumber: '4203', personalNumber: '4204' };
const REGISTERED_ALREADY = '4205';
const WRONG_CODE = '4231';

const text = z.string().min(1);
const country = z.string().regex(/^[A-Z]{2}$/);
const mobile = z.string().regex(/^\d{9}$/);

const accountSchema = z.strictObject({
  firstName: text,
  lastName: text,
  gender: z.enum(['MALE', 'FEMALE']),
  loginName: text,
  password: text,
  email: text,
  nationality: country,
  consents: decisionsSchema,
});
const codeSchema = z.strictObject({ customerId: z.int(), mobile, verificationCode: text });
/**
 * A strict object: an unknown member makes the form invalid. `mobile` and the personal number may
 * be left out, and `complete` handles both cases.
 */
const personSchema = z.strictObject({
  promoCode: z.string(),
  country,
  consents: decisionsSchema,
  customerId: z.int(),
  token: text,
  mobile: mobile.optional(),
  city: text,
  postalCode: z.string().regex(/^\d\d-\d{3}$/),
  address: text,
  personalIdentificationNumber: z
    .string()
    .regex(/^\d{11}$/)
    .optional(),
  dateOfBirth: z.iso.date(),
  bTagText: text.optional(),
  ...deviceForm,
});
const emailSchema = z.strictObject({ customerId: z.int(), activationCode: text });

/** The steps of a sign-up, in their order. Until the last of them its customer is "registering". */
export function registrationArea(frame: Frame): Area {
  const accounts = frame.shared(createAccounts);
  const mailbox = frame.shared(createMailbox);
  // Shared by all sign-ups of this area. Sending a code to the same number twice changes nothing.
  const numbersWithCode = new Set<string>();

  // For steps that make sense only during a sign-up. `complete` looks the customer up itself,
  // because it answers a finished sign-up with a code of its own.
  function signUpOf(customerId: number) {
    const customer = accounts.byId(customerId);
    demand(customer.status === 'registering', `${customerId} is registered already`);
    return customer;
  }

  // Gives `undefined` if everything is free. Otherwise the first taken member, in the order of
  // `wanted`, decides the code, so a form with both login and e-mail taken gets 4201. `owner` is
  // the customer whose own values must not count as taken.
  function refuseTaken(wanted: Partial<Record<keyof typeof TAKEN, string>>, owner?: Customer) {
    const members = Object.keys(wanted) as (keyof typeof TAKEN)[];
    const taken = members.find((member) => !accounts.isFree(member, wanted[member] ?? '', owner));
    return taken && refusal(423, `${taken} is taken`, [{ code: TAKEN[taken] }]);
  }

  function openAccount(call: Call) {
    const { loginName: login, consents, ...account } = bodyOf(call, accountSchema);
    const refused = refuseTaken({ login, email: account.email });
    if (refused) return refused;

    // The next id follows from the number of newcomers: none gives 201, one gives 202. Ids stay
    // unique as long as newcomers are not removed from the list.
    const newcomers = accounts.customers.filter(({ id }) => id >= FIRST_NEW_ID);
    const customer = newcomer({ id: FIRST_NEW_ID + newcomers.length, login, ...account });
    keepDecisions(customer, consents);
    accounts.customers.push(customer);
    return ok({ customerId: customer.id, token: signUpToken(customer) });
  }

  function sendCode(call: Call) {
    const { mobile: to } = bodyOf(call, z.strictObject({ mobile }));
    numbersWithCode.add(to);
    mailbox.send({ to, subject: 'Kod z SMS-a', code: TEXT_MESSAGE_CODE });
    return ok();
  }

  function checkCode(call: Call) {
    const { customerId, mobile: number, verificationCode } = bodyOf(call, codeSchema);
    const customer = signUpOf(customerId);
    // The code alone is not enough: the number must have been sent one first.
    if (!numbersWithCode.has(number) || verificationCode !== TEXT_MESSAGE_CODE)
      return refusal(423, 'Wrong code', [{ code: WRONG_CODE }]);
    // Written only after the check, since `complete` and `signUpRecord` take a number that isn't
    // empty as a verified one.
    customer.mobileNumber = number;
    customer.identity.mobileVerified = true;
    return ok();
  }

  function resume(call: Call) {
    // Ids are compared as text, so a path like 0201 finds nobody.
    const customer = accounts.customers.find(({ id }) => String(id) === call.param('id'));
    // The optional chaining also covers an unknown id, so three cases share one answer: no such
    // customer, a finished sign-up and a wrong token.
    if (customer?.status !== 'registering' || call.query.token !== signUpToken(customer))
      return refusal(404, 'No such sign-up');
    return ok(signUpRecord(customer));
  }

  function complete(call: Call) {
    const { consents, ...person } = bodyOf(call, personSchema);
    const customer = accounts.byId(person.customerId);
    // The token is checked before the status, so "registered already" is told only to a caller who
    // has the token.
    demand(person.token === signUpToken(customer), 'the token is of another sign-up');
    if (customer.status !== 'registering')
      return refusal(423, 'Registered already', [{ code: REGISTERED_ALREADY }]);
    const { mobileNumber } = customer;
    demand(mobileNumber, 'the phone number is not verified');
    // A form without a number counts as naming the verified one.
    demand((person.mobile ?? mobileNumber) === mobileNumber, 'another number was verified');

    const personalNumber = person.personalIdentificationNumber ?? '';
    // An empty personal number is left out of the check, or customers without one could clash with
    // each other. The phone number is checked here because `checkCode` doesn't ask whether it is
    // taken.
    const refused = refuseTaken(
      { mobileNumber, ...(personalNumber && { personalNumber }) },
      customer,
    );
    if (refused) return refused;

    // From here on nothing refuses the form, so a refused one leaves the customer as it was.
    keepDecisions(customer, consents);
    Object.assign(customer, {
      status: 'temporary',
      personalNumber,
      birthDate: person.dateOfBirth,
      address: person.address,
      postCode: person.postalCode,
      city: person.city,
    });
    const code = activationCode(customer);
    mailbox.send({
      to: customer.email,
      subject: 'Potwierdź adres e-mail',
      code,
      link: `/email-verification?code=${code}&customerId=${customer.id}`,
    });
    // Has to come after the status change: `signIn` answers a registering customer with 807.
    return signIn(frame, customer);
  }

  function confirmEmail(call: Call) {
    const { customerId, activationCode: code } = bodyOf(call, emailSchema);
    const customer = accounts.customers.find(({ id }) => id === customerId);
    // An unknown customer gets the same refusal as a wrong code, which is why this doesn't use
    // `byId`.
    if (!customer || code !== activationCode(customer)) return refusal(423, 'Wrong code');
    customer.identity.emailVerified = true;
    activateIfProven(customer);
    return ok();
  }

  return {
    routes: [
      publicRoute('POST', '/register', openAccount),
      publicRoute('POST', '/register/send-verification-code', sendCode),
      publicRoute('POST', '/register/verify-code', checkCode),
      publicRoute('PUT', '/register', complete),
      publicRoute('GET', '/register/get/:id', resume),
      publicRoute('POST', '/register/email-verification', confirmEmail),
    ],
  };
}

/**
 * Derived from the id, as in e201, so nothing is stored and `confirmEmail` simply computes it
 * again.
 */
function activationCode({ id }: Customer) {
  return `e${id}`;
}

/**
 * The personal data is `null` because `complete` stores it in the same step that ends the sign-up.
 */
function signUpRecord(customer: Customer) {
  return {
    loginName: customer.login,
    email: customer.email,
    firstName: customer.firstName,
    lastName: customer.lastName,
    status: 'IN_PROGRESS',
    gender: customer.gender,
    nationality: customer.nationality,
    mobile: customer.mobileNumber || null,
    personalIdentificationNumber: null,
    dateOfBirth: null,
    address: null,
    postalCode: null,
    city: null,
    countryCode: null,
    mobileVerified: customer.mobileNumber !== '',
    customerId: customer.id,
    token: signUpToken(customer),
  };
}
