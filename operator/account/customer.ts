import { DAY } from '../frame/clock';
import { type BonusOffer, offersOfAnna, offersOfJan } from './bonusOffer';
import { type Identity, newIdentity, provenIdentity } from './identity';
import { type Limits, noLimits, usualLimits } from './limits';
import { type Message, messagesOfJan } from './seededMessages';

export type Balance = {
  MAIN_CUSTOMER_ACCOUNT_BALANCE: number;
  TURNOVER_BONUS: number;
  TURNOVER_BALANCE_FREEBET: number;
};

/** 43: the trial period is over; 57: restricted; 2006: `amount` must be wagered first. */
type PaymentRefusal = { code: 43 | 57 | 2006; amount?: number };

export type Customer = {
  id: number;
  login: string;
  password: string;
  firstName: string;
  lastName: string;
  gender: 'MALE' | 'FEMALE';
  /** Two letters, as in ISO 3166. */
  nationality: string;
  email: string;
  mobileNumber: string;
  personalNumber: string;
  /** YYYY-MM-DD. */
  birthDate: string;
  address: string;
  postCode: string;
  city: string;
  status: 'active' | 'temporary' | 'blocked' | 'self-excluded' | 'registering' | 'closed';
  identity: Identity;
  balance: Balance;
  offers: BonusOffer[];
  limits: Limits;
  messages: Message[];
  /** By container. A required document that is not in here was accepted when the account was made. */
  consents: Map<string, boolean>;
  wrongPasswords: number;
  lockedUntilMs: number;
  /** The title of a definition in the container SOF. */
  sourceOfFunds?: string;
  /** Why the operator takes no deposit and pays nothing out, if so. */
  paymentRefusal?: PaymentRefusal;
};

/** These customers exist in the stand-in only; so does their password. */
const PASSWORD = 'Haslo1!a';

export function seededCustomers(nowMs: number): Customer[] {
  const toAccept = ['REGULATIONS_TERMS_AND_CONDITIONS', 'REGULATIONS_PRIVACY_POLICY'];
  return [
    {
      ...customer(101, 'Jan Nowak', '90051401233', 'active', 1000, 50, 20),
      offers: offersOfJan(nowMs - DAY),
      messages: messagesOfJan(nowMs),
    },
    {
      ...customer(102, 'Anna Kowalska', '92071502343', 'active', 1.5, 20),
      offers: offersOfAnna(nowMs - DAY),
    },
    customer(103, 'Piotr Zieliński', '88030303456', 'temporary'),
    customer(104, 'Marek Wójcik', '85110904572', 'blocked'),
    customer(105, 'Ewelina Mazur', '94022105681', 'self-excluded'),
    customer(106, 'Ola Sikora', '', 'registering'),
    customer(107, 'Karol Baran', '83121207893', 'active', 500),
    {
      ...customer(108, 'Tomasz Pawlak', '91042808912', 'active', 100),
      consents: new Map(toAccept.map((name) => [name, false])),
    },
  ];
}

type Newcomer = Pick<
  Customer,
  'id' | 'login' | 'password' | 'firstName' | 'lastName' | 'gender' | 'nationality' | 'email'
>;

/** Has proven nothing yet. The rest of the sign-up fills in what is missing. */
export function newcomer(details: Newcomer): Customer {
  const identity = { emailVerified: false, mobileVerified: false, documents: [] };
  const blank = customer(details.id, '', '', 'registering');
  return { ...blank, ...details, mobileNumber: '', identity };
}

function customer(
  id: number,
  name: string,
  personalNumber: string,
  status: Customer['status'],
  main = 0,
  bonus = 0,
  freeBet = 0,
): Customer {
  const [firstName = '', lastName = ''] = name.split(' ');
  const login = firstName.toLowerCase();
  return {
    id,
    login,
    password: PASSWORD,
    firstName,
    lastName,
    gender: firstName.endsWith('a') ? 'FEMALE' : 'MALE',
    nationality: 'PL',
    email: `${login}@example.com`,
    mobileNumber: String(600_700_700 + id),
    personalNumber,
    birthDate: personalNumber.replace(/^(..)(..)(..).*/, '19$1-$2-$3'),
    address: 'Lipowa 1',
    postCode: '00-001',
    city: 'Wola',
    status,
    identity: ['temporary', 'registering'].includes(status) ? newIdentity() : provenIdentity(),
    balance: {
      MAIN_CUSTOMER_ACCOUNT_BALANCE: main,
      TURNOVER_BONUS: bonus,
      TURNOVER_BALANCE_FREEBET: freeBet,
    },
    offers: [],
    limits: status === 'registering' ? noLimits() : usualLimits(),
    messages: [],
    consents: new Map(),
    wrongPasswords: 0,
    lockedUntilMs: 0,
    sourceOfFunds: status === 'registering' ? undefined : 'Umowa o pracę',
  };
}
