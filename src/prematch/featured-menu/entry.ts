/*
 * Turns a raw activation message into a menu entry, and an entry into a place to navigate to. Two
 * schemas describe the message: the loose one tells whether it concerns the menu, and the strict
 * one checks the fields that `entryOf` reads. `entryOf` brings events and competitions to one
 * shape, so that the path and the target can be worked out from the entry without the message.
 */
import { z } from 'zod';
import type { Language } from '@/app/i18n';
import { DASHBOARD_ROUTES, type NavigationTarget } from '@/app/routes';
import { writeMatch } from '@/offer/names';
import { Fixture, getLocalizedName } from '@/offer/records';
import { FEATURED_SPORTS_MENU_DATA_TYPE as TYPE, prepareSportHierarchyPath } from '@/vocabulary';

export interface FeaturedEntry {
  id: string;
  type: typeof TYPE.EVENT | typeof TYPE.COMPETITION;
  /** The id of the event or of the competition. */
  dataId: string;
  sportNodeId?: string | null;
  categoryNodeId?: string | null;
  competitionNodeId?: string | null;
  /** In the language of the time it arrived; empty for a competition. */
  competitorsName: string;
}

/**
 * An empty object fails here, so `{}` as a fixture or as competition data is turned down by the
 * loose schema already.
 */
const filled = z.record(z.string(), z.unknown()).refine((record) => Object.keys(record).length > 0);
const nodeId = z.string().nullish();

/** An activation that lacks any of this is none of the menu's business. */
export const MenuActivation = z.object({
  id: z.string().min(1),
  dataId: z.string().min(1),
  data: z.union([
    z.object({ type: z.literal(TYPE.EVENT), data: z.object({ fixture: filled }) }),
    z.object({ type: z.literal(TYPE.COMPETITION), data: filled }),
  ]),
});

const FeaturedFixture = Fixture.pick({
  categoryNodeId: true,
  competitionNodeId: true,
  competitors: true,
});

/**
 * `extend` replaces `data` as a whole and keeps the checks on `id` and `dataId`. A fixture of `{
 * competitors: 'Iga' }` passes the loose schema as a filled record but fails this one.
 */
export const ValidActivation = MenuActivation.extend({
  configuration: z.object({ sportNodeId: nodeId }).nullish(),
  data: z.discriminatedUnion('type', [
    z.object({ type: z.literal(TYPE.EVENT), data: z.object({ fixture: FeaturedFixture }) }),
    z.object({
      type: z.literal(TYPE.COMPETITION),
      data: z.object({ parentNodeId: nodeId, competitionNameId: nodeId }),
    }),
  ]),
});

export function entryOf(
  { id, dataId, data: { type, data }, configuration }: z.infer<typeof ValidActivation>,
  language: Language,
): FeaturedEntry {
  const entry = { id, type, dataId, sportNodeId: configuration?.sportNodeId };
  if (type === TYPE.COMPETITION) {
    const { parentNodeId: categoryNodeId, competitionNameId: competitionNodeId } = data;
    return { ...entry, categoryNodeId, competitionNodeId, competitorsName: '' };
  }
  // What is left of the picked fixture is its category and competition node, already named as the
  // entry names them.
  const { competitors, ...nodes } = data.fixture;
  const names = competitors?.map(({ name }) => getLocalizedName(name, language)) ?? [];
  return { ...entry, ...nodes, competitorsName: writeMatch(...names) };
}

export const competitionPathOf = (entry: FeaturedEntry) =>
  prepareSportHierarchyPath(entry.sportNodeId, entry.categoryNodeId, entry.competitionNodeId);

/** An event whose place in the tree is not known opens its sport. */
export function entryTarget(entry: FeaturedEntry, eventName: string): NavigationTarget {
  const { type, dataId: eventId, sportNodeId, categoryNodeId, competitionNodeId } = entry;
  const nodes = { sportNodeId, categoryNodeId, competitionNodeId };
  // `dataId` goes along only for an event; a competition is found by its three nodes alone.
  return type === TYPE.EVENT
    ? DASHBOARD_ROUTES.SPORTS.navigate({ ...nodes, eventId, eventName })
    : DASHBOARD_ROUTES.GAMES.navigate(sportNodeId, categoryNodeId, competitionNodeId);
}
