/*
 * Stacks the stats tabs, the shortened list of markets and the button that opens the full list in
 * a modal. The three read the same context, so a press on a tab changes the list and decides anew
 * whether the button is needed.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Text, TouchableView } from '@/kit/ui';
import { useEvent } from '@/offer/event';
import { Chevron } from '@/ui/chevron';
import { SELECTIONS_ROWS_LIMIT, selectionRows } from '../offer/selectionRows';
import { StatsTabs } from '../StatsTabs';
import { TopPlayerBackground } from '../TopPlayerBackground';
import { TOP_PLAYER_MODAL_KEYS, useTopPlayer } from '../TopPlayerProvider';
import { TopPlayerMarketsList } from './TopPlayerMarketsList';
import { TopPlayerMarketsModal } from './TopPlayerMarketsModal';

export function TopPlayerMarketsSection() {
  const { tabIds, activeTabId, setActiveTabId } = useTopPlayer();
  return (
    <>
      <StatsTabs tabIds={tabIds} activeTabId={activeTabId} onTabPress={setActiveTabId} />
      <TopPlayerMarketsList isLimit />
      <TopPlayerShowMore />
    </>
  );
}

function TopPlayerShowMore() {
  const { t } = useRazoruzuTranslation();
  const { eventId } = useEvent();
  const { activePlayerId, activeTabId, lines, openOwnModal } = useTopPlayer();
  if (!activePlayerId || !activeTabId) return null;
  // Counts rows, while the list cuts markets. Four goals markets with one row apiece exceed the
  // limit of three and bring the button; three of them do not.
  if (selectionRows(lines, activeTabId, activePlayerId).length <= SELECTIONS_ROWS_LIMIT)
    return null;

  // The modal gets the event id because it sets up its own event provider, and the current choice
  // so that it opens on the same player and tab.
  const showAll = () =>
    openOwnModal(
      TOP_PLAYER_MODAL_KEYS.MARKETS_MODAL,
      <TopPlayerMarketsModal eventId={eventId} initial={{ activePlayerId, activeTabId }} />,
    );

  return (
    <TouchableView testID="top-player-show-more" onPress={showAll}>
      <TopPlayerBackground
        name="show-more"
        className="h-8 flex-row items-center justify-center gap-2"
      >
        <Text className="text-md leading-4 font-medium underline">{t('sb_base:showMore')}</Text>
        <Chevron direction="down" size={16} />
      </TopPlayerBackground>
    </TouchableView>
  );
}
