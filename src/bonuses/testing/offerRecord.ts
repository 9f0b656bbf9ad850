import { OfferItemBaseSchema } from '@/session/balance';

/** An offer of the server with these fields and no more than it must have. */
export const offerRecord = (fields: object = {}) =>
  OfferItemBaseSchema.parse({ customerId: 101, offerPlayerInfo: {}, ...fields });
