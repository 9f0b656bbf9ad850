/*
 * Lets the customer choose a player from lists split by team. The caller supplies the teams and
 * the active player; the modal itself remembers just which team is shown. Switching the team
 * changes the list and leaves the active player alone, while a press on a row reports the player
 * and closes the modal.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { type ListHandle, VirtualList } from '@/kit/lists';
import { useCloseModal } from '@/kit/modals';
import { Box } from '@/kit/ui';
import { Modal } from '@/ui/modal';
import { BadgeSize, BadgeTabs, BadgeVariant } from '@/ui/tabs';
import { ModalTitleRow } from '../ModalTitleRow';
import type { ListedPlayer } from '../offer/playerOrder';
import { PLAYER_ROW_HEIGHT, TopPlayersListItem } from './TopPlayersListItem';

interface Props {
  teams: { id: string; title: string; players: ListedPlayer[] }[];
  initialTeamId?: string | null;
  activePlayerId: string;
  onPlayerChange: (playerId: string) => void;
}

export function TopPlayerPickerModal(props: Props) {
  const { teams, initialTeamId, activePlayerId, onPlayerChange } = props;
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  const list = useRef<ListHandle>(null);
  const [teamId, setTeamId] = useState(initialTeamId);
  // An id that is missing or matches no team falls back to the first team. With no teams at all
  // the tabs are left out and the list is empty.
  const team = teams.find(({ id }) => id === teamId) ?? teams[0];
  const players = team?.players ?? [];
  const title = t('sb_sports:advancedPlayer.topPlayer.title');

  // Runs when the bottom sheet opens, to bring the active player to the middle of the list.
  function scrollToActive() {
    const index = players.findIndex(({ playerId }) => playerId === activePlayerId);
    // Index 0 already stands at the top, and -1 means that the active player is not in the shown
    // team; neither needs a scroll. An index of 12 is scrolled to the middle.
    if (index > 0) list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 });
  }

  // The list stays mounted between teams, so without the reset the next team could open partway
  // down.
  function showTeam(id: string) {
    setTeamId(id);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }

  // Reports the choice before closing. A press on the player who is already active closes the
  // modal too.
  function pick(playerId: string) {
    onPlayerChange(playerId);
    close();
  }

  // The modal's own scrolling is off because the virtual list scrolls itself.
  return (
    <Modal
      testID="top-player-picker-modal"
      headerClassName="p-0"
      contentClassName="p-0"
      contentScrollEnabled={false}
      onBottomSheetModalOpen={scrollToActive}
      header={
        <>
          <ModalTitleRow title={title} />
          {team && (
            <Box className="bg-background p-2">
              <BadgeTabs
                variant={BadgeVariant.FILLED}
                size={BadgeSize.XXL}
                tabs={teams.map(({ id, title: name }) => ({ id, title: name }))}
                activeTabId={team.id}
                onChange={showTeam}
                tabStyle={styles.tab}
                titleStyle={styles.tabTitle}
              />
            </Box>
          )}
        </>
      }
      content={
        <VirtualList
          ref={list}
          testID="top-players-list"
          role="radiogroup"
          aria-label={team?.title}
          asBottomSheet
          itemHeight={PLAYER_ROW_HEIGHT}
          data={players}
          keyExtractor={({ playerId }) => playerId}
          renderItem={({ item: { playerId, name } }) => (
            <TopPlayersListItem
              name={name}
              isActive={playerId === activePlayerId}
              onPress={() => pick(playerId)}
            />
          )}
        />
      }
    />
  );
}

/**
 * The tabs share the width equally, and a long team name shrinks within its tab.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  tabTitle: { flexShrink: 1, textAlign: 'center' },
});
