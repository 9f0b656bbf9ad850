/*
 * Builds bet slips for tests by merging changes into a base bet and parsing the result with the
 * slip schema.
 */
import { mergeDelta } from '../model/mergeDelta';
import { MyBetSlip } from '../model/schemas';

const OPEN_SINGLE = {
  entityId: '50001',
  placeTime: '2030-01-01T12:00:00.000Z',
  walletType: 'REAL_MONEY',
  settlement: { status: 'OPEN' },
  bet: {
    id: '60001',
    betType: 'SINGLE',
    total: { totalStake: '10.00', maxPotentialReturnAfterTax: '18.48' },
    cashoutOffer: offerOf('8.36'),
    autoCashoutConfigured: { autoCashoutConfigStatus: 'NOT_CONFIGURED' },
  },
};

/** An open single of 10.00 that may win 18.48 and is offered 8.36, with these changes. */
export const slipWith = (changes: object = {}) => MyBetSlip.parse(mergeDelta(OPEN_SINGLE, changes));

/**
 * The base bet above calls this while the module loads, which works because function declarations
 * are hoisted; an arrow function in a `const` would throw there.
 */
export function offerOf(returnAmountAfterTax: string | number) {
  return {
    cashoutStatus: 'OFFER',
    offer: {
      cashoutAmount: { returnAmountAfterTax },
      cashoutStake: '10.00',
      remainingStake: '0.00',
    },
  };
}
