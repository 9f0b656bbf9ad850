import { TPAY_URL } from '@/app/endpoints';
import { ownValue } from '@/kit/data';
import type { pl } from '@/texts/pl';
import { BlikLogo, type IconComponent, Przelewy24Logo, TpayLogo } from '@/ui/icons';

/** Each way to pay shows in the history too: the compiler refuses one that has no text there. */
type MethodCode<Key = keyof typeof pl.vm_common> =
  Key extends `kpx.profile.transactionHistory.types.incoming.${infer Code}` ? Code : never;

interface DepositMethod {
  /** The name and logo by which customers know it. Without them the server's name shows. */
  title?: string;
  Logo?: IconComponent;
  /** Who carries out a payment that others offer too. */
  runBy?: string;
  /** The code from the bank's app, which the customer types here and confirms there. */
  codeLength?: number;
  /**
   * What must be accepted first, named after `runBy` or `title`. A document without an address is
   * named, and cannot be opened.
   */
  terms?: { document: string; privacyClause: string };
}

const BLIK = { title: 'BLIK', Logo: BlikLogo, codeLength: 6 };

const TPAY_FILES = '/user/assets/files_for_download';
const tpayFile = (name: string) => TPAY_URL && `${TPAY_URL}${TPAY_FILES}/${name}`;

/** The ways to pay that the app knows. The platform may add others. */
const METHODS: { [Code in MethodCode]?: DepositMethod } = {
  PRZELEWY_24_DEPOSIT: { title: 'Przelewy24', Logo: Przelewy24Logo },
  TPAY_DEPOSIT: { title: 'Tpay', Logo: TpayLogo },
  PRZELEWY_24_BLIK_DEPOSIT: {
    ...BLIK,
    runBy: 'Przelewy24',
    terms: { document: '', privacyClause: '' },
  },
  TPAY_BLIK_DEPOSIT: {
    ...BLIK,
    runBy: 'Tpay',
    terms: {
      document: tpayFile('regulamin.pdf'),
      privacyClause: tpayFile('klauzula-informacyjna-platnik.pdf'),
    },
  },
};

/** What a way to pay asks for, and how it shows. One that the app does not know asks for nothing. */
export const getMethod = (code = ''): DepositMethod => ownValue<DepositMethod>(METHODS, code) ?? {};
