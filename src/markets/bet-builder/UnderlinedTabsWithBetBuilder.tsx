import { useHasBetBuilder } from '@/betslip/model';
import { UnderlinedTabs, type UnderlinedTabsProps } from '@/ui/tabs';
import { EVENT_DETAILS_TAB_TYPE } from '@/vocabulary';

// Three tabs and the chat button share a narrow phone.
const NO_INSET = { paddingHorizontal: 0 };

/** An event screen's tabs, the bet builder's only where there is one. A lone tab is not shown. */
export function UnderlinedTabsWithBetBuilder({
  sportId,
  isOutright,
  tabs,
  ...strip
}: UnderlinedTabsProps & { sportId?: string; isOutright?: boolean }) {
  const hasBuilder = useHasBetBuilder({ sportId, isOutright });
  const offered = tabs.filter(({ id }) => hasBuilder || id !== EVENT_DETAILS_TAB_TYPE.BETBUILDER);

  return offered.length > 1 ? (
    <UnderlinedTabs tabStyles={NO_INSET} {...strip} tabs={offered} />
  ) : null;
}
