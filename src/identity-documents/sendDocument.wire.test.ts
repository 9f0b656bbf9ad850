/*
 * Sends documents to the test operator and compares the form fields that arrive with what was
 * given. The time limit is checked on the built request alone, with nothing sent.
 */
import { X_ODDS_SESSION } from '@/app/account';
import { withOperator } from '@/testing/operator';
import { documentRequest, sendDocument } from './sendDocument';

const operator = withOperator();

const passport = {
  documentType: 'passport' as const,
  documentNumber: 'EH1234567',
  expiryDate: '2999-12-31',
};

test('a sign-up states its document without a scan; a customer sends scans along', async () => {
  const jpeg = new File([new Uint8Array([0xff, 0xd8])], 'skan.jpg', { type: 'image/jpeg' });
  await sendDocument(
    { ...passport, documentFiles: [] },
    { customerId: 106, headers: { [X_ODDS_SESSION]: 'R106' } },
  );
  await sendDocument(
    { ...passport, documentFiles: [jpeg, jpeg] },
    { customerId: 106, headers: { [X_ODDS_SESSION]: 'R106' } },
  );

  // The scan is two bytes long, hence size 2. The same file given twice must arrive as two fields,
  // numbered from 1; without scans the body holds the three text fields and no more.
  const file = { name: 'skan.jpg', type: 'image/jpeg', size: 2 };
  expect((await operator.control.requests()).map(({ body }) => body)).toEqual([
    passport,
    { ...passport, file1: file, file2: file },
  ]);
  expect(await operator.control.complaints()).toEqual([]);
});

test('large scans have the time that a weak line needs', () => {
  const timeFor = (...sizes: number[]) => {
    const scan = { uri: 'file:///skan.jpg', type: 'image/jpeg', name: 'skan.jpg' };
    const documentFiles = sizes.map((size) => ({ ...scan, size }));
    return documentRequest({ ...passport, documentFiles }, { customerId: 106 }).timeout;
  };
  // Without files the base of 30,000 ms stays. Two scans of 15 MB add 30,000,000 / 100 = 300,000
  // ms.
  expect([timeFor(), timeFor(15e6, 15e6)]).toEqual([30_000, 330_000]);
});
