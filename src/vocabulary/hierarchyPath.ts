type NodeId = string | null | undefined;

/** A path of the sport tree: `pilka_nozna/polska/ekstraklasa`. Missing levels are left out. */
export function prepareSportHierarchyPath(
  sport: NodeId,
  category?: NodeId,
  competition?: NodeId,
): string {
  return [sport, category, competition].filter(Boolean).join('/');
}

/** The path one level up; empty for a sport. */
export function registerParentPath(path: string): string {
  return path.slice(0, Math.max(path.lastIndexOf('/'), 0));
}

/** The node ids of a path; those of missing levels are absent. */
export function decodeSportHierarchyPath(path: string) {
  const [sportNodeId, categoryNodeId, competitionNodeId] = path.split('/');
  return { sportNodeId, categoryNodeId, competitionNodeId };
}
