import { activeOffers, type BonusOffer } from '../account/bonusOffer';
import type { Customer } from '../account/customer';
import { MIN_AMOUNT, type Provider } from './providers';

const OFFERS_RUNNING = 66;
/** Ours: too small, or more than there is. The app's forms do not let it come to this. */
const AMOUNT_NOT_POSSIBLE = 2001;

export type Refusal = { responseCode: number; responseText: string; referenceObject?: unknown };

/** Why this customer may not start this payment now, if so. */
export function refusalOf(
  customer: Customer,
  provider: Provider,
  amount: number,
): Refusal | undefined {
  if (amount < MIN_AMOUNT)
    return { responseCode: AMOUNT_NOT_POSSIBLE, responseText: 'Amount is too small' };
  if (provider.isDeposit) return undefined;

  const running = activeOffers(customer.offers);
  if (running.length > 0) {
    return {
      responseCode: OFFERS_RUNNING,
      responseText: 'Offers are running',
      referenceObject: running.map((offer) => runningOffer(offer, customer)),
    };
  }
  return amount > customer.balance.MAIN_CUSTOMER_ACCOUNT_BALANCE
    ? { responseCode: AMOUNT_NOT_POSSIBLE, responseText: 'Balance is too low' }
    : undefined;
}

function runningOffer({ offerId, offerType, offerName }: BonusOffer, { id }: Customer) {
  return {
    offerId,
    offerType,
    offerDefinitionId: offerId + 1000,
    customerId: id,
    offerName,
    nameKey: `offer.${offerId}.name`,
    descriptionKey: `offer.${offerId}.description`,
  };
}
