/*
 * Holds what is proven about a customer and derives the KYC record from it. A verdict is first
 * written onto the scans, then the whole identity is tested, and a temporary account becomes
 * active if nothing is lacking. The record sent to the app uses that same test, so its
 * verification status agrees with what opens the account. The functions change the customer handed
 * to them.
 */
import type { Forms } from '../frame/forms';
import type { Frame } from '../frame/frame';
import type { Customer } from './customer';
import { addMessage } from './messages';

/**
 * A constant array, so that the verdicts exist as values and the union type of a document's status
 * can be derived from them.
 */
export const DOCUMENT_VERDICTS = ['APPROVED', 'NEW', 'REJECTED', 'EXPIRED'] as const;
export const BANK_ACCOUNT_STATUSES = [
  'INACTIVE',
  'BELONGS_TO_CUSTOMER',
  'ACTIVE_AND_BELONGS_TO_CUSTOMER',
] as const;

export type IdentityDocument = {
  id: number;
  type: 'id' | 'passport';
  number: string;
  /**
   * Milliseconds since the epoch, parsed from a plain date and therefore midnight UTC.
   */
  expiryDate: number;
  /** A draft is what a customer stated without a scan. Nobody checks it. */
  status: (typeof DOCUMENT_VERDICTS)[number] | 'DRAFT';
};

export type BankAccount = { number: string; status: (typeof BANK_ACCOUNT_STATUSES)[number] };

export type Identity = {
  emailVerified: boolean;
  mobileVerified: boolean;
  documents: IdentityDocument[];
  bankAccount?: BankAccount;
};

/**
 * The Record type makes the compiler demand an entry here for each status a customer can have.
 */
const ACCOUNT_STATUS: Record<Customer['status'], string> = {
  active: 'ACTIVE',
  temporary: 'TEMPORARY_ACCOUNT',
  blocked: 'SUSPENDED',
  'self-excluded': 'CLOSED_TEMPORARY',
  registering: 'WAITING_FOR_CONFIRMATION',
  closed: 'CLOSED_BY_CUSTOMER',
};

/**
 * Builds a new object and a new array per call, so that documents pushed for one customer don't
 * show up for another.
 */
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
    bankAccount: {
      number: '61109010140000071219812874',
      status: 'ACTIVE_AND_BELONGS_TO_CUSTOMER',
    },
  };
}

/**
 * One approved passport is enough, while one approved 'id' scan gives 1 >= 2, which is false, and
 * the account stays closed.
 */
function isProven({ emailVerified, mobileVerified, documents, bankAccount }: Identity) {
  const approved = (type: string) =>
    documents.filter((one) => one.type === type && one.status === 'APPROVED').length;
  // An identity card has two sides, each a scan of its own.
  const hasDocument = approved('passport') >= 1 || approved('id') >= 2;
  // Without a bank account this compares undefined, so the customer counts as not proven.
  const hasAccount = bankAccount?.status === 'ACTIVE_AND_BELONGS_TO_CUSTOMER';
  return emailVerified && mobileVerified && hasDocument && hasAccount;
}

/** What the operator's people say to scans of one document. The customer hears of an approval. */
export function judge(
  frame: Frame,
  customer: Customer,
  scans: IdentityDocument[],
  verdict: (typeof DOCUMENT_VERDICTS)[number],
) {
  const [first] = scans;
  // These are the very objects in the customer's documents, so the verdict takes effect there
  // without being stored again.
  for (const scan of scans) scan.status = verdict;
  // One message covers both sides of a card. With no scans, as after a draft, there is no first
  // one and nothing is sent.
  if (first && verdict === 'APPROVED')
    addMessage(frame, customer, {
      group: 'INFORMATION',
      subject: 'Dokument zweryfikowany',
      body: `<p>Sprawdziliśmy dokument ${first.number}. Wszystko się zgadza.</p>`,
    });
}

/** The account opens once everything about the customer is proven. */
export function activateIfProven(customer: Customer) {
  // Just a temporary account moves on: a blocked or self-excluded customer keeps that status
  // however much is proven.
  if (customer.status === 'temporary' && isProven(customer.identity)) customer.status = 'active';
}

/**
 * Drafts are left out, so a customer who only stated a document gets an empty list and 'TO_CHECK'.
 */
export function kycRecord({ id, status, identity }: Customer, forms: Forms) {
  const { emailVerified, mobileVerified, documents, bankAccount } = identity;
  const record = {
    emailVerified,
    mobileVerified,
    bankAccountVerificationStatus: bankAccount?.status,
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
  return forms.numerics(record, ['customerId']);
}
