import type { Customer } from './customer';

export type IdentityDocument = {
  id: number;
  type: 'id' | 'passport';
  number: string;
  expiryDate: number;
  /** A draft is what a customer stated without a scan. Nobody checks it. */
  status: 'APPROVED' | 'NEW' | 'REJECTED' | 'EXPIRED' | 'DRAFT';
};

type BankAccount = { number: string; isVerified: boolean };

export type Identity = {
  emailVerified: boolean;
  mobileVerified: boolean;
  documents: IdentityDocument[];
  bankAccount?: BankAccount;
};

const ACCOUNT_STATUS: Record<Customer['status'], string> = {
  active: 'ACTIVE',
  temporary: 'TEMPORARY_ACCOUNT',
  blocked: 'SUSPENDED',
  'self-excluded': 'CLOSED_TEMPORARY',
  registering: 'WAITING_FOR_CONFIRMATION',
  closed: 'CLOSED_BY_CUSTOMER',
};

export function newIdentity(): Identity {
  return { emailVerified: true, mobileVerified: true, documents: [] };
}

export function provenIdentity(): Identity {
  return {
    ...newIdentity(),
    documents: [
      {
        id: 1,
        type: 'passport',
        number: 'EH1234567',
        expiryDate: Date.parse('2032-01-01'),
        status: 'APPROVED',
      },
    ],
    bankAccount: { number: '61109010140000071219812874', isVerified: true },
  };
}

function isProven({ emailVerified, mobileVerified, documents, bankAccount }: Identity) {
  const approved = (type: string) =>
    documents.filter((one) => one.type === type && one.status === 'APPROVED').length;
  // An identity card has two sides, each a scan of its own.
  const hasDocument = approved('passport') >= 1 || approved('id') >= 2;
  return Boolean(emailVerified && mobileVerified && hasDocument && bankAccount?.isVerified);
}

/** The account opens once everything about the customer is proven. */
export function activateIfProven(customer: Customer) {
  if (customer.status === 'temporary' && isProven(customer.identity)) customer.status = 'active';
}

export function kycRecord({ id, status, identity }: Customer) {
  const { emailVerified, mobileVerified, documents, bankAccount } = identity;
  return {
    emailVerified,
    mobileVerified,
    ...(bankAccount && {
      bankAccountVerificationStatus: bankAccount.isVerified
        ? 'ACTIVE_AND_BELONGS_TO_CUSTOMER'
        : 'INACTIVE',
    }),
    accountStatus: ACCOUNT_STATUS[status],
    verificationStatus: isProven(identity) ? 'ACCEPTED' : 'TO_CHECK',
    documents: documents
      .filter((document) => document.status !== 'DRAFT')
      .map((document) => ({
        id: document.id,
        status: document.status,
        type: { name: document.type },
      })),
    customerId: id,
  };
}
