import { z } from 'zod';
import { decodeSportHierarchyPath, NODE_ID, prepareSportHierarchyPath } from '@/vocabulary';
import { OWN_NODE, type SportHierarchyNode } from './node';

// The server lists an e-sport E as a sport with one category of the same id: E, E/E, E/E/X.
// The prematch tree shows them as the categories of one sport: esport, esport/E, esport/E/X.

/** The one node under which the operator wants all e-sports shown. */
export const ESportGroup = z.object({
  id: z.string(),
  name: z.string(),
  icon: z.string(),
  paths: z.array(z.string()),
});
export type ESportGroup = z.infer<typeof ESportGroup>;

/** From the server's form of a path to the shown one. */
export function sportHierarchyGenerateEsportPath(path: string, group: ESportGroup | undefined) {
  const { sportNodeId = '', categoryNodeId, competitionNodeId } = decodeSportHierarchyPath(path);
  if (!group?.paths.includes(sportNodeId)) return path;
  return prepareSportHierarchyPath(
    NODE_ID.E_SPORT,
    categoryNodeId ?? sportNodeId,
    competitionNodeId,
  );
}

/** From the shown form of a path to the server's; empty for the group, which it does not know. */
export function sportHierarchyServerPath(path: string) {
  const { sportNodeId, categoryNodeId, competitionNodeId } = decodeSportHierarchyPath(path);
  if (sportNodeId !== NODE_ID.E_SPORT) return path;
  return prepareSportHierarchyPath(categoryNodeId, categoryNodeId, competitionNodeId);
}

export function regroupNode(
  node: SportHierarchyNode,
  group: ESportGroup | undefined,
): SportHierarchyNode {
  const path = sportHierarchyGenerateEsportPath(node.path, group);
  if (path === node.path) return node;
  if (node.parentPath === NODE_ID.ALL_SPORTS) {
    return { ...node, path, parentPath: NODE_ID.E_SPORT, type: 'ESPORT_CATEGORY' };
  }
  const parentPath = sportHierarchyGenerateEsportPath(node.parentPath, group);
  return { ...node, path, parentPath, type: 'ESPORT_COMPETITION' };
}

/** A full list of sports gets the group's node in place of its e-sports. */
export function regroupNodes(nodes: readonly SportHierarchyNode[], group: ESportGroup | undefined) {
  const regrouped = nodes.map((node) => regroupNode(node, group));
  const eSports = regrouped.filter(({ parentPath }) => parentPath === NODE_ID.E_SPORT);
  const [first] = eSports;
  if (!group || !first) return regrouped;

  const [nextEventStartTime = null] = eSports
    .flatMap((node) => node.nextEventStartTime ?? [])
    .sort((a, b) => Date.parse(a) - Date.parse(b));
  return regrouped.concat({
    ...OWN_NODE,
    id: group.id,
    name: group.name,
    icon: group.icon,
    type: 'SPORT',
    path: NODE_ID.E_SPORT,
    parentPath: NODE_ID.ALL_SPORTS,
    order: first.order,
    nextEventStartTime,
  });
}
