/*
 * Turns checked wire objects into the flat, still unchecked facts of a `DraftState`. A full item
 * goes through `getFullState`, which joins fixture, match info and both market lists. Partial
 * replies use the smaller functions one at a time, and the caller lays their result over a draft
 * from `getDefaultState`. Localised texts are resolved with the language that holds at the time of
 * the call, so a draft does not follow a later change of language.
 */
import { getLanguage } from '@/app/i18n';
import { prepareSportHierarchyPath, ATP_LEGENDS_GROUP_NAME, SPORT_IDS } from '@/vocabulary';
import { getRoundName } from '../records/fixture';
import { MatchScoreDetails } from '../records/matchInfo';
import { getLocalizedName } from '../records/name';
import { MatchFacts } from './eventState';
import type {
  WireEventUpdate,
  WireFixture,
  WireItem,
  WireMarkets,
  WireMatchInfo,
} from './wireItem';

type Facts = Record<string, unknown>;

/** An `EventState` whose values have not been checked yet. */
export interface DraftState {
  event: Facts;
  match: Facts;
  markets: Map<string, Facts>;
  outrights: Map<string, Facts>;
}

/**
 * A wire field outside this set is not copied by the loop in `getMatchInfoData`.
 */
const MATCH_FIELDS = new Set(Object.keys(MatchFacts.shape));
/**
 * For these fields null is a value of its own and is kept as null.
 */
const NULLABLE_MATCH_FIELDS = new Set(Object.keys(MatchScoreDetails.shape));

/**
 * Makes new objects and maps for each call, because updates are merged into the draft in place.
 */
export function getDefaultState(): DraftState {
  return { event: {}, match: {}, markets: new Map(), outrights: new Map() };
}

export function getFullState(item: WireItem): DraftState {
  const event: Facts = {
    eventId: item.id,
    isMarginZero: Boolean(item.marginZeroMarket),
    marketsCounter: item.mn,
    isFeedUp: item.isFeedUp,
    ...(item.fixture && getFixtureData(item.fixture)),
  };
  // The status belongs to the event's facts, not to `match`; without one the key stays absent.
  if (item.matchInfo?.eventStatus) event.eventStatus = item.matchInfo.eventStatus;
  return {
    event,
    match: getMatchInfoData(item.matchInfo ?? {}),
    markets: getMarketsData(item.markets),
    outrights: getMarketsData(item.outrightMarkets),
  };
}

/** Only what the update carries. */
export function getEventsUpdateData({ fixture, mn, isFeedUp }: WireEventUpdate): Facts {
  // A fixture brings all its keys, even those that are undefined, so `Object.assign` in the caller
  // replaces the earlier fixture facts as a whole.
  const facts = fixture ? getFixtureData(fixture) : {};
  // The schema leaves `mn` unknown, hence the type test. A count of 0 passes, while null or a
  // missing count adds no key and so leaves the earlier count alone.
  if (typeof mn === 'number') facts.marketsCounter = mn;
  if (typeof isFeedUp === 'boolean') facts.isFeedUp = isFeedUp;
  return facts;
}

/** Copies the fields that a state may hold: one that is new to us must not freeze the live list. */
export function getMatchInfoData(matchInfo: WireMatchInfo): Facts {
  const { matchStatus, matchStatusDescription, matchInfoDetails, matchTime, matchScore } =
    matchInfo;
  const facts: Facts = {
    matchStatus,
    matchStatusDescription: matchStatusDescription?.[getLanguage()] ?? '',
  };
  // The groups are flattened in this order, so a later one wins where two carry the same field.
  const groups = [
    matchInfoDetails,
    matchTime,
    matchScore,
    matchTime?.matchTimeDetails,
    matchScore?.matchScoreDetails,
  ];
  for (const group of groups) {
    // A `for...in` over null or undefined runs zero times, so a missing group needs no test.
    for (const field in group) {
      if (!MATCH_FIELDS.has(field)) continue;
      // Outside the score details a null becomes undefined, which optional fields accept.
      facts[field] = NULLABLE_MATCH_FIELDS.has(field) ? group[field] : (group[field] ?? undefined);
    }
  }
  // Comes after the loop so that the trimmed periods replace any raw array copied from
  // `matchScore`.
  if (matchScore?.periodScores) facts.periodScores = matchScore.periodScores.map(getPeriodData);
  return facts;
}

/**
 * Picks four fields because `isValidState` checks periods with a strict schema, where one extra
 * key would cost the period.
 */
function getPeriodData({ homeScore, awayScore, periodNumber, periodType }: Facts): Facts {
  return { homeScore, awayScore, periodNumber, periodType };
}

export function getMarketsData(markets: WireMarkets): Map<string, Facts> {
  const language = getLanguage();
  const states = new Map<string, Facts>();
  for (const market of markets ?? []) {
    const data = new Map<string, Facts>();
    // If an id occurs twice, the later selection replaces the earlier one.
    for (const { id, name, price, status } of market.selections) {
      data.set(id, {
        selectionId: id,
        selectionName: getLocalizedName(name, language),
        selectionPrice: price,
        selectionStatus: status,
      });
    }
    // Selection ids are sorted as numbers, so '9' comes before '10'. With an id that is not
    // numeric the difference is NaN, and `|| 0` then counts the pair as equal.
    states.set(market.id, {
      marketId: market.id,
      marketTypeId: market.marketType,
      marketMarginZeroId: market.marginZeroMarket,
      marketName: getLocalizedName(market.name, language),
      marketOrder: market.order,
      selections: { ids: [...data.keys()].sort((a, b) => Number(a) - Number(b) || 0), data },
      specifierValues: market.specifierValues ?? {},
    });
  }
  return states;
}

function getFixtureData(fixture: WireFixture): Facts {
  const { sportNodeId, categoryNodeId, competitionNodeId, path } = fixture;
  const language = getLanguage();
  const competitors = fixture.competitors?.map(({ id, name, homeAway }) => ({
    id,
    name: getLocalizedName(name, language),
    homeAway,
  }));
  // When both conditions hold, the group name takes the place of the competition id below, so
  // these competitions share one id.
  const isAtpLegends =
    path?.sportId === SPORT_IDS.VIRTUAL_TENNIS &&
    competitionNodeId?.includes(ATP_LEGENDS_GROUP_NAME);

  // An outright takes its start time from the expected resulting time, so both dates are then
  // equal.
  return {
    path: prepareSportHierarchyPath(sportNodeId, categoryNodeId, competitionNodeId),
    sportPath: sportNodeId ?? undefined,
    categoryPath: categoryNodeId ?? undefined,
    competitionPath: competitionNodeId ?? undefined,
    isFantasy: fixture.isFantasy,
    isLive: fixture.isLive,
    isOutright: fixture.isOutright,
    isVirtual: fixture.isVirtual,
    eventName: getLocalizedName(fixture.eventName, language),
    startTime: toDate(fixture.isOutright ? fixture.expectedResultingTime : fixture.startTime),
    expectedResultingTime: toDate(fixture.expectedResultingTime),
    competitors: competitors ?? [],
    competitorsName: competitors?.map(({ name }) => name).join(' - ') ?? '',
    sportId: path?.sportId,
    categoryId: path?.categoryId,
    competitionId: isAtpLegends ? ATP_LEGENDS_GROUP_NAME : path?.competitionId,
    seasonId: path?.seasonId,
    roundName: getRoundName(path),
  };
}

/**
 * Null, undefined and '' give undefined; text that cannot be parsed gives an Invalid Date and does
 * not throw.
 */
const toDate = (text: string | null | undefined) => (text ? new Date(text) : undefined);
