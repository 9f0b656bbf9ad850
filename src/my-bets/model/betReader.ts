import { ownValue } from '@/kit/data';
import { withoutOffer } from './figures';
import { getOwnEvents } from './legs';
import { type MyBetEvents, MyBetSlip } from './schemas';
import type { MyBetsState } from './store';

export type BetRule<T> = (slip: MyBetSlip, events: MyBetEvents) => T;
export type BetReader = <T>(state: MyBetsState, rule: BetRule<T>) => T;

/**
 * Finds one bet in the store. Once it has left (a paid bet's modal still slides out) the reader
 * gives it as last seen, without its offer.
 */
export function createBetReader(entityId: string, sharedBet?: MyBetSlip): BetReader {
  if (sharedBet) {
    const events = getOwnEvents(sharedBet);
    return (_, rule) => rule(sharedBet, events);
  }

  let seen: { slip: MyBetSlip; events: MyBetEvents } | undefined;
  return ({ items, events }, rule) => {
    const slip = ownValue(items, entityId);
    if (slip) {
      seen = { slip, events };
      return rule(slip, events);
    }
    seen ??= { slip: MyBetSlip.parse({ entityId }), events: {} };
    return rule(withoutOffer(seen.slip), seen.events);
  };
}
