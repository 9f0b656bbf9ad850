/*
 * Gives the block its info button and the modal that the button opens. A press takes the event's
 * tab-to-type map and the type of the first shown market from the context and hands them to the
 * modal as props. From then on the modal keeps its own market type, so its tabs change the
 * explanation and not the block's choice.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useMarketTypes } from '@/offer/market-types';
import { Modal } from '@/ui/modal';
import type { MarketTypeID } from '@/vocabulary';
import { closeButtonOf, MarketExplanation, useAreTooltipsOn } from '../group/MarketTooltip';
import { MarketTooltipTrigger } from '../group/MarketTooltipTrigger';
import { ModalTitleRow } from './ModalTitleRow';
import type { PlayerOffer } from './offer/playerOffer';
import { StatsTabs } from './StatsTabs';
import { TopPlayerBackground } from './TopPlayerBackground';
import { TOP_PLAYER_MODAL_KEYS, useTopPlayer } from './TopPlayerProvider';

const TEST_ID = 'topPlayerTooltip';

/** The info button of the block. It explains the shown market first, then any tab of the event. */
export function TopPlayerTooltip() {
  const { t } = useRazoruzuTranslation();
  const { offer, activePlayerId, lines, openOwnModal } = useTopPlayer();
  // This hook runs on each render and no other hook follows it, so the early return keeps the
  // order of hooks the same.
  if (!useAreTooltipsOn()) return null;

  function explain() {
    if (!activePlayerId) return;
    openOwnModal(
      TOP_PLAYER_MODAL_KEYS.TOOLTIP_MODAL,
      <TopPlayerTooltipModal typeByTab={offer.typeByTab} initialTypeId={lines[0]?.marketType} />,
    );
  }

  return (
    <MarketTooltipTrigger
      marketName={t('sb_sports:advancedPlayer.topPlayer.title')}
      onPress={explain}
    />
  );
}

interface ModalProps extends Pick<PlayerOffer, 'typeByTab'> {
  initialTypeId?: MarketTypeID;
}

function TopPlayerTooltipModal({ typeByTab, initialTypeId }: ModalProps) {
  const { t } = useRazoruzuTranslation();
  const { getMarketTooltipByMarketTypeId } = useMarketTypes();
  // The prop is just the starting value; later presses on the tabs replace it.
  const [typeId, setTypeId] = useState(initialTypeId);
  // Without a type or a tooltip the content stays empty, but the tabs and the close button remain
  // usable.
  const tooltip = typeId ? getMarketTooltipByMarketTypeId(typeId) : undefined;
  const tabIds = [...typeByTab.keys()];
  const title = t('sb_sports:advancedPlayer.topPlayer.title');

  // A tab stands for the type of its first market in the event. If a tab maps to '235' and the
  // modal starts on '236', the '236' text is shown and that tab is not marked until it is pressed.
  return (
    <Modal
      testID="top-player-tooltip-modal"
      headerClassName="p-0"
      header={
        <>
          <TopPlayerBackground name="info">
            <ModalTitleRow title={title} />
          </TopPlayerBackground>
          <StatsTabs
            tabIds={tabIds}
            activeTabId={tabIds.find((tabId) => typeByTab.get(tabId) === typeId)}
            onTabPress={(tabId) => setTypeId(typeByTab.get(tabId))}
          />
        </>
      }
      content={tooltip ? <MarketExplanation tooltip={tooltip} testID={TEST_ID} /> : undefined}
      actionButtons={[closeButtonOf(t, TEST_ID)]}
    />
  );
}
