import { useSportHierarchyDetails } from '@/hierarchy';
import { NavigationBottomEffect } from '@/layouts';
import { usePrematchParams } from './PrematchParamsProvider';

/** Puts the icon of the screen's sport on the sports tab. */
export function SportTabEffect() {
  const { sportNodeId } = usePrematchParams();
  const { icon = '' } = useSportHierarchyDetails(sportNodeId);
  return <NavigationBottomEffect icon={icon} path={sportNodeId} />;
}
