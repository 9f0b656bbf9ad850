/*
 * Drives the sign-up over HTTP, from the first form to the confirmed e-mail address, and checks
 * the codes of its refusals. The first test's steps build on each other: the phone number has to
 * be verified before the personal data is sent, and the mail's code exists only after that. The
 * other two tests start from customers the operator already has, such as 106, whose sign-up is
 * half done. After each test the operator must have no complaints.
 */
import { PASSWORD, withOperator } from '../testing/withOperator';

const operator = withOperator();

const call = async (method: string, path: string, body?: unknown, token?: string) =>
  (await operator.call(`/rest/kelvaro${path}`, body, token, method)).body;

const account = {
  firstName: 'Ewa',
  lastName: 'Lis',
  gender: 'FEMALE',
  loginName: 'Ewa',
  password: PASSWORD,
  email: 'ewa@example.com',
  nationality: 'PL',
  consents: [{ container: 'REGULATIONS_TERMS_AND_CONDITIONS', definitionId: 2, accepted: true }],
};
const device = { browser: 'undefined', channel: 'androidApp', device: 'phone' };
/**
 * `mobile` is left out on purpose of the body, so the operator falls back to the number verified
 * earlier. The token follows from the id: 201 gives R201.
 */
const person = (customerId: number, personalIdentificationNumber: string) => ({
  promoCode: '',
  country: 'PL',
  consents: [],
  customerId,
  token: `R${customerId}`,
  city: 'Wola',
  postalCode: '00-001',
  address: 'Lipowa 1',
  personalIdentificationNumber,
  dateOfBirth: '1995-03-21',
  ...device,
});

// Complaints are checked even when a test's own expectations hold.
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('a sign-up ends in a temporary account with a session of its own', async () => {
  const signUp = await call('POST', '/register', account);
  expect(signUp.data).toEqual({ customerId: 201, token: 'R201' });
  // The account is still registering, so the right password yields 807 with the id and token
  // needed to go on. The login was given as "Ewa", so this also shows that case doesn't matter.
  expect((await operator.signIn('ewa')).body).toMatchObject({ code: 807, data: signUp.data });

  const mobile = '600700800';
  const verify = (verificationCode: string) =>
    call('POST', '/register/verify-code', { customerId: 201, mobile, verificationCode });
  await call('POST', '/register/send-verification-code', { mobile });
  // A wrong code must leave no trace: the record read next still has no number.
  expect(await verify('4321')).toMatchObject({ code: 423, data: [{ code: '4231' }] });
  expect(await call('GET', '/register/get/201?token=R201')).toMatchObject({
    data: { mobile: null },
  });
  await verify('1234');
  expect(await call('GET', '/register/get/201?token=R201')).toMatchObject({ data: { mobile } });

  const body = person(201, '95032101241');
  // The `call` helper drops everything but the body, and here the session token is needed too.
  const { token, body: signedIn } = await operator.call(
    '/rest/kelvaro/register',
    body,
    undefined,
    'PUT',
  );
  expect([token, signedIn.data.login]).toEqual(['S201', 'Ewa']);
  expect((await call('GET', '/customer/account/kyc/verification', undefined, token)).data).toEqual({
    emailVerified: false,
    mobileVerified: true,
    accountStatus: 'TEMPORARY_ACCOUNT',
    verificationStatus: 'TO_CHECK',
    documents: [],
    customerId: 201,
  });
  // A second sign-in gets a session of its own, told apart by the suffix.
  expect((await operator.signIn('ewa')).token).toBe('S201-2');

  // The text message with the phone code went to the same mailbox earlier, so the last entry is
  // taken.
  const mail = (await operator.control.mail()).at(-1);
  expect(mail?.link).toBe('/email-verification?code=e201&customerId=201');
  const confirm = (activationCode?: string) =>
    call('POST', '/register/email-verification', { customerId: 201, activationCode });
  expect([(await confirm('e202')).code, (await confirm(mail?.code)).code]).toEqual([423, 200]);
});

test('what belongs to another customer is refused by its code', async () => {
  const codeOf = async (answer: Promise<{ data: [{ code: string }] }>) =>
    (await answer).data[0].code;
  // Each request changes one member of a valid form, so just that member can cause the refusal.
  expect(await codeOf(call('POST', '/register', { ...account, loginName: 'Jan' }))).toBe('4201');
  expect(await codeOf(call('POST', '/register', { ...account, email: 'jan@example.com' }))).toBe(
    '4202',
  );
  // Customer 106 has a verified number, so the request gets as far as the check of the personal
  // number.
  expect(await codeOf(call('PUT', '/register', person(106, '90051401233')))).toBe('4204');
});

test("ola's sign-up is resumed with her token alone", async () => {
  expect((await call('GET', '/register/get/106?token=R106')).data).toMatchObject({
    firstName: 'Ola',
    mobile: '600700806',
    mobileVerified: true,
    customerId: 106,
    token: 'R106',
  });
  // A wrong token and a finished sign-up get the same answer.
  expect((await call('GET', '/register/get/106?token=R107')).code).toBe(404);
  expect((await call('GET', '/register/get/101?token=R101')).code).toBe(404);
});
