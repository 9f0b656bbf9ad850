import { HOUR, MINUTE } from '../frame/clock';
import type { Frame } from '../frame/frame';
import { times } from '../frame/numbers';
import type { Random } from '../frame/random';
import { type Competitor, competitorOf, type Player, playersOf } from './catalogue/competitors';
import { FOOTBALL_MARKETS, type Plan } from './catalogue/plans';
import { type Sport, SPORTS } from './catalogue/sports';
import { fantasySidesOf } from './fantasySides';
import { createMarkets, type Market } from './markets/market';
import { createMarketTypes } from './markets/marketTypes';
import { openPrices } from './markets/prices';
import { type Match, newMatch, type Score } from './matches/match';
import { createOffer } from './offer';
import { type Words, words } from './words';

export type OfferEvent = {
  id: string;
  plan: Plan;
  /** How many events its plan has made before. */
  generation: number;
  sport: Sport;
  name: Words;
  competitors: Competitor[];
  players: Player[];
  /** The real matches of a fantasy event's home and away side. */
  sources?: OfferEvent[];
  streamUrl?: string;
  startMs: number;
  status: 'NOTSTARTED' | 'LIVE' | 'ENDED';
  version: number;
  isFeedUp: boolean;
  /** The clock's time until which a goal keeps the markets suspended. */
  suspendedUntilMs: number;
  /** The feeds name the markets of outrights, and leave all others to the dictionary. */
  hasMarketNames: boolean;
  edge: number;
  match: Match;
  /** Whether the feed knows the score. */
  hasScore: boolean;
  markets: Market[];
  /** The match and the prices draw separately, so that the result is fixed from the start. */
  playRandom: Random;
  priceRandom: Random;
};

const NUMBERS_PER_GENERATION = 100_000;

export function createEvent(frame: Frame, plan: Plan, generation: number): OfferEvent {
  const id = `${plan.idPrefix}${plan.number + generation * NUMBERS_PER_GENERATION}`;
  const { sport } = plan.competition;
  const playRandom = frame.random(`${id} play`);
  const sources = plan.sourcePlans?.flatMap(
    (number) => frame.shared(createOffer).eventOfPlan(number) ?? [],
  );
  const competitors = sources
    ? fantasySidesOf(plan, sources)
    : competitorsOf(plan, generation, frame.settings.longNames);
  const event: OfferEvent = {
    id,
    plan,
    generation,
    sport,
    name: plan.name ?? words(competitors.map(({ name }) => name).join(' vs. ')),
    competitors,
    players: plan.hasPlayers ? competitors.flatMap(playersOf) : [],
    sources,
    streamUrl: plan.hasStream ? `${frame.outsideOrigin}/pages/stream.html` : undefined,
    startMs: startOf(frame.clock.now(), plan.startsInMs),
    status: 'NOTSTARTED',
    version: 1,
    isFeedUp: true,
    suspendedUntilMs: 0,
    hasMarketNames: plan.kind === 'outright' || frame.settings.marketNames,
    edge: plan.edge ?? playRandom.between(-0.5, 0.7),
    match: newMatch(),
    hasScore: true,
    markets: [],
    playRandom,
    priceRandom: frame.random(`${id} prices`),
  };

  if (plan.headStart !== undefined && generation === 0) {
    event.status = 'LIVE';
    event.startMs = frame.clock.now() - plan.headStart * sport.rules.stepMs;
    for (let step = 0; step < plan.headStart && !event.match.isOver; step++)
      sport.rules.play(event.match, event.edge, playRandom);
  }
  const usualTypes = sport === SPORTS.football ? FOOTBALL_MARKETS : sport.baseMarkets;
  const typeIds = new Set(plan.marketTypes ?? usualTypes);
  event.markets = createMarkets(
    event,
    frame.shared(createMarketTypes).filter(({ id }) => typeIds.has(id)),
  );
  openPrices(event);
  return event;
}

/** The score with which the match will end if no control call steps in. */
export function resultToCome({ match, sport, edge, playRandom }: OfferEvent): Score {
  const rehearsal = structuredClone(match);
  const random = playRandom.copy();
  while (!rehearsal.isOver) sport.rules.play(rehearsal, edge, random);
  return rehearsal.score;
}

/** A live event stays live in the lists for the little while that its final score is shown. */
export function isLive(event: OfferEvent) {
  return event.status !== 'NOTSTARTED';
}

function competitorsOf(plan: Plan, generation: number, hasLongNames: boolean) {
  const { pool } = plan.competition;
  const pairing = plan.number - 1001 + generation * 47;
  // The gap widens with the numbers, so that two sides do not meet twice in one offer.
  const gap = plan.runners ? 1 : 1 + 2 * (Math.floor(pairing / 170) % 150);
  const first = plan.runners ? (pairing % 1000) * plan.runners : pairing * 2;
  const competitors = times(plan.runners ?? 2, (index) => competitorOf(pool, first + index * gap));
  return hasLongNames && pool.endsWith('Clubs')
    ? competitors.map((club) => ({ ...club, name: `Międzyszkolny Klub Sportowy ${club.name}` }))
    : competitors;
}

/** Matches that are hours away start at a round time. */
function startOf(nowMs: number, startsInMs: number) {
  const startMs = nowMs + startsInMs;
  return startsInMs < HOUR ? startMs : startMs - (startMs % (5 * MINUTE));
}
