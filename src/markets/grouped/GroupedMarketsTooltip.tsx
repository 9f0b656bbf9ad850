/*
 * Offers one info button for a whole group of market types and explains the members in a single
 * modal. The button collects the members that have a tooltip and passes them to the modal, which
 * keeps its own chosen tab, apart from the tab chosen in the card.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOwnModals } from '@/kit/modals';
import { Box } from '@/kit/ui';
import { useMarketTypes } from '@/offer/market-types';
import { Modal } from '@/ui/modal';
import type { MarketTypeID } from '@/vocabulary';
import { CardTabs } from '../group/CardTabs';
import {
  closeButtonOf,
  MarketExplanation,
  type Tooltip,
  useAreTooltipsOn,
} from '../group/MarketTooltip';
import { MarketTooltipTrigger } from '../group/MarketTooltipTrigger';

const MODAL_KEY = 'grouped-markets-tooltip-modal';
/**
 * Prefix of the test ids in the modal, as in groupedMarketsTooltipModalContent.
 */
const TEST_ID = 'groupedMarketsTooltip';

interface Props {
  marketName: string;
  marketTypeIds: readonly MarketTypeID[];
}

interface ExplainedMember {
  id: MarketTypeID;
  title: string;
  tooltip: Tooltip;
}

/** The info button of a group of which at least one member has an explanation. */
export function GroupedMarketsTooltip({ marketName, marketTypeIds }: Props) {
  const isOn = useAreTooltipsOn();
  const { getMarketTooltipByMarketTypeId } = useMarketTypes();
  const openOwnModal = useOwnModals();

  // Members without a tooltip drop out but the order stays: of a, b and c, where only b has none,
  // the tabs are a and c.
  const members = marketTypeIds.flatMap((id) => {
    const tooltip = getMarketTooltipByMarketTypeId(id);
    return tooltip ? { id, title: tooltip.name, tooltip } : [];
  });
  if (!isOn || members.length === 0) return null;

  // The modal receives the members as they are at the press.
  const explain = () =>
    openOwnModal(
      MODAL_KEY,
      <GroupedMarketsTooltipModal marketName={marketName} members={members} />,
    );
  return <MarketTooltipTrigger marketName={marketName} onPress={explain} />;
}

function GroupedMarketsTooltipModal(props: { marketName: string; members: ExplainedMember[] }) {
  const { marketName, members } = props;
  const { t } = useRazoruzuTranslation();
  const [chosenId, setChosenId] = useState<MarketTypeID>();
  // Nothing is chosen at first, so the first member is explained. A single member gets no tab
  // strip.
  const active = members.find(({ id }) => id === chosenId) ?? members[0];
  if (!active) return null;

  return (
    <Modal
      header={marketName}
      content={
        <Box className="gap-4">
          {members.length > 1 && (
            <CardTabs tabs={members} activeTabId={active.id} onTabPress={setChosenId} />
          )}
          <MarketExplanation tooltip={active.tooltip} testID={TEST_ID} />
        </Box>
      }
      actionButtons={[closeButtonOf(t, TEST_ID)]}
    />
  );
}
