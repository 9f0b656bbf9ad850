import { PASSWORD, withOperator } from '../testing/withOperator';

const operator = withOperator();
const BALANCE = '/kelvaro/websocket/customerBalance';

const call = async (path: string, body?: unknown, token?: string, method?: string) =>
  (await operator.call(`/rest/kelvaro${path}`, body, token, method)).body;
const codeOfSignIn = async (login: string, password?: string) =>
  (await operator.signIn(login, password)).body.code;

afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('a sign-in gives the record and a token, which a sign-out ends', async () => {
  const { token, body } = await operator.signIn('jan');
  expect(body.data).toEqual({
    mobileNumber: '600700801',
    language: 'pl',
    currencyCode: 'PLN',
    balance: 1000,
    sessionStart: Date.parse('2030-01-01T12:00:00Z'),
    login: 'jan',
    firstName: 'Jan',
    lastName: 'Nowak',
    countryCode: 'PL',
    email: 'jan@example.com',
    accountStatus: 1,
    customerId: 101,
  });
  expect([token, (await operator.signIn('jan')).token]).toEqual(['S101', 'S101-2']);

  await call('/customer/session/logout', undefined, token, 'DELETE');
  expect((await call('/notification/count', undefined, token)).code).toBe(421);
  expect(
    (await call('/customer/session/session-history/01-01-2030/01-01-2030', undefined, 'S101-2'))
      .data,
  ).toMatchObject([
    { sesionUUID: 'S101', sessionStatus: 'CLOSED', terminateReasonType: 'BY_USER_LOGOUT' },
    { sesionUUID: 'S101-2', sessionStatus: 'OPENED' },
  ]);
});

test.each([
  ['nobody', PASSWORD, 451, undefined],
  ['marek', PASSWORD, 475, undefined],
  ['ewelina', PASSWORD, 486, undefined],
  ['ola', PASSWORD, 807, { customerId: 106, token: 'R106' }],
  ['ola', 'wrong', 474, undefined],
])('%s with %s is refused with %d', async (login, password, code, data) => {
  const body = { code, description: expect.stringMatching(/./), data };
  expect(await operator.signIn(login, password)).toEqual({ status: 200, token: '', body });
});

test('five wrong passwords in a row lock the account for 15 minutes', async () => {
  const codes = [];
  for (const password of ['a', PASSWORD, 'a', 'a', 'a', 'a', 'a', PASSWORD])
    codes.push(await codeOfSignIn('jan', password));
  expect(codes).toEqual([474, 200, 474, 474, 474, 474, 777, 777]);
  await operator.control.clock({ advance: 15 * 60 });
  expect(await codeOfSignIn('jan')).toBe(200);
});

test('the balance socket tells only its own customer, until the session expires', async () => {
  await Promise.all([operator.signIn('jan'), operator.signIn('anna')]);
  const socket = await operator.connect(`${BALANCE}/S101`);
  await operator.control.customer({ id: 102, balance: { TURNOVER_BONUS: 1 } });
  await operator.control.customer({ id: 101, balance: { TURNOVER_BONUS: 5 } });
  await operator.control.pushOffers({ id: 101, offers: { queue: [503] } });
  await operator.control.session({ id: 101, end: 'socket' });

  expect(await socket.take()).toMatchObject([
    {
      type: 'INITIAL_STATE',
      data: { offers: {}, balance: { TURNOVER_BALANCE_FREEBET: { amount: 20 } } },
    },
    {
      type: 'CUSTOMER_BALANCE',
      data: { balance: { TURNOVER_BONUS: { amount: 5, currency: 'PLN' } } },
    },
    {
      type: 'CUSTOMER_OFFERS',
      data: { offers: { queue: [{ offerStatus: 'AWAITING_ACTIVATION' }] } },
    },
    { error: 'SESSION_EXPIRED' },
  ]);
  expect((await call('/notification/count', undefined, 'S101')).code).toBe(421);
  expect(await (await operator.connect(`${BALANCE}/S9`)).take()).toEqual([
    { error: 'INVALID_SESSION' },
  ]);
});

