import { buildSelectedProvider, type PaymentProvider, type SelectedProvider } from '@/account';
import { BlikLogo, type IconComponent, Przelewy24Logo, TpayLogo } from '@/ui/icons';

/** The ways to pay that the app knows. The platform may add others. */
export const PAYMENT_PROVIDERS = {
  PRZELEWY_24_DEPOSIT: 'PRZELEWY_24_DEPOSIT',
  PRZELEWY_24_BLIK_DEPOSIT: 'PRZELEWY_24_BLIK_DEPOSIT',
  TPAY_DEPOSIT: 'TPAY_DEPOSIT',
  TPAY_BLIK_DEPOSIT: 'TPAY_BLIK_DEPOSIT',
  PRZELEWY_24_PAYOUT: 'PRZELEWY_24_PAYOUT',
  BANK_PAYOUT: 'BANK_PAYOUT',
} as const;

interface ProviderLook {
  title: string;
  Logo: IconComponent;
  /** Who carries out a payment that others offer too. */
  runBy?: string;
}

/** The providers that customers know by name and logo. Others show the name that the server gives. */
const LOOKS = new Map<string, ProviderLook>([
  [PAYMENT_PROVIDERS.PRZELEWY_24_DEPOSIT, { title: 'Przelewy24', Logo: Przelewy24Logo }],
  [
    PAYMENT_PROVIDERS.PRZELEWY_24_BLIK_DEPOSIT,
    { title: 'BLIK', Logo: BlikLogo, runBy: 'Przelewy24' },
  ],
  [PAYMENT_PROVIDERS.TPAY_BLIK_DEPOSIT, { title: 'BLIK', Logo: BlikLogo, runBy: 'Tpay' }],
  [PAYMENT_PROVIDERS.TPAY_DEPOSIT, { title: 'Tpay', Logo: TpayLogo }],
]);

export interface DepositChoice {
  name: string;
  Logo?: IconComponent;
  provider: SelectedProvider;
}

export const isBlik = (code: string | undefined) =>
  code === PAYMENT_PROVIDERS.PRZELEWY_24_BLIK_DEPOSIT ||
  code === PAYMENT_PROVIDERS.TPAY_BLIK_DEPOSIT;

/** The ways to pay in, in the operator's order; those without a place in it come last. */
export function listDepositChoices(providers: readonly PaymentProvider[]): DepositChoice[] {
  const placeOf = ({ settings }: PaymentProvider) => settings.order ?? Infinity;
  const choices = providers
    .filter(({ active, isDeposit }) => active && isDeposit)
    .sort((a, b) => placeOf(a) - placeOf(b))
    .map((provider) => {
      const { title, Logo, runBy } = LOOKS.get(provider.paymentProvider) ?? {};
      const name = title ?? provider.providerName;
      return { name, Logo, runBy, provider: buildSelectedProvider(provider) };
    });
  const isAlone = (name: string) => choices.filter((other) => other.name === name).length === 1;
  return choices.map(({ runBy, ...choice }) =>
    runBy && !isAlone(choice.name) ? { ...choice, name: `${choice.name} (${runBy})` } : choice,
  );
}

/** By its code: the same way to pay can be listed twice. */
export const isChosen = ({ provider }: DepositChoice, code: string | undefined) =>
  provider.paymentProvider === code;
