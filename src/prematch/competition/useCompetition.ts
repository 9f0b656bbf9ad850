import { filtersSelectedFilterSelector, useFiltersStore } from '@/event-items';
import {
  sportHierarchyNodeSelector,
  useSportHierarchyDetails,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { usePrematchFilter } from '../list/PrematchFilters';
import { usePrematchParams } from '../list/PrematchParamsProvider';

/** The screen's competition, from the dictionary of names or, while that is missing, from the tree. */
export function useCompetition() {
  const { sportNodeId, competitionPath, shown } = usePrematchParams();
  const { getDetail } = useSportHierarchyDetails();
  const selectNode = sportHierarchyNodeSelector(
    shown.categoryPath,
    'prematch',
    shown.competitionPath,
  );
  const inTree = useSportHierarchyStoreWithEq((tree) => {
    const node = selectNode(tree);
    return { name: node?.name, competitionId: node?.competitionId, sportId: node?.sportId };
  });
  const { name, competitionId } = getDetail(competitionPath);

  return {
    name: name || inTree.name || '',
    competitionId: competitionId ?? inTree.competitionId ?? '',
    sportId: getDetail(sportNodeId).sportId ?? inTree.sportId ?? '',
  };
}

/** On a wide window the tree's filter narrows only the tree, and the events have their own. */
export function useCompetitionFilter() {
  const treeFilter = usePrematchFilter();
  const eventsFilter = useFiltersStore(filtersSelectedFilterSelector);
  return useResponsiveView(BreakpointsQuery.isMobile) ? treeFilter : eventsFilter;
}
