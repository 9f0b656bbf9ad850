export interface HierarchyDetail {
  name?: string | null;
  sportId?: string | null;
  categoryId?: string | null;
  competitionId?: string | null;
}

interface Connections {
  /** The names of sports and competitions, when they are loaded. Without them ids are sent. */
  getHierarchyDetails?: () => ReadonlyMap<string, HierarchyDetail> | undefined;
  /** A placed bet may have earned a bonus offer. */
  onBetPlaced?: () => void;
}

export const connections: Connections = {};

/** The composition root hands in what tracking needs of the features above it. */
export function connectTracking(given: Connections): void {
  Object.assign(connections, given);
}
