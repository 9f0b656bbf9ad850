/*
 * Serves a signed-in customer their personal data and a page of their ledger. Both handlers take
 * the customer from the session, not from the path, so a request can't name someone else. The
 * ledger is the shared one, so what other areas book into it shows up here. Each answer is passed
 * through a form before `ok` wraps it.
 */
import type { Area } from '../frame/area';
import { timeText } from '../frame/clock';
import type { Forms } from '../frame/forms';
import type { Frame } from '../frame/frame';
import type { Call } from '../frame/http/route';
import type { Session } from './accounts';
import type { Customer } from './customer';
import { ok, signedInRoute } from './envelope';
import { pageOf } from './pageOf';
import { createTransactions } from './transactions';

/** What customers read about themselves: personal data and the history of their money. */
export function profileArea(frame: Frame) {
  const transactions = frame.shared(createTransactions);

  // Filtering comes before slicing, so `offset` counts the entries of the wanted days, newest
  // first. With size 10 and offset 20 the answer is entries 20 to 29, or an empty list if there
  // are fewer.
  function history(call: Call, { customer }: Session) {
    const { from, to, size, offset } = pageOf(call);
    // Days are compared as text, which gives calendar order only while both sides are written year
    // first. Both ends are included.
    const isWanted = (day: string) => from <= day && day <= to;
    return ok(
      transactions
        .of(customer.id)
        .filter(({ regDate }) => isWanted(timeText(regDate).slice(0, 10)))
        .slice(offset, offset + size)
        .map((one) => {
          const forms = frame.forms(one.transactionId);
          return forms.numerics(forms.lean(one, ['offerType']), ['customerId']);
        }),
    );
  }

  return {
    routes: [
      signedInRoute(frame, 'GET', '/customer/account/personal-data', (_, { customer }) =>
        ok(personalData(customer, frame.forms(customer.id))),
      ),
      signedInRoute(frame, 'GET', '/transaction/transfers/:from/:to/:size/:offset/ALL', history),
    ],
  } satisfies Area;
}

function personalData(customer: Customer, forms: Forms) {
  const { address, birthDate, city, identity, postCode } = customer;
  // A customer without a personal number has an empty string, which becomes `undefined` here. A
  // birth date of 1995-03-21 is sent twice: as the milliseconds of its UTC midnight and as
  // 21-03-1995.
  const record = {
    nationality: customer.nationality,
    login: customer.login,
    email: customer.email,
    name: customer.firstName,
    surname: customer.lastName,
    pesel: customer.personalNumber || undefined,
    birthDate: Date.parse(birthDate),
    formattedBirthDate: birthDate.split('-').reverse().join('-'),
    phoneNumber: customer.mobileNumber,
    postCode,
    street: address,
    country: 'PL',
    city,
    address,
    bankAccount: identity.bankAccount?.number,
    customerId: customer.id,
  };
  return forms.numerics(forms.lean(record, ['pesel', 'street', 'address', 'bankAccount']), [
    'customerId',
  ]);
}
