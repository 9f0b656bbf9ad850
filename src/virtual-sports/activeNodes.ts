/*
 * Turns the stored choice into paths and ids that exist in the hierarchy. The sport is settled
 * first, as the competition is looked up beneath it. The resolver works without React; the hook
 * feeds it both stores, and so answers anew when the offer or the choice changes.
 */
import {
  sportHierarchyActiveSportIdSelector,
  sportHierarchyAllPathsSelector,
  sportHierarchyFirstPathSelector,
  sportHierarchyNodeSelector,
  type SportHierarchyState,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { isRacingVirtualSport, NODE_ID } from '@/vocabulary';
import { useVirtualSportsStore, type VirtualSportsState } from './store';

type Choice = Pick<VirtualSportsState, 'activeSportPath' | 'activeCompetitionPath'>;

export interface ActiveNodes {
  sportPath?: string;
  sportId?: string;
  isRacing: boolean;
  competitionPath?: string;
  competitionId?: string;
}

/**
 * The sport and the competition on show: the chosen ones, else the first. A link may name what is
 * not on offer, and then leads to the first too; a chosen competition that is withdrawn gives none.
 */
export function resolveActiveNodes(tree: SportHierarchyState, choice: Choice): ActiveNodes {
  const firstUnder = (path: string) => sportHierarchyFirstPathSelector(path, 'virtual')(tree);
  const allUnder = (path: string) => sportHierarchyAllPathsSelector(path, 'virtual')(tree);
  const sportPath =
    allUnder(NODE_ID.ALL_SPORTS).find((path) => path === choice.activeSportPath) ??
    firstUnder(NODE_ID.ALL_SPORTS);
  if (!sportPath) return { isRacing: false };

  const key = choice.activeCompetitionPath;
  // A picked competition is stored by its whole path, a link's by a bare node id; this tells them
  // apart once nothing is found. Under "ball", "ball/l/vbl" then gives no competition, while "vbl"
  // gives the first. The slash keeps a sport whose name merely starts with "ball" from matching.
  const isWholePath = key?.startsWith(`${sportPath}/`);
  const chosen = key && findCompetitionPath(allUnder(sportPath), key);
  const path = chosen || (isWholePath ? null : firstUnder(sportPath));
  const competition = path ? sportHierarchyNodeSelector(sportPath, 'virtual', path)(tree) : null;
  const sportId = sportHierarchyActiveSportIdSelector(NODE_ID.ALL_SPORTS, 'virtual', sportPath);
  return {
    sportPath,
    sportId: sportId(tree) ?? undefined,
    isRacing: isRacingVirtualSport(sportPath),
    competitionPath: competition?.path,
    competitionId: competition?.competitionId ?? undefined,
  };
}

export function useActiveNodes(): ActiveNodes {
  const activeSportPath = useVirtualSportsStore((state) => state.activeSportPath);
  const activeCompetitionPath = useVirtualSportsStore((state) => state.activeCompetitionPath);
  return useSportHierarchyStoreWithEq((tree) =>
    resolveActiveNodes(tree, { activeSportPath, activeCompetitionPath }),
  );
}

/** The closest match first, or "vfl-1" would find "vfl-10". */
function findCompetitionPath(paths: string[], key: string) {
  // For "vfl-1" in ["ball/l/vfl-10", "ball/l/vfl-1"] the first pass finds nothing and the second
  // the right path; the third alone would stop at "vfl-10".
  return (
    paths.find((path) => path === key) ??
    paths.find((path) => path.endsWith(`/${key}`)) ??
    paths.find((path) => path.includes(key))
  );
}
