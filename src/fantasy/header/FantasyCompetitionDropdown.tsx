/*
 * Lets the user narrow the fantasy list to one league. The chip and the dialog do not talk to each
 * other: the dialog writes the chosen id to the store, and the chip reads the name that belongs to
 * it from there. The leagues offered come from the events held, so the choice can change while the
 * dialog is open.
 */
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { openModal, useCloseModal } from '@/kit/modals';
import { isWebApp } from '@/kit/runMode';
import { BottomSheetScrollView } from '@/kit/sheets';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import {
  fantasySelectedCompetitionIdSelector,
  fantasySelectedCompetitionNameSelector,
  fantasyUniqueCompetitionsSelector,
} from '../feed/selectors';
import { useFantasyStore, useFantasyStoreWithEq } from '../feed/store';

/** A dialog of the web layout would else grow with the number of leagues. */
const LIST = { maxHeight: isWebApp ? 450 : undefined };

/** The chip that names the chosen league and opens the list of them. */
export function FantasyCompetitionDropdown() {
  const { t } = useRazoruzuTranslation();
  // Null when no league is chosen or no held event belongs to it; the chip then shows the text for
  // all leagues.
  const name = useFantasyStore(fantasySelectedCompetitionNameSelector(useLanguage()));

  // The content brings its own scroll view, so the modal's scrolling is switched off. It is a
  // component with its own store subscriptions, not a list fixed at the moment of opening.
  const open = () =>
    openModal('CompetitionModal', {
      header: t('sb_fantasy:league'),
      contentClassName: 'p-0',
      contentScrollEnabled: false,
      content: <FantasyCompetitionModalContent />,
    });

  return (
    <TouchableView
      testID="fantasy-league-chip"
      hitSlop={4}
      onPress={open}
      className="h-8 max-w-40 flex-row items-center gap-1 rounded-md border border-border bg-base-600/70 px-2"
    >
      <Text numberOfLines={1} className="shrink text-md">
        {name ?? t('sb_fantasy:allLeagues')}
      </Text>
      <Chevron direction="down" size={12} />
    </TouchableView>
  );
}

function FantasyCompetitionModalContent() {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  // The selector builds a new array on each run, hence the hook with an equality check.
  const competitions = useFantasyStoreWithEq(fantasyUniqueCompetitionsSelector(useLanguage()));
  const selectedId = useFantasyStore(fantasySelectedCompetitionIdSelector);
  // A null id is what the store holds for no league, so choosing this row switches the league
  // filter off.
  const all = { competitionId: null, competitionName: t('sb_fantasy:allLeagues') };

  function choose(competitionId: string | null) {
    useFantasyStore.getState().setSelectedCompetitionId(competitionId);
    close();
  }

  // With nothing chosen, selectedId is null and equals the id of the first row, so that row is the
  // checked one. Its key needs a word of its own because the id is null.
  return (
    <BottomSheetScrollView style={LIST}>
      <Box role="radiogroup" aria-label={t('sb_fantasy:league')} className="pb-2">
        {[all, ...competitions].map(({ competitionId, competitionName }) => (
          <TouchableView
            key={competitionId ?? 'all'}
            role="radio"
            aria-checked={competitionId === selectedId}
            onPress={() => choose(competitionId)}
            className={cn(
              'min-h-12 justify-center border-l-2 px-4',
              competitionId === selectedId ? 'border-primary bg-base-400' : 'border-transparent',
            )}
          >
            <Text numberOfLines={1}>{competitionName}</Text>
          </TouchableView>
        ))}
      </Box>
    </BottomSheetScrollView>
  );
}
