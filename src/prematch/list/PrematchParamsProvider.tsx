import { createContext, type ReactNode, use } from 'react';
import { sportHierarchyGenerateEsportPath, useESportData } from '@/hierarchy';
import { prepareSportHierarchyPath } from '@/vocabulary';

export interface PrematchRouteParams {
  sportNodeId?: string;
  categoryNodeId?: string;
  competitionNodeId?: string;
  /** The list shows only what the customer has starred. */
  favourite?: boolean;
}

export interface PrematchScreenProps {
  route: { params?: PrematchRouteParams };
}

const ParamsContext = createContext<PrematchRouteParams>({});

export function PrematchParamsProvider(props: PrematchRouteParams & { children: ReactNode }) {
  const { sportNodeId, categoryNodeId, competitionNodeId, favourite, children } = props;
  return (
    <ParamsContext value={{ sportNodeId, categoryNodeId, competitionNodeId, favourite }}>
      {children}
    </ParamsContext>
  );
}

/** Where the screen stands. The paths are the server's; those under `shown` are the tree's. */
export function usePrematchParams() {
  const { sportNodeId = '', categoryNodeId, competitionNodeId, favourite } = use(ParamsContext);
  const eSports = useESportData();
  const categoryPath = prepareSportHierarchyPath(sportNodeId, categoryNodeId);
  const competitionPath = prepareSportHierarchyPath(sportNodeId, categoryNodeId, competitionNodeId);

  return {
    sportNodeId,
    favourite: favourite === true,
    categoryPath,
    competitionPath,
    shown: {
      categoryPath: sportHierarchyGenerateEsportPath(categoryPath, eSports),
      competitionPath: sportHierarchyGenerateEsportPath(competitionPath, eSports),
    },
  };
}
