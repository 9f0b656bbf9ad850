import { z } from 'zod';
import { CustomerId } from '@/app/auth';
import { DocumentTypeSchema } from '@/identity-documents';
import { optionalFields } from '@/kit/data';

const KycAccountStatus = z.enum([
  'ACTIVE',
  'CLOSED_30M_RULE',
  'CLOSED_BY_CUSTOMER',
  'CLOSED_EXCEEDED_CODE_ATTEMPTS',
  'CLOSED_EXCEEDED_LOGIN_ATTEMPTS',
  'CLOSED_FRAUD',
  'CLOSED_MULTIPLE_ACCOUNT',
  'CLOSED_REASON_UNKNOWN',
  'CLOSED_TEMPORARY',
  'INACTIVE',
  'TEMPORARY_ACCOUNT',
  'WAITING_FOR_CONFIRMATION',
  'CLOSED_BY_ADMIN',
  'INACTIVE_PASSWORD_RESET',
  'SUSPENDED_EXCEEDED_LOGIN_ATTEMPTS',
  'SUSPENDED',
]);

const KycBankAccountStatus = z.enum([
  'INACTIVE',
  'BELONGS_TO_CUSTOMER',
  'ACTIVE_AND_BELONGS_TO_CUSTOMER',
]);

const KycDocument = z.object({
  id: z.number(),
  status: z.enum(['APPROVED', 'NEW', 'REJECTED', 'EXPIRED']),
  type: z.object({ name: DocumentTypeSchema }).transform(({ name }) => name),
});

/** How far the identity check has come, as flags: no reader looks at the platform's own states. */
export const KycResponse = CustomerId.extend({
  ...optionalFields({ emailVerified: z.boolean() }),
  bankAccountVerificationStatus: KycBankAccountStatus.nullish(),
  accountStatus: KycAccountStatus,
  documents: z.array(KycDocument),
}).transform(({ documents, bankAccountVerificationStatus: bankStatus, ...answer }) => ({
  ...answer,
  accountStatus: answer.accountStatus === 'ACTIVE',
  documentVerified: isIdentityProven(documents),
  documentPending: isInCheck(documents),
  documentSideMissing: answer.accountStatus !== 'ACTIVE' && isSideMissing(documents),
  bankAccountPending: bankStatus === 'INACTIVE',
  bankAccountNumberAdded: Boolean(bankStatus) && bankStatus !== 'INACTIVE',
  bankAccountNumberVerified: bankStatus === 'ACTIVE_AND_BELONGS_TO_CUSTOMER',
  // Nothing is left for the customer to do: what is not verified yet is being checked.
  allSent:
    answer.emailVerified !== false &&
    (isIdentityProven(documents) || isInCheck(documents)) &&
    (bankStatus === 'INACTIVE' || bankStatus === 'ACTIVE_AND_BELONGS_TO_CUSTOMER'),
}));
export type KycRecord = z.infer<typeof KycResponse>;

type KycDocument = z.infer<typeof KycDocument>;

/** By one passport, or by both sides of an identity card, which are checked one by one. */
function isIdentityProven(documents: KycDocument[]) {
  const approved = documents.filter(({ status }) => status === 'APPROVED');
  return (
    approved.some(({ type }) => type === 'passport') ||
    approved.filter(({ type }) => type === 'id').length >= 2
  );
}

const isInCheck = (documents: KycDocument[]) => documents.some(({ status }) => status === 'NEW');

/** One side of an identity card is approved, and nothing else is being checked. */
function isSideMissing(documents: KycDocument[]) {
  const isSideApproved = documents.some(
    ({ type, status }) => type === 'id' && status === 'APPROVED',
  );
  return isSideApproved && !isInCheck(documents) && !isIdentityProven(documents);
}