test('a passkey signs in once it is enrolled, and one proof buys one session', async () => {
  const passkey = async (path: string, body?: object, token?: string) =>
    JSON.parse(await call(`/biometric/${path}`, body, token));
  async function prove(id: string) {
    const { requestId } = (await passkey('startAuthentication/jan')).response.request;
    return passkey('finishAuthentication', { credential: { id }, requestId });
  }
  const session = () => call('/customer/session/loginWithDeviceCode/device-code', { code: 'MTAx' });

  expect(await passkey('startAuthentication/jan')).toEqual({ success: false });
  const { requestId } = (await passkey('startRegistration/jan')).response.request;
  const finishRegistrationData = { credential: { type: 'public-key', id: 'k1' }, requestId };
  await passkey(
    'finishRegistration',
    { finishRegistrationData, login: 'jan', userIdentity: 'MTAx' },
    (await operator.signIn('jan')).token,
  );

  expect(await prove('k2')).toEqual({ success: false });
  expect((await session()).code).toBe(451);
  expect(await prove('k1')).toEqual({ success: true, response: { userHandle: 'MTAx' } });
  expect([(await session()).code, (await session()).code]).toEqual([200, 451]);
});

test('the mailed link sets a new password, once', async () => {
  expect((await call('/customer/account/reset-password', { email: 'no@example.com' })).code).toBe(
    423,
  );
  await call('/customer/account/reset-password', { email: 'jan@example.com' });
  const [mail] = await operator.control.mail();
  const verify = async () =>
    (
      await call('/customer/account/reset-password-verify', {
        password: 'Nowe1!aa',
        customerId: 101,
        verificationCode: mail?.code,
      })
    ).code;

  expect(mail?.link).toBe(`/new-password/101/${mail?.code}`);
  expect([await verify(), await verify()]).toEqual([200, 423]);
  expect([await codeOfSignIn('jan'), await codeOfSignIn('jan', 'Nowe1!aa')]).toEqual([474, 200]);
});

test('tomasz has two published documents to accept, jan none', async () => {
  const containers = Object.keys(
    (await operator.call('/cdn/regulations_config.json?timestamp=1')).body,
  );
  async function toAccept(token: string) {
    const { data } = await call(
      `/customer/consents/containers/${containers.join(',')}`,
      undefined,
      token,
    );
    return containers.filter(
      (name) => data[name][0].definitionType === 'REQUIRED' && !data[name][0].isAccepted,
    );
  }
  const { token } = await operator.signIn('tomasz');

  expect(await toAccept((await operator.signIn('jan')).token)).toEqual([]);
  expect(await toAccept(token)).toEqual([
    'REGULATIONS_TERMS_AND_CONDITIONS',
    'REGULATIONS_PRIVACY_POLICY',
  ]);
  await call(
    '/customer/consents/definitions',
    [{ container: containers[0], definitionId: 2, accepted: true }],
    token,
  );
  expect(await toAccept(token)).toEqual(['REGULATIONS_PRIVACY_POLICY']);
});

test.each([
  ['LOGIN_NAME/Jan', false],
  ['EMAIL/jan%40example.com', false],
  ['PERSONAL_IDENTIFICATION_NUMBER/90051401233', false],
  ['MOBILE_NUMBER/600700800', true],
])('%s is free: %s', async (path, data) => {
  expect(await call(`/customer/validators/unique/${path}`)).toEqual({
    code: 200,
    description: 'OK',
    data,
  });
});

test('the history pages back from the money that moved last', async () => {
  const { token } = await operator.signIn('jan');
  const page = async (from: string, to: string, offset: number) =>
    (await call(`/transaction/transfers/${from}/${to}/20/${offset}/ALL`, undefined, token)).data;
  const selections = [{ marketId: 'of#op:match:1001#1', selectionId: '1' }];
  const [won = '', cashedOut = ''] = await operator.control.addBet({
    id: 101,
    selections,
    count: 2,
  });
  await operator.control.bet({ entityId: won, status: 'WIN' });
  await operator.control.bet({ entityId: cashedOut, status: 'TOTALLY_CASHED_OUT' });

  const newest = await page('2024-05-01', '2030-01-01', 0);
  expect(newest).toHaveLength(20);
  expect(newest.slice(0, 2)).toMatchObject([
    { transactionType: 'BET_CASHOUT', statusCode: 'SUCCESS' },
    { transactionType: 'BET_WON', amount: 18.48, regDate: Date.parse('2030-01-01T12:00:00Z') },
  ]);
  expect(await page('2024-05-01', '2030-01-01', 40)).toHaveLength(7);
  expect(await page('2024-05-01', '2029-12-31', 0)).not.toContainEqual(newest[0]);
});
