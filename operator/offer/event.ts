import { HOUR, MINUTE } from '../frame/clock';
import type { Forms } from '../frame/forms';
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
  /** Where the first competitor plays. Prices, scores and names follow the order of the two. */
  firstSide: 'HOME' | 'AWAY';
  players: Player[];
  /** The real matches of a fantasy event's home and away side. */
  sources?: OfferEvent[];
  streamUrl?: string;
  startMs: number;
  status: 'NOTSTARTED' | 'LIVE' | 'ENDED';
  /** In which of the allowed forms the feeds write it. */
  forms: Forms;
  /** It will not take place at its time, takes no bets, and leaves when it should have started. */
  calledOff?: 'POSTPONED' | 'CANCELLED';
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
  const forms = frame.forms(id);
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
    firstSide: plan.kind === 'match' ? forms.pick('first side', ['HOME', 'AWAY']) : 'HOME',
    players: plan.hasPlayers ? competitors.flatMap(playersOf) : [],
    sources,
    streamUrl: plan.hasStream ? `${frame.outsideOrigin}/pages/stream.html` : undefined,
    startMs: startOf(frame.clock.now(), plan.startsInMs),
    status: 'NOTSTARTED',
    forms,
    version: 1,
    isFeedUp: true,
    suspendedUntilMs: 0,
    hasMarketNames:
      plan.kind === 'outright' || forms.pick('market names', [frame.settings.marketNames, true]),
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
  } else if (plan.kind === 'match')
    event.calledOff = forms.pick<OfferEvent['calledOff']>(
      'start',
      [undefined, 'POSTPONED', 'CANCELLED'],
      0.15,
    );
  const usualTypes = sport === SPORTS.football ? FOOTBALL_MARKETS : sport.baseMarkets;
  const typeIds = new Set(plan.marketTypes ?? usualTypes);
  event.markets = createMarkets(
    event,
    frame.shared(createMarketTypes).filter(({ id }) => typeIds.has(id)),
  );
  openPrices(event);
  closeOnePrice(event);
  return event;
}

/** A price can be closed by itself, in a market that is open. */
function closeOnePrice({ forms, markets }: OfferEvent) {
  const last = markets[0]?.selections.at(-1);
  if (last) last.isClosed = forms.pick('closed price', [false, true], 0.25);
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

/** What tells that a match is over. The live list always has its removal. */
export function leavesBy({ forms }: OfferEvent) {
  return forms.pick('end', ['both', 'status', 'removal']);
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
