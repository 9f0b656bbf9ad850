/*
 * Parses the hierarchy messages of the feed and turns their items into whole tree nodes. What an
 * item lacks comes from the dictionary of names, or else becomes an empty text or zero. The
 * dictionary is looked up during parsing, so a node parsed before the names arrive keeps its empty
 * name.
 */
import { z } from 'zod';
import { DEFAULT_LANGUAGE, getLanguage } from '@/app/i18n';
import { listOf, optionalFields } from '@/kit/data';
import { NameObject } from '@/offer/records';
import { getSportHierarchyDetailsData } from '../names/query';
import { type SportHierarchyNode, SportHierarchyNodeSchema } from '../tree/node';

export const SportHierarchyQuestions = {
  prematch: 'Q_PREMATCH_HIERARCHY',
  live: 'Q_LIVE_HIERARCHY',
  virtual: 'Q_VIRTUAL_PREMATCH_HIERARCHY',
} as const;

/**
 * An empty translation falls back to `name`. It does not try the default language first, since
 * `??` passes over only null and undefined.
 */
const LocalizedName = NameObject.transform(
  ({ name, localizedName }) =>
    (localizedName?.[getLanguage()] ?? localizedName?.[DEFAULT_LANGUAGE]) || name,
);

const { icon, iconType, liveCounter, prematchCounter, outrightCounter } =
  SportHierarchyNodeSchema.shape;

/** A sport must not go, with all its matches, for its name's sake: the dictionary of names has it. */
const SportHierarchyItemSchema = SportHierarchyNodeSchema.extend(
  optionalFields({
    name: LocalizedName,
    icon,
    iconType,
    liveCounter,
    prematchCounter,
    outrightCounter,
  }),
).transform((node): SportHierarchyNode => {
  // Undefined until the names of the current language are fetched.
  const known = getSportHierarchyDetailsData()?.get(node.path);
  return {
    ...node,
    name: node.name || known?.name || '',
    icon: node.icon || known?.icon || '',
    iconType: node.iconType ?? '',
    liveCounter: node.liveCounter ?? 0,
    prematchCounter: node.prematchCounter ?? 0,
    outrightCounter: node.outrightCounter ?? 0,
  };
});

export const SetReply = z.object({
  path: z.string(),
  items: listOf(SportHierarchyItemSchema, { mustKeepSome: true }),
});
export const ActivateReply = z.object({ path: z.string(), item: SportHierarchyItemSchema });
export const DeactivateReply = z.object({ path: z.string() });
