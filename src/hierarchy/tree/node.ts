import { z } from 'zod';

export const SPORT_HIERARCHY_SOURCE = {
  PREMATCH: 'prematch',
  LIVE: 'live',
  VIRTUAL: 'virtual',
} as const;
export type SportHierarchySource =
  (typeof SPORT_HIERARCHY_SOURCE)[keyof typeof SPORT_HIERARCHY_SOURCE];

const SportHierarchyNodeTypeSchema = z.enum([
  'SPORT',
  'CATEGORY',
  'COMPETITION',
  'TOP_ODDS',
  'MARGIN_ZERO',
  'ESPORT_CATEGORY',
  'ESPORT_COMPETITION',
]);
export type SportHierarchyNodeType = z.infer<typeof SportHierarchyNodeTypeSchema>;

export const SportHierarchyNodeSchema = z.object({
  id: z.string(),
  nodeId: z.string().nullable(),
  parentNodeId: z.string().nullable(),
  sportId: z.string().nullable(),
  categoryId: z.string().nullable(),
  competitionId: z.string().nullable(),
  parentPath: z.string(),
  path: z.string(),
  type: SportHierarchyNodeTypeSchema,
  icon: z.string(),
  iconType: z.string(),
  /** In the language of the time it arrived; a translation key in the app's own nodes. */
  name: z.string(),
  liveCounter: z.number(),
  prematchCounter: z.number(),
  outrightCounter: z.number(),
  nextEventStartTime: z.string().nullable(),
  order: z.number(),
});
export type SportHierarchyNode = z.infer<typeof SportHierarchyNodeSchema>;

/** What a node has in place of the server's fields when the app makes it itself. */
export const OWN_NODE = {
  nodeId: null,
  parentNodeId: null,
  sportId: null,
  categoryId: null,
  competitionId: null,
  iconType: 'KVSIcons',
  liveCounter: 0,
  prematchCounter: 0,
  outrightCounter: 0,
  nextEventStartTime: null,
  order: 0,
} satisfies Partial<SportHierarchyNode>;
