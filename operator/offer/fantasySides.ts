import { cycle } from '../frame/random';
import { type Competitor, playersOf } from './catalogue/competitors';
import type { Plan } from './catalogue/plans';
import type { OfferEvent } from './event';

/** The home side of the first real match against the away side of the second, or a player of each. */
export function fantasySidesOf(plan: Plan, sources: OfferEvent[]): Competitor[] {
  return sources.map(({ competitors }, side) => {
    const club = cycle(competitors, side);
    if (plan.fantasyCategory !== 'PLAYERS') return club;
    const { id, name } = cycle(playersOf(club), plan.number);
    return { ...club, id, name };
  });
}
