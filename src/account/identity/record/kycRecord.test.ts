/*
 * Checks how KycResponse turns the platform's answer into flags. Each case lays its changes over
 * one valid base answer and parses the result, so the schema and the derived flags are tested
 * together. The document cases are written as short texts, which a helper turns into the shape
 * that the schema reads.
 */
import { KycResponse } from './kycRecord';

/**
 * The customer id is a string here and is read as the number 103. The bank account status is left
 * out, which the schema allows.
 */
const answer = {
  emailVerified: true,
  accountStatus: 'TEMPORARY_ACCOUNT',
  documents: [],
  customerId: '103',
};

/**
 * Turns 'id NEW' into { id: 0, status: 'NEW', type: { name: 'id' } }; the position in the list
 * serves as the id.
 */
const scans = (...texts: string[]) =>
  texts.map((text, id) => {
    const [name, status] = text.split(' ');
    return { id, status, type: { name } };
  });

// One approved card side is not enough, so a side is missing, unless something is NEW: then the
// customer waits. A rejected scan does not count as being checked. Verified and pending can hold
// together, as in the last row.
test.each([
  [[], []],
  [['passport APPROVED', 'id REJECTED'], ['documentVerified']],
  [['id NEW'], ['documentPending']],
  [['id APPROVED'], ['documentSideMissing']],
  [['id APPROVED', 'id REJECTED'], ['documentSideMissing']],
  [['id APPROVED', 'id NEW'], ['documentPending']],
  [['id APPROVED', 'passport NEW'], ['documentPending']],
  [['id APPROVED', 'id APPROVED', 'passport EXPIRED'], ['documentVerified']],
  [['id APPROVED', 'passport APPROVED'], ['documentVerified']],
  [
    ['passport APPROVED', 'unspecified NEW'],
    ['documentVerified', 'documentPending'],
  ],
])('the documents %j: %j', (texts, expected) => {
  const record = KycResponse.parse({ ...answer, documents: scans(...texts) });
  const flags = ['documentVerified', 'documentPending', 'documentSideMissing'] as const;
  // The filter keeps the order of `flags`, so the expected names must be listed in that order.
  expect(flags.filter((flag) => record[flag])).toEqual(expected);
});

test('an active account is asked for nothing, whatever made it so', () => {
  const documents = scans('id APPROVED');
  const record = KycResponse.parse({ ...answer, accountStatus: 'ACTIVE', documents });
  expect(record.documentSideMissing).toBe(false);
});

test.each([
  [{}, true],
  [{ documents: scans('passport APPROVED') }, true],
  [{ documents: scans('id APPROVED') }, false],
  [{ bankAccountVerificationStatus: undefined }, false],
  // Its owner has a transfer to send.
  [{ bankAccountVerificationStatus: 'BELONGS_TO_CUSTOMER' }, false],
  [{ emailVerified: false }, false],
])('with %j changed the customer has sent everything: %s', (changed, expected) => {
  // Two card sides in check and a bank account in check: all is sent. Each row replaces one field,
  // and an explicit undefined also overrides the INACTIVE set here.
  const sent = { documents: scans('id NEW', 'id NEW'), bankAccountVerificationStatus: 'INACTIVE' };
  expect(KycResponse.parse({ ...answer, ...sent, ...changed }).allSent).toBe(expected);
});

test.each([
  [undefined, false, false],
  [null, false, false],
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
  // A refused answer has no `data`, so undefined below means that parsing failed, be it for one
  // unknown document status.
  const read = (changed: object) => KycResponse.safeParse({ ...answer, ...changed }).data;
  expect(read({})).toMatchObject({ accountStatus: false, customerId: 103 });
  expect(read({ accountStatus: 'ACTIVE' })?.accountStatus).toBe(true);
  expect(read({ accountStatus: 'FROZEN' })).toBeUndefined();
  expect(read({ documents: scans('id LOST') })).toBeUndefined();
});
