import { KycResponse } from './kycRecord';

const answer = {
  emailVerified: true,
  mobileVerified: true,
  accountStatus: 'TEMPORARY_ACCOUNT',
  verificationStatus: 'TO_CHECK',
  documents: [],
  customerId: '103',
};

const scans = (...texts: string[]) =>
  texts.map((text, id) => {
    const [name, status] = text.split(' ');
    return { id, status, type: { name } };
  });

test.each([
  [[], false, false],
  [['passport APPROVED', 'id REJECTED'], true, false],
  [['id APPROVED'], false, false],
  [['id APPROVED', 'id NEW'], false, true],
  [['id APPROVED', 'id APPROVED', 'passport EXPIRED'], true, false],
  [['passport APPROVED', 'unspecified NEW'], true, true],
])('the documents %j: verified %s, pending %s', (texts, documentVerified, documentPending) => {
  const record = KycResponse.parse({ ...answer, documents: scans(...texts) });
  expect(record).toMatchObject({ documentVerified, documentPending });
});

test.each([
  [undefined, false, false],
  ['INACTIVE', false, false],
  ['BELONGS_TO_CUSTOMER', true, false],
  ['ACTIVE_AND_BELONGS_TO_CUSTOMER', true, true],
])('the bank account %s: added %s, verified %s', (status, isAdded, isVerified) => {
  const record = KycResponse.parse({ ...answer, bankAccountVerificationStatus: status });
  expect(record).toMatchObject({
    bankAccountNumberAdded: isAdded,
    bankAccountNumberVerified: isVerified,
  });
});

test('only an active account counts as active; an unknown state refuses the whole answer', () => {
  const read = (changed: object) => KycResponse.safeParse({ ...answer, ...changed }).data;
  expect(read({})).toMatchObject({ accountStatus: false, customerId: 103 });
  expect(read({ accountStatus: 'ACTIVE' })?.accountStatus).toBe(true);
  expect(read({ accountStatus: 'FROZEN' })).toBeUndefined();
  expect(read({ documents: scans('id LOST') })).toBeUndefined();
});
