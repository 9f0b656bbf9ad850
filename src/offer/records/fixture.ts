import { z } from 'zod';
import { listOf } from '@/kit/data';
import { Competitor, prepareSportHierarchyPath } from '@/vocabulary';
import { NameObject } from './name';

const text = z.string().nullish();
const flag = z.boolean().nullish();
const order = z.union([z.number(), z.string()]).nullish();

/** Ids that other providers use for the same thing, each in a form of its own. */
export const Mappings = z.record(z.string(), z.unknown());

export const FixtureCompetitor = Competitor.extend({ name: NameObject });

const FixturePlayer = z.object({
  id: z.string(),
  name: NameObject.nullish(),
  competitorId: text,
  mappings: Mappings.nullish(),
});
export type FixturePlayer = z.infer<typeof FixturePlayer>;

const FixturePath = z.object({
  sportId: text,
  categoryId: text,
  competitionId: text,
  seasonId: text,
  sportNodeId: text,
  competitionPath: text,
  competitionName: z.union([z.string(), NameObject]).nullish(),
  competitionIcon: text,
  competitionGroupOrder: order,
  competitionOrder: order,
  roundName: text,
});
export type FixturePath = z.infer<typeof FixturePath>;

const located = {
  eventName: NameObject.nullish(),
  sportNodeId: text,
  categoryNodeId: text,
  competitionNodeId: text,
};

const TvChannel = z.object({ url: text });

/** What does not change while an event runs: who, when, and where in the sport tree. */
export const Fixture = z.object({
  ...located,
  startTime: text,
  expectedResultingTime: text,
  competitors: z.array(FixtureCompetitor).nullish(),
  players: z.array(FixturePlayer).nullish(),
  isOutright: flag,
  isLive: flag,
  isVirtual: flag,
  isFantasy: flag,
  path: FixturePath.nullish(),
  exProperties: z.object({ BR_BEST_OF: order }).nullish(),
  tvChannels: z.array(TvChannel).nullish(),
  /** The two real events that the sides of a fantasy match-up play in. */
  extraInfo: z
    .object({
      sourceHomeEventId: text,
      sourceHomeEvent: z.object(located).nullish(),
      sourceAwayEventId: text,
      sourceAwayEvent: z.object(located).nullish(),
    })
    .nullish(),
});
export type Fixture = z.infer<typeof Fixture>;

/** Without its odd players and channels. A competitor who is left out would make it another match. */
export const LooseFixture = Fixture.extend({
  players: listOf(FixturePlayer).nullish(),
  tvChannels: listOf(TvChannel).nullish(),
});

/** For an outright, the time of its result. */
export function getStartTime(fixture: Fixture | undefined) {
  return (fixture?.isOutright ? fixture.expectedResultingTime : fixture?.startTime) ?? undefined;
}

export function getCompetitionPath(fixture: Fixture | undefined) {
  const { path, sportNodeId, categoryNodeId, competitionNodeId } = fixture ?? {};
  if (path?.competitionPath) return path.competitionPath;
  if (!sportNodeId || !categoryNodeId || !competitionNodeId) return null;
  return prepareSportHierarchyPath(sportNodeId, categoryNodeId, competitionNodeId);
}

export function getRoundName(path: Pick<FixturePath, 'roundName'> | null | undefined) {
  return path?.roundName && path.roundName !== 'UNAVAILABLE' ? path.roundName : undefined;
}

type MaybePath = FixturePath | null | undefined;

/** The operator's order of competitions: by their category, then within it. */
export function compareCompetitions(a: MaybePath, b: MaybePath) {
  return compareOrders('competitionGroupOrder', a, b) || compareOrders('competitionOrder', a, b);
}

/** Orders may come as text; what has none goes last. */
export function compareOrders(
  field: 'competitionGroupOrder' | 'competitionOrder',
  a: MaybePath,
  b: MaybePath,
) {
  const orderOf = (path: MaybePath) => {
    const place = Number(path?.[field]);
    return Number.isNaN(place) ? Number.MAX_SAFE_INTEGER : place;
  };
  return orderOf(a) - orderOf(b);
}
