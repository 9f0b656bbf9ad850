/*
 * Answers for the state of a customer's identity check and takes in documents and bank accounts.
 * What comes in is stored at once as unchecked, and a timer on the frame's clock approves it one
 * minute later. Each such check ends by trying to activate the account, so documents and bank
 * account may arrive in either order. The reading routes show whatever state the customer is in at
 * that moment.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import { MINUTE } from '../frame/clock';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { bodyOf, type Call, formOf } from '../frame/http/route';
import { createAccounts, type Session } from './accounts';
import type { Customer } from './customer';
import { ok, publicRoute, refusal, signedInRoute } from './envelope';
import {
  activateIfProven,
  type BankAccount,
  type IdentityDocument,
  judge,
  kycRecord,
} from './identity';

/**
 * A file is described by name, type and size. It is optional because a document may also be stated
 * without a scan.
 */
const scan = z
  .strictObject({
    name: z.string().min(1),
    type: z.enum([
      'image/jpg',
      'image/jpeg',
      'image/png',
      'image/webp',
      'image/bmp',
      'application/pdf',
    ]),
    size: z.int().min(1),
  })
  .optional();
const documentSchema = z.strictObject({
  documentType: z.enum(['id', 'passport']),
  documentNumber: z.string().min(8),
  expiryDate: z.iso.date(),
  file1: scan,
  file2: scan,
});
/**
 * Two digits and six groups of four, each after one space: 2 + 24 = 26 digits.
 */
const bankSchema = z.strictObject({ value: z.string().regex(/^\d\d( \d{4}){6}$/) });

/** How far a customer's identity check has come, and what drives it: documents and bank account. */
export function identityArea(frame: Frame) {
  const { clock } = frame;
  const accounts = frame.shared(createAccounts);

  /** The operator's people look at what came in, a minute later. */
  function checkLater(customer: Customer, approve: () => void) {
    // The approval has to run first: the activation test reads the statuses that it sets.
    clock.after(MINUTE, () => {
      approve();
      activateIfProven(customer);
    });
  }

  function upload(call: Call) {
    // The route is public, so the session is looked up here and its absence answered here.
    const customer = accounts.senderOf(call);
    if (!customer) return refusal(421, 'Invalid customer session');
    // A query value is text, hence the comparison with the id as a string.
    demand(call.query.customerId === String(customer.id), `customerId must be ${customer.id}`);
    const { documentType, documentNumber, expiryDate, ...files } = formOf(call, documentSchema);
    const { documents } = customer.identity;
    // The rest of the form holds just the files that were sent, so this is 0, 1 or 2.
    const scans = Object.values(files).length;
    // One entry per scan, or a single draft if there is none. The ids go on from the documents
    // already there: with one stored, two scans become 2 and 3. That is why the push comes
    // afterwards.
    const uploaded = Array.from({ length: scans || 1 }, (_, place): IdentityDocument => ({
      id: documents.length + 1 + place,
      type: documentType,
      number: documentNumber,
      expiryDate: Date.parse(expiryDate),
      status: scans > 0 ? 'NEW' : 'DRAFT',
    }));
    documents.push(...uploaded);
    // The filter runs when the minute is over, so a draft, or a scan that got another verdict
    // meanwhile, is left as it is.
    checkLater(customer, () => {
      const waiting = uploaded.filter(({ status }) => status === 'NEW');
      judge(frame, customer, waiting, 'APPROVED');
    });
    return ok();
  }

  // The number is stored without its spaces, and it replaces an earlier account together with its
  // status.
  function saveBankAccount(call: Call, { customer }: Session) {
    const number = bodyOf(call, bankSchema).value.replaceAll(' ', '');
    const bankAccount: BankAccount = { number, status: 'INACTIVE' };
    customer.identity.bankAccount = bankAccount;
    // The callback keeps hold of this one object. If the customer saves another number within the
    // minute, the first timer changes the replaced object and the new one waits for its own.
    checkLater(customer, () => {
      // A status set by other means during the minute is not overwritten.
      if (bankAccount.status === 'INACTIVE') bankAccount.status = 'ACTIVE_AND_BELONGS_TO_CUSTOMER';
    });
    return ok();
  }

  function bankDetails({ id, firstName, lastName, identity: { bankAccount } }: Customer) {
    // A customer without a bank account gets an empty object, not a refusal.
    if (!bankAccount) return {};
    const record = {
      accountId: 5,
      accountNumber: bankAccount.number,
      accountType: 1,
      bankId: 3,
      bankName: 'Bank',
      accountOwnerName: `${firstName} ${lastName}`,
    };
    // The number is what the customer checks before money goes there.
    return frame
      .forms(id)
      .lean(record, ['accountId', 'accountType', 'bankId', 'bankName', 'accountOwnerName']);
  }

  return {
    routes: [
      signedInRoute(frame, 'GET', '/customer/account/kyc/verification', (_, { customer }) =>
        ok(kycRecord(customer, frame.forms(customer.id))),
      ),
      signedInRoute(frame, 'GET', '/document/scans', (_, { customer }) =>
        ok(
          customer.identity.documents.map((document) =>
            frame
              .forms(`${customer.id} document ${document.id}`)
              .lean(document, ['number', 'expiryDate']),
          ),
        ),
      ),
      publicRoute('POST', '/document/scans', upload),
      signedInRoute(frame, 'GET', '/payment/user/bank/details', (_, { customer }) =>
        ok(bankDetails(customer)),
      ),
      signedInRoute(frame, 'POST', '/payment/user/bank/details', saveBankAccount),
    ],
  } satisfies Area;
}
