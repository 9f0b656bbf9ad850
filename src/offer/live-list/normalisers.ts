/*
 * Turns the server's nested items and updates into flat draft states with names in the current
 * language. `getFullState` builds all three parts for an event that is listed or joins, while the
 * other exported functions each serve one kind of update, and both ways share the same helpers.
 * Values are copied without a check of their types, so a draft has to pass `isValidState` before
 * it counts as an `EventState`.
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
}

const MATCH_FIELDS = new Set(Object.keys(MatchFacts.shape));
/**
 * The score details, where null is a value to keep.
 */
const NULLABLE_MATCH_FIELDS = new Set(Object.keys(MatchScoreDetails.shape));

/**
 * Makes new objects on every call, since `gatherReply` writes into the draft that it gets.
 */
export function getDefaultState(): DraftState {
  return { event: {}, match: {}, markets: new Map() };
}

export function getFullState(item: WireItem): DraftState {
  const event: Facts = {
    isMarginZero: Boolean(item.marginZeroMarket),
    marketsCounter: item.mn,
    ...(item.fixture && getFixtureData(item.fixture)),
  };
  // A null or missing status leaves the key out. This is the one place that reads it:
  // `getMatchInfoData` passes it over.
  if (item.matchInfo?.eventStatus) event.eventStatus = item.matchInfo.eventStatus;
  return {
    event,
    match: getMatchInfoData(item.matchInfo ?? {}),
    markets: getMarketsData(item.markets),
  };
}

/** Only what the update carries. */
export function getEventsUpdateData({ fixture, mn }: WireEventUpdate): Facts {
  const facts = fixture ? getFixtureData(fixture) : {};
  // A key with undefined would overwrite an earlier count when `gatherReply` merges two updates of
  // a batch: after `mn` 12, an update without `mn` must leave 12.
  if (typeof mn === 'number') facts.marketsCounter = mn;
  return facts;
}

/** Copies the fields that a state may hold: one that is new to us must not freeze the live list. */
export function getMatchInfoData(matchInfo: WireMatchInfo): Facts {
  const { matchStatusDescription, matchInfoDetails, matchTime, matchScore } = matchInfo;
  const facts: Facts = { matchStatusDescription: matchStatusDescription?.[getLanguage()] ?? '' };
  const groups = [matchInfoDetails, matchTime, matchScore, matchScore?.matchScoreDetails];
  for (const group of groups) {
    // `for...in` over an absent group does nothing, so no group needs a check. If two groups share
    // a field, the later one wins.
    for (const field in group) {
      if (!MATCH_FIELDS.has(field)) continue;
      // A null `homeGameScore` stays null, but a null `server` becomes undefined, which an
      // optional field accepts.
      facts[field] = NULLABLE_MATCH_FIELDS.has(field) ? group[field] : (group[field] ?? undefined);
    }
  }
  return facts;
}

/**
 * Null or absent markets give an empty map, and a repeated market id keeps the last one.
 */
export function getMarketsData(markets: WireMarkets): Map<string, Facts> {
  const language = getLanguage();
  const states = new Map<string, Facts>();
  for (const market of markets ?? []) {
    const data = new Map<string, Facts>();
    for (const { id, name, price, status } of market.selections) {
      data.set(id, {
        selectionId: id,
        selectionName: getLocalizedName(name, language),
        selectionPrice: price,
        selectionStatus: status,
      });
    }
    // The ids come from the map's keys, so each appears once. They sort as numbers, 1, 2, 10; a
    // comparison with an id that is not a number gives NaN, which `|| 0` turns into a tie.
    states.set(market.id, {
      marketId: market.id,
      marketTypeId: market.marketType,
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
  // Both conditions are needed: the sport id alone would also relabel that sport's other
  // competitions.
  const isAtpLegends =
    path?.sportId === SPORT_IDS.VIRTUAL_TENNIS &&
    competitionNodeId?.includes(ATP_LEGENDS_GROUP_NAME);

  return {
    path: prepareSportHierarchyPath(sportNodeId, categoryNodeId, competitionNodeId),
    isLive: fixture.isLive,
    isOutright: fixture.isOutright,
    eventName: getLocalizedName(fixture.eventName, language),
    competitors: competitors ?? [],
    sportId: path?.sportId,
    competitionId: isAtpLegends ? ATP_LEGENDS_GROUP_NAME : path?.competitionId,
    roundName: getRoundName(path),
  };
}
