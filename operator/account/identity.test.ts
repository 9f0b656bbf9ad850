/*
 * Follows a customer's proof of identity from upload to verdict, over the REST routes and with the
 * clock moved by control calls. Customer 103 starts with a temporary account, a proven email and
 * mobile number, and no documents. The tests tell apart what time brings by itself, what the
 * operator decides, and what stays a draft. After each of them the list of complaints has to be
 * empty.
 */
import { withOperator } from '../testing/withOperator';

const operator = withOperator();
const NUMBER = '61 1090 1014 0000 0712 1981 2874';

const read = async (path: string, token: string) =>
  (await operator.call(`/rest/kelvaro${path}`, undefined, token)).body.data;
const identityOf = (token: string) => read('/customer/account/kyc/verification', token);

/**
 * `sides` is the number of files sent; 0 states the document's details without a scan.
 */
async function upload(token: string, customerId: number, sides: number, documentType = 'id') {
  const form = new FormData();
  form.append('documentType', documentType);
  form.append('documentNumber', 'ABC123456');
  form.append('expiryDate', '2032-01-02');
  for (let side = 1; side <= sides; side++) {
    // Six bytes, which is the `size` that the first test expects in the recorded request.
    const bytes = new Uint8Array([0xff, 0xd8, 13, 10, 45, 45]);
    form.append(`file${side}`, new File([bytes], `dowód ${side}.jpg`, { type: 'image/jpeg' }));
  }
  // Calls `fetch` directly, with the session and device headers written out. No content type is
  // set, because `fetch` adds the one for a form along with its boundary.
  const response = await fetch(
    `${operator.origin}/rest/kelvaro/document/scans?customerId=${customerId}`,
    {
      method: 'POST',
      body: form,
      headers: { 'x-odds-session': token, 'x-device-id': '7b1e0f0a-3c52-4d0e-9a55-0d8f3c1b2a44' },
    },
  );
  // Refusals come with HTTP 200, so the code in the body is what tells success from failure.
  return (await response.json()).code;
}

afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('both sides of an identity card and a bank account make a temporary account active', async () => {
  const { token } = await operator.signIn('piotr');
  expect(await identityOf(token)).toEqual({
    emailVerified: true,
    mobileVerified: true,
    accountStatus: 'TEMPORARY_ACCOUNT',
    verificationStatus: 'TO_CHECK',
    documents: [],
    customerId: 103,
  });

  // Two sides make two documents, each with a status of its own.
  expect(await upload(token, 103, 2)).toBe(200);
  await operator.call('/rest/kelvaro/payment/user/bank/details', { value: NUMBER }, token);
  expect(await identityOf(token)).toMatchObject({
    bankAccountVerificationStatus: 'INACTIVE',
    documents: [{ status: 'NEW', type: { name: 'id' } }, { status: 'NEW' }],
  });
  expect(await operator.control.requests({ path: '/rest/kelvaro/document' })).toMatchObject([
    { body: { file2: { name: 'dowód 2.jpg', type: 'image/jpeg', size: 6 } } },
  ]);

  // Nobody decides anything here: moving the clock is enough to approve the scans and the bank
  // account, and with them the account.
  await operator.control.clock({ advance: 60 });
  expect(await identityOf(token)).toMatchObject({
    bankAccountVerificationStatus: 'ACTIVE_AND_BELONGS_TO_CUSTOMER',
    accountStatus: 'ACTIVE',
    documents: [{ status: 'APPROVED' }, { status: 'APPROVED' }],
  });
  // This customer starts with an empty inbox, so the one unread message came during the test.
  expect(await read('/notification/count', token)).toEqual({ unreadCount: 1 });
  // The number was sent with spaces and is kept without them; the owner's name is the customer's.
  expect(await read('/payment/user/bank/details', token)).toMatchObject({
    accountNumber: NUMBER.replaceAll(' ', ''),
    accountOwnerName: 'Piotr Zieliński',
  });
});

test('a verdict by a control call stands, whatever the clock would have brought', async () => {
  const { token } = await operator.signIn('piotr');
  const decide = (kyc: Parameters<typeof operator.control.customer>[0]['kyc']) =>
    operator.control.customer({ id: 103, kyc });
  await upload(token, 103, 1, 'passport');
  await operator.call('/rest/kelvaro/payment/user/bank/details', { value: NUMBER }, token);
  // Given before the clock moves, while the outcome is still to come. The later jump of 60 must
  // not replace either decision.
  await decide({
    documents: 'REJECTED',
    bankAccountVerificationStatus: 'BELONGS_TO_CUSTOMER',
  });
  await operator.control.clock({ advance: 60 });
  expect(await identityOf(token)).toMatchObject({
    bankAccountVerificationStatus: 'BELONGS_TO_CUSTOMER',
    accountStatus: 'TEMPORARY_ACCOUNT',
    documents: [{ status: 'REJECTED' }],
  });

  // A later decision may still change an earlier one, and the account becomes active at once,
  // without the clock.
  await decide({
    documents: 'APPROVED',
    bankAccountVerificationStatus: 'ACTIVE_AND_BELONGS_TO_CUSTOMER',
  });
  expect(await identityOf(token)).toMatchObject({ accountStatus: 'ACTIVE' });
});

test('each side of an identity card has its own verdict', async () => {
  const { token } = await operator.signIn('piotr');
  await upload(token, 103, 2);
  // In the order of the sides: the front is approved and the back rejected.
  const documents = ['APPROVED', 'REJECTED'] as const;
  await operator.control.customer({ id: 103, kyc: { documents: [...documents] } });
  expect(await identityOf(token)).toMatchObject({
    documents: documents.map((status) => ({ status })),
  });
});

test('a document stated without a scan stays a draft, also during a sign-up', async () => {
  const { token } = await operator.signIn('piotr');
  // `R106` works for customer 106, who is still registering, while `R1` gets 421, the code for an
  // invalid session.
  expect([await upload('R106', 106, 0), await upload('R1', 1, 0)]).toEqual([200, 421]);
  expect(await upload(token, 103, 0, 'passport')).toBe(200);
  // The same jump that approves scans in the first test leaves a draft as it is.
  await operator.control.clock({ advance: 60 });

  // The id is 1 although customer 106 stated a document earlier. The expiry date comes back as
  // milliseconds at midnight UTC.
  expect(await read('/document/scans', token)).toEqual([
    {
      id: 1,
      type: 'passport',
      number: 'ABC123456',
      expiryDate: Date.parse('2032-01-02'),
      status: 'DRAFT',
    },
  ]);
  // The list of scans shows the draft, but the verification record leaves it out.
  expect((await identityOf(token)).documents).toEqual([]);
});
