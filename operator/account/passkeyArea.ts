/*
 * Enrols passkeys and signs customers in with them, in pairs of start and finish calls. A start
 * opens a request under a new id, and the matching finish uses it up. Enrolment finishes inside a
 * session and records who owns the credential; authentication finishes without one and leaves a
 * proof under the customer's handle. The log-in route then trades that proof for a session. All of
 * this lives in maps belonging to this area.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call, json } from '../frame/http/route';
import { createAccounts, type Session } from './accounts';
import type { Customer } from './customer';
import { publicRoute, refusal, signedInRoute } from './envelope';
import { signIn } from './signIn';

/**
 * The credential may hold any fields, since its `id` is the one that gets read.
 */
const proofSchema = z.strictObject({
  credential: z.record(z.string(), z.unknown()),
  requestId: z.string(),
});
const enrolmentSchema = z.strictObject({
  finishRegistrationData: proofSchema,
  login: z.string(),
  userIdentity: z.string(),
});

/** Any credential whose id was enrolled is accepted; signatures are not checked. */
export function passkeyArea(frame: Frame): Area {
  const accounts = frame.shared(createAccounts);
  // From credential id to customer. The keys are unknown because they come from an open record,
  // and one customer may own several.
  const owners = new Map<unknown, Customer>();
  // Requests that were started and not yet finished, for enrolment and authentication alike.
  const requests = new Map<string, Customer>();
  /** Customers who have just shown a passkey, by their handle: each buys one session. */
  const proven = new Map<string, Customer>();
  let requestCount = 0;

  function openRequest(customer: Customer) {
    // Counts up before use, so the ids run q1, q2 and so on and none comes twice.
    const requestId = `q${++requestCount}`;
    requests.set(requestId, customer);
    return { requestId, challenge: base64url(`challenge of request ${requestId}`) };
  }

  function startRegistration(call: Call) {
    const customer = accounts.byLogin(call.param('login'));
    if (!customer) return outcome(false);
    const { login } = customer;
    const { requestId, challenge } = openRequest(customer);
    const publicKey = {
      rp: { name: 'Operator', id: new URL(call.origin).hostname },
      user: { name: login, displayName: login, id: handleOf(customer) },
      challenge,
      pubKeyCredParams: [{ alg: -7, type: 'public-key' }],
      excludeCredentials: [],
    };
    return outcome(true, { publicKey, request: { username: login, requestId } });
  }

  function finishRegistration(call: Call, { customer }: Session) {
    const { finishRegistrationData: proof, login, userIdentity } = bodyOf(call, enrolmentSchema);
    // The request is taken before anything else is compared, so a failed attempt uses it up too
    // and the app has to start again. An unknown id gives undefined, which equals no customer.
    const isEnrolled =
      take(requests, proof.requestId) === customer &&
      login === customer.login &&
      userIdentity === handleOf(customer) &&
      typeof proof.credential.id === 'string';
    if (isEnrolled) owners.set(proof.credential.id, customer);
    return outcome(isEnrolled);
  }

  function startAuthentication(call: Call) {
    const customer = accounts.byLogin(call.param('login'));
    // An unknown login leaves `customer` undefined, which owns nothing, so the list is empty.
    const allowCredentials = [...owners]
      .filter(([, owner]) => owner === customer)
      .map(([id]) => ({ id, type: 'public-key' }));
    // Without an enrolled passkey no request is opened.
    if (!customer || allowCredentials.length === 0) return outcome(false);
    const { requestId, challenge } = openRequest(customer);
    // The host name without its port, just as in the enrolment: a browser offers a passkey only
    // for the relying party it was made for.
    const rpId = new URL(call.origin).hostname;
    const options = { challenge, rpId, allowCredentials, userVerification: 'required' };
    return outcome(true, { request: { requestId, publicKeyCredentialRequestOptions: options } });
  }

  function finishAuthentication(call: Call) {
    const { credential, requestId } = bodyOf(call, proofSchema);
    const customer = take(requests, requestId);
    // The credential must belong to the customer for whom the request was opened, not merely to
    // somebody.
    if (!customer || owners.get(credential.id) !== customer) return outcome(false);
    // A second proof before the log-in replaces the first, so it still buys one session.
    proven.set(handleOf(customer), customer);
    return outcome(true, { userHandle: handleOf(customer) });
  }

  function logIn(call: Call) {
    // The code is the handle that the finished authentication returned. Taking it removes the
    // proof, and sending it again is refused with 451.
    const customer = take(proven, bodyOf(call, z.strictObject({ code: z.string() })).code);
    return customer ? signIn(frame, customer) : refusal(451, 'Authentication did not succeed');
  }

  return {
    routes: [
      publicRoute('GET', '/biometric/startRegistration/:login', startRegistration),
      signedInRoute(frame, 'POST', '/biometric/finishRegistration', finishRegistration),
      publicRoute('GET', '/biometric/startAuthentication/:login', startAuthentication),
      publicRoute('POST', '/biometric/finishAuthentication', finishAuthentication),
      publicRoute('POST', '/customer/session/loginWithDeviceCode/device-code', logIn),
    ],
  };
}

/** No envelope here: the body is a JSON string that holds the JSON document. */
function outcome(success: boolean, response?: object) {
  // Without a response the key disappears, as JSON.stringify drops undefined: {"success":false}.
  return json(JSON.stringify({ success, response }));
}

/**
 * Looks up and removes in one step, which is what makes requests and proofs good for one use.
 */
function take(from: Map<string, Customer>, key: string) {
  const customer = from.get(key);
  from.delete(key);
  return customer;
}

/**
 * Customer 101 becomes "MTAx", the base64url form of the text "101". Enrolment compares it and the
 * log-in uses it as a key, so both depend on the same encoding.
 */
function handleOf(customer: Customer) {
  return base64url(String(customer.id));
}

function base64url(text: string) {
  return Buffer.from(text).toString('base64url');
}
