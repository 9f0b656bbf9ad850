/*
 * Shows the live competitions of one sport as a group of radio rows, read from the event results
 * store, so the rows follow the store while the modal is open. A press hands the first event of
 * the pressed competition to the caller and then closes the modal. This component keeps no state:
 * the active row is found by comparing ids with the one the caller passes.
 */
import { CompetitionFlag } from '@/event-items';
import {
  useCompetitionGroupTranslation,
  useCompetitionTranslation,
  writeCompetition,
} from '@/hierarchy';
import { useCloseModal } from '@/kit/modals';
import { reconnect } from '@/kit/network';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import {
  eventResultsLiveCompetitionsSelector,
  type LiveCompetition,
  useEventResultsStoreWithEq,
} from '@/offer/results';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import type { EventID } from '@/vocabulary';

interface Props {
  sportId: string;
  activeCompetitionId: string;
  /** Gets the first live event of the chosen competition. */
  onChoose: (eventId: EventID) => void;
}

/** The body of a modal: the sport's competitions that are playing now. */
export function CompetitionsList({ sportId, activeCompetitionId, onChoose }: Props) {
  // An empty list counts as loading, so a sport with nothing live keeps the two skeleton lines and
  // the retry, which reconnects.
  const competitions = useEventResultsStoreWithEq(eventResultsLiveCompetitionsSelector(sportId));
  const close = useCloseModal();

  return (
    <Box testID="live-event-competitions-list-modal-content">
      <SkeletonWrapper
        isLoading={competitions.length === 0}
        onRetry={reconnect}
        layoutSkeleton={<Skeletons number={2} className="p-2" skeletonClassName="h-12" />}
      />
      <Box testID="CompetitionsList" className="gap-px bg-base-400">
        {competitions.map((competition) => (
          <LiveEventCompetitionItem
            key={competition.competitionId}
            {...competition}
            isActive={competition.competitionId === activeCompetitionId}
            onPress={() => {
              // The caller gets an event and not a competition, because the screen shows one event
              // at a time.
              onChoose(competition.firstEventId);
              close();
            }}
          />
        ))}
      </Box>
    </Box>
  );
}

function LiveEventCompetitionItem(
  props: LiveCompetition & { isActive: boolean; onPress: () => void },
) {
  const { competitionId, path, count, isActive, onPress } = props;
  // The path may hold null for a missing category, while the translation hook is given undefined
  // in that case.
  const category = useCompetitionGroupTranslation(path.categoryId ?? undefined);
  const competition = useCompetitionTranslation(competitionId);

  // The name is cut to one line and ends with the number of events: a count of 3 is written as
  // "(3)".
  return (
    <TouchableView
      testID={`competitionItem${competitionId}`}
      role="radio"
      aria-checked={isActive}
      onPress={onPress}
      className={cn(
        'min-h-12 flex-row items-center gap-3 border-l-2 px-3.5',
        isActive ? 'border-primary bg-base-400' : 'border-base-600 bg-base-600',
      )}
    >
      <CompetitionFlag
        testID={`competitionIcon${competitionId}`}
        icon={path.competitionIcon ?? undefined}
        size={24}
      />
      <Text testID={`competitionName${competitionId}`} numberOfLines={1} className="shrink">
        {`${writeCompetition(category, competition)} (${count})`}
      </Text>
    </TouchableView>
  );
}
