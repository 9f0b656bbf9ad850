import { buildSelectedProvider, type PaymentProvider, type SelectedProvider } from '@/account';
import type { IconComponent } from '@/ui/icons';
import { getMethod } from '../methods';

export interface DepositChoice {
  name: string;
  Logo?: IconComponent;
  provider: SelectedProvider;
}

/** The ways to pay in, in the operator's order; those without a place in it come last. */
export function listDepositChoices(providers: readonly PaymentProvider[]): DepositChoice[] {
  const placeOf = ({ settings }: PaymentProvider) => settings?.order ?? Infinity;
  const choices = providers
    .filter(({ active, isDeposit }) => active && isDeposit)
    .sort((a, b) => placeOf(a) - placeOf(b))
    .map((provider) => {
      const { title, Logo, runBy } = getMethod(provider.paymentProvider);
      const name = title ?? provider.providerName ?? provider.paymentProvider;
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
