/*
 * Tests what is left of texts, records and errors once their secrets are stripped. Some cases call
 * the strippers directly; the others go through `captureException` and read the arguments that the
 * platform's recorder kept. `lastReport` takes the newest of these calls, and the record is
 * emptied before each test.
 */
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { captureException } from './crashReporter';
import { stripRecord, stripText } from './secrets';

beforeEach(forgetRecordedCalls);

const lastReport = () => recordedCalls('reporter', 'captureException').at(-1)?.args ?? [];

// The last three rows must come through unchanged: a bare word "token" with no value assigned to
// it, a `code` beside another member, and an offer id whose "#" is followed by no "=".
test.each([
  ['GET /register/get/201?token=R201 failed', 'GET /register/get/201 failed'],
  ['wss://host/websocket/customerBalance/S101', 'wss://host/websocket/customerBalance/[hidden]'],
  ['kelvaro://new-password/201/abc', 'kelvaro://new-password/[hidden]'],
  ['/customer/validators/unique/EMAIL/a%40b.pl', '/customer/validators/unique/[hidden]'],
  ['https://host/game#session=S101', 'https://host/game'],
  ['{"login":"jan","password":"a\\"b"}', '{"login":"jan","password":"[hidden]"}'],
  ['{"sesionUUID":"S101","pesel":"90010112345"}', '{"sesionUUID":"[hidden]","pesel":"[hidden]"}'],
  ['{"response":{"userHandle":"MTAx"}}', '{"response":{"userHandle":"[hidden]"}}'],
  ['sent {"code":"MTAx"}', 'sent {"code":"[hidden]"}'],
  [
    JSON.stringify({ body: JSON.stringify({ login: 'jan', password: 'a"b\\', newPassword: 'c' }) }),
    '{"body":"{"login":"jan","password":"[hidden]","newPassword":"[hidden]"}"}',
  ],
  ['sent login=jan&password=Haslo1%21a&new=1', 'sent login=jan&password=[hidden]&new=1'],
  ['x-odds-session: S101, accept: */*', 'x-odds-session: [hidden], accept: */*'],
  ['Unexpected token: "<"', 'Unexpected token: "<"'],
  ['{"code":"ERR_NETWORK","status":0}', '{"code":"ERR_NETWORK","status":0}'],
  ['No market of#op:match:1001#1?', 'No market of#op:match:1001#1?'],
])('%s is reported as %s', (text, reported) => {
  // For JSON within JSON the text loses one level of escapes and is stripped again. That is why
  // the expected `body` has plain inner quotes and no longer parses.
  expect(stripText(text)).toBe(reported);
});

test('an error leaves its request behind and keeps its frames', () => {
  const error = Object.assign(new TypeError('No answer from /verify?code=e201'), {
    config: { data: '{"password":"Haslo1!a"}' },
  });
  captureException(error, { tags: { type: '[signIn]' } });

  const [reported, context] = lastReport();
  // The report is a new `Error` that takes over only the name, the stripped message and the stack,
  // so `config` stays behind with its password.
  expect(reported).toMatchObject({ name: 'TypeError', message: 'No answer from /verify' });
  expect(reported).not.toHaveProperty('config');
  expect(reported).toHaveProperty('stack', expect.stringContaining('crashReporter.test'));
  // A stack repeats the message in its first line, so the message has to be replaced there as
  // well.
  expect(reported).toHaveProperty('stack', expect.not.stringContaining('e201'));
  expect(context).toEqual({ tags: { type: '[signIn]' } });
});

test('extra data keeps what explains a failure and loses the secrets, at any depth', () => {
  // `headers` is hidden whole because of its name, whatever it holds. `verificationCode` is found
  // inside an array item, while the number in `code` stays.
  const extra = { code: 423, headers: { a: 'S101' }, steps: [{ verificationCode: '1234', id: 7 }] };
  captureException('refused', { extra });

  expect(lastReport()[1]).toEqual({
    extra: { code: 423, headers: '[hidden]', steps: [{ verificationCode: '[hidden]', id: 7 }] },
  });
});

test("a passkey's handle is hidden under both its names", () => {
  // A string `code` is hidden only where it is the sole member of its object, as in `data` here.
  expect(stripRecord({ userHandle: 'MTAx', data: { code: 'MTAx' } })).toEqual({
    userHandle: '[hidden]',
    data: { code: '[hidden]' },
  });
});

test('a request breadcrumb keeps its path and status', () => {
  expect(stripRecord({ url: '/a?token=1', 'http.query': 'token=1', status_code: 500 })).toEqual({
    url: '/a',
    'http.query': '[hidden]',
    status_code: 500,
  });
});

test('data that holds itself is still reported', () => {
  const extra: Record<string, unknown> = {};
  // The walk puts `[hidden]` in place of whatever lies deeper than 8 levels, so the cycle ends
  // there. Endless recursion would throw, and the report would be lost to the catch in
  // `captureException`.
  extra.self = extra;
  captureException('loop', { extra });
  expect(lastReport()[0]).toBe('loop');
});
