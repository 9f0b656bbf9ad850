import type { SharedBetData } from '../coupon';

/** An open single on one match. */
export const coupon = (barcode: string): SharedBetData => ({
  fantasy: false,
  status: 4,
  totalFactor: '2.10',
  orderDate: '',
  barcode,
  potentialWin: null,
  currency: 'PLN',
  betType: 'SINGLE',
  positions: [
    {
      positionId: 1,
      status: 1,
      factorValue: '2.10',
      eventId: '1',
      eventDate: '',
      eventTitle: 'Iskra - Grom',
      outcomeId: '',
      outcomeGroupTitle: '',
      outcomeTitle: '',
      blockTitle: 'Iskra - Grom',
      additionalValue: '',
      sportTypeTitle: '',
      sportTypeId: '1',
      iconUrl: '',
    },
  ],
});
