import { createContext, type ReactNode, use } from 'react';
import { sportHierarchyGenerateEsportPath, useESportData } from '@/hierarchy';
import { prepareSportHierarchyPath } from '@/vocabulary';

interface PrematchRouteParams {
  sportNodeId?: string;
  categoryNodeId?: string;
  competitionNodeId?: string;
  /** The list shows only what the customer has starred. */
  favourite?: boolean;
  /** A competition opens on its outrights. */
  isOutright?: boolean;
}

/**
 * How a list is shown: as a screen of its own, or as part of a wide page of the web build, which
 * scrolls it. Beside another page's content it shows no empty view and no results of a search.
 */
type PrematchListMode = 'MOBILE' | 'DESKTOP_MOBILE' | 'DESKTOP_LEFT_PANEL';

interface PrematchParams extends PrematchRouteParams {
  mode?: PrematchListMode;
}

export interface PrematchScreenProps {
  route: { params?: PrematchRouteParams };
  /** Not a parameter: no link may take the scrolling away. */
  mode?: PrematchListMode;
}

const ParamsContext = createContext<PrematchParams>({});

export function PrematchParamsProvider(props: PrematchParams & { children: ReactNode }) {
  const { children, ...params } = props;
  return <ParamsContext value={params}>{children}</ParamsContext>;
}

/** Where the screen stands. The paths are the server's; those under `shown` are the tree's. */
export function usePrematchParams() {
  const params = use(ParamsContext);
  const { sportNodeId = '', categoryNodeId, competitionNodeId, mode = 'MOBILE' } = params;
  const eSports = useESportData();
  const categoryPath = prepareSportHierarchyPath(sportNodeId, categoryNodeId);
  const competitionPath = prepareSportHierarchyPath(sportNodeId, categoryNodeId, competitionNodeId);

  return {
    sportNodeId,
    favourite: params.favourite === true,
    isOutright: params.isOutright === true,
    mode,
    searchable: mode !== 'DESKTOP_LEFT_PANEL',
    categoryPath,
    competitionPath,
    shown: {
      categoryPath: sportHierarchyGenerateEsportPath(categoryPath, eSports),
      competitionPath: sportHierarchyGenerateEsportPath(competitionPath, eSports),
    },
  };
}
