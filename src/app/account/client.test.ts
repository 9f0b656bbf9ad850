/*
 * Tests how the account client turns answers into data or errors, which headers it sends and when
 * it reports a session as ended. The client reads its token through a getter over a variable here,
 * so a test changes the session by assigning it. answerNextCount must be awaited before the
 * request that it is meant for.
 */
import { withOperator } from '@/testing/operator';
import { connectAccountClient, UserApiClient, X_ODDS_SESSION } from './client';

const operator = withOperator();

const COUNT = '/notification/count';
const onSessionEnded = jest.fn();
let token: string | null;

// The token and the mock are shared by the tests; a call left over from one would spoil the next
// one's check that no session ended.
beforeEach(() => {
  token = null;
  onSessionEnded.mockClear();
  connectAccountClient({ getToken: () => token, onSessionEnded });
});

function signIn(login: string) {
  const device = { browser: 'undefined', channel: 'androidApp', device: 'phone' };
  return UserApiClient.post('/customer/session/login', { login, password: 'Haslo1!a', ...device });
}

/**
 * Returns the session from the response header and does not store it: a test that wants it sent
 * must assign token itself.
 */
const startSession = async () => String((await signIn('jan')).headers[X_ODDS_SESSION]);

/**
 * Applies to a single request, after which the operator answers as usual. The answer is spread
 * last, so it can override the defaults.
 */
const answerNextCount = (answer: object) =>
  operator.control.fail({ method: 'GET', path: `/rest/kelvaro${COUNT}`, times: 1, ...answer });

test('a success gives the payload; a refusal its code, description and details', async () => {
  expect((await signIn('jan')).data).toMatchObject({ customerId: 101 });
  await expect(signIn('ola')).rejects.toMatchObject({
    code: '807',
    message: expect.stringMatching(/./),
    response: { status: 807, data: { customerId: 106, token: 'R106' } },
  });
});

// Both answers have status 201 on the line; code 200 makes the first a success, and code 465 makes
// the second an error.
test('the code in the answer counts, not the status of the line', async () => {
  await answerNextCount({ status: 201, code: 200, data: 1 });
  expect((await UserApiClient.get(COUNT)).data).toBe(1);
  await answerNextCount({ status: 201, code: 465 });
  await expect(UserApiClient.get(COUNT)).rejects.toMatchObject({ code: '465' });
});

// With code 200 and data false, the messageKey is the result. A body with code 0 and a plain array
// are handed over whole.
test.each([
  [{ code: 200, data: false, messageKey: 'key' }, 'key'],
  [
    { code: 0, data: 1 },
    { code: 0, data: 1 },
  ],
  [[1], [1]],
])('the body %j is read as %j', async (body, data) => {
  await answerNextCount({ body });
  expect((await UserApiClient.get(COUNT)).data).toEqual(data);
});

// A line status of 421 is here an ordinary bad request; it takes the code 421 in the answer to end
// a session. A dropped connection has a code that does not start with a digit, unlike a refusal
// such as "465".
test.each([
  [
    { body: { code: 465, messageKey: 'key' } },
    { code: '465', message: '', response: { data: 'key' } },
  ],
  [
    { status: 201, body: {} },
    { code: 'ERR_BAD_RESPONSE', response: { status: 201 } },
  ],
  [
    { status: 204 },
    { code: 'ERR_BAD_RESPONSE', message: expect.stringMatching(/./), response: { status: 204 } },
  ],
  [{ body: '<html>' }, { code: 'ERR_BAD_RESPONSE', response: { status: 200 } }],
  [{ status: 503, body: '<html>' }, { response: { status: 503 } }],
  [{ status: 421 }, { code: 'ERR_BAD_REQUEST' }],
  [{ drop: 'before' }, { code: expect.stringMatching(/^\D/) }],
])('the answer %j fails as %j and ends no session', async (answer, failure) => {
  await answerNextCount(answer);
  await expect(UserApiClient.get(COUNT)).rejects.toMatchObject(failure);
  expect(onSessionEnded).not.toHaveBeenCalled();
});

test("requests carry one device id, and the caller's session before the stored one", async () => {
  const other = await startSession();
  await UserApiClient.get(COUNT, { headers: { [X_ODDS_SESSION]: other } });
  token = await startSession();
  await UserApiClient.get(COUNT);
  // Only the header that was sent matters here, so a refusal is ignored.
  await UserApiClient.get(COUNT, { headers: { [X_ODDS_SESSION]: other } }).catch(() => {});

  const headers = (await operator.control.requests()).map((request) => request.headers);
  // In order: a sign-in, a count with the caller's session, a second sign-in while token is still
  // null, a count with the stored session, and one where the caller's session wins over it.
  expect(headers.map((sent) => sent[X_ODDS_SESSION])).toEqual([
    undefined,
    other,
    undefined,
    token,
    other,
  ]);
  expect([...new Set(headers.map((sent) => sent['x-device-id']))]).toEqual([expect.any(String)]);
});

test('code 421 ends the session that was sent, and no later one', async () => {
  token = 'expired';
  await answerNextCount({ delay: 200 });
  const lateAnswer = UserApiClient.get(COUNT);
  // The request has left with "expired", and its answer is held back for 200 ms. By then token is
  // "new", so the 421 is about a session that is no longer the stored one.
  setTimeout(() => (token = 'new'));
  await expect(lateAnswer).rejects.toMatchObject({ code: '421' });
  expect(onSessionEnded).not.toHaveBeenCalled();

  // This request carries "new", which is still stored when it is refused, so the session is now
  // reported as ended, once.
  await expect(UserApiClient.get(COUNT)).rejects.toMatchObject({ code: '421' });
  expect(onSessionEnded).toHaveBeenCalledTimes(1);
});
