import type { Frame } from '../frame/frame';
import { sumOf, times } from '../frame/numbers';
import type { OfferEvent } from '../offer/event';
import type { Market, MarketSelection } from '../offer/markets/market';
import { OVER, UNDER } from '../offer/markets/marketType';
import { forecastOf, isCertain } from '../offer/markets/prices';
import { type Side, SIDES } from '../offer/matches/match';
import type { OfferPick } from '../offer/picks';
import type { LegStatus } from './bet';

/** A number from 0 to 1, always the same for one name in one event. */
type Draw = (name: string) => number;
/** The ids of the selections that have won. */
type Winners = (event: OfferEvent, market: Market, draw: Draw) => (string | undefined)[];

const ANY_TIME_SCORER = '235';

/** The market types that the final score does not decide, but the match does. */
const WINNERS: Record<string, Winners> = {
  '68': ({ match }, { specifiers: { period, total } }) => {
    const [home, away] = [...match.pastPeriods, match.period][Number(period) - 1] ?? [0, 0];
    return [home + away > Number(total) ? OVER.id : UNDER.id];
  },
  '70': (event) => firstToScore(event).map((side) => event.competitors[side]?.id),
  '40': (event, _, draw) => firstToScore(event).map((side) => scorersOf(event, side, draw)[0]),
  [ANY_TIME_SCORER]: (event, _, draw) => SIDES.flatMap((side) => scorersOf(event, side, draw)),
};

/**
 * How a selection stands at the moment its market is resulted. A market is void if it was taken off
 * before its result was certain, or if none of its selections has won (a draw at handicap 0).
 */
export function outcomeOf({ random }: Frame, { event, market, selection }: OfferPick): LegStatus {
  if (market.state !== 'RESULTED') return 'OPEN';
  if (event.status !== 'ENDED' && !isCertain(event, market, forecastOf(event))) return 'VOID';
  const draw: Draw = (name) => random(`${event.id} result ${name}`).next();
  const winners = (WINNERS[market.type.id] ?? byScoreOrChance)(event, market, draw);
  if (winners.includes(selection.id)) return 'WIN';
  return winners.length > 0 || market.type.isOpenEnded ? 'LOSE' : 'VOID';
}

/** Races, outrights and players' figures are not played out, so they are drawn. */
const byScoreOrChance: Winners = ({ match }, { type, selections, specifiers }, draw) => {
  if (selections.some((selection) => selection.type.wins))
    return selections
      .filter((selection) => selection.type.wins?.(...match.score, specifiers))
      .map(({ id }) => id);
  // One draw for all lines of a player, or he could be over 2.5 and under 1.5.
  return [byChance(selections, draw(`${type.id} ${specifiers.player}`))];
};

/** Asked at the first goal, when only the scoring side leads. */
function firstToScore({ match: { score } }: OfferEvent): Side[] {
  if (score[0] + score[1] === 0) return [];
  return [score[0] >= score[1] ? 0 : 1];
}

/** One player for each goal of that side, in the order of the goals. */
function scorersOf({ match, markets, players, competitors }: OfferEvent, side: Side, draw: Draw) {
  const team = players.filter(({ competitorId }) => competitorId === competitors[side]?.id);
  const candidates = (
    markets.find(({ type }) => type.id === ANY_TIME_SCORER)?.selections ?? []
  ).filter(({ id }) => team.some((player) => player.id === id));
  return times(match.score[side], (goal) => byChance(candidates, draw(`goal ${side} ${goal}`)));
}

function byChance(selections: MarketSelection[], drawn: number) {
  let left = drawn * sumOf(selections, ({ chance }) => chance);
  return selections.find(({ chance }) => (left -= chance) < 0)?.id;
}
