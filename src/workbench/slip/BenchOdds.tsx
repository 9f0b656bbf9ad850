/*
 * Offers odds buttons that put selections in the slip. BenchOdds starts the popular offer and
 * reads its ids from the store, EventOdds takes one market of an event, and SelectionOdds ties
 * each button to the slip through a reference id.
 */
import { useSelection } from '@/betslip/model';
import { Box } from '@/kit/ui';
import { replaceVsWithDash } from '@/offer/names';
import {
  popularEventSelector,
  type PopularSelection,
  usePopularEventsStore,
  usePopularOffer,
} from '@/offer/popular';
import { OddsButton } from '@/ui/odds-button';
import { prepareRefIdFromIds, SELECTION_STATUSES } from '@/vocabulary';
import { Sample } from '../Section';

const EVENT_COUNT = 4;

export function BenchOdds() {
  // Called for its effect on the store; the ids are read from there on the next line. Until they
  // exist, nothing is rendered.
  usePopularOffer();
  const eventIds = usePopularEventsStore((popular) => popular.ids);
  return eventIds?.slice(0, EVENT_COUNT).map((id) => <EventOdds key={id} eventId={id} />);
}

function EventOdds({ eventId }: { eventId: string }) {
  const popular = usePopularEventsStore(popularEventSelector(eventId));
  // Just the first market is shown. An event that is missing or has no market renders nothing.
  const market = popular?.markets[0];
  if (!market) return null;
  return (
    <Sample label={replaceVsWithDash(popular.fixture.eventName.name)}>
      <Box className="flex-row gap-2">
        {market.selections.map((selection) => (
          <SelectionOdds
            key={selection.id}
            refId={prepareRefIdFromIds(eventId, market.id, selection.id)}
            selection={selection}
          />
        ))}
      </Box>
    </Sample>
  );
}

function SelectionOdds({ refId, selection }: { refId: string; selection: PopularSelection }) {
  // The same refId identifies the selection in the slip and in the button's test id, so both
  // follow from the event, market and selection ids.
  const { isSelectionActive, toggleSelection } = useSelection(refId);
  return (
    <OddsButton
      testID={`slip-odds-${refId}`}
      odds={selection.price}
      additionalText={selection.name.name}
      isLocked={selection.status !== SELECTION_STATUSES.OPEN}
      active={isSelectionActive}
      onPress={toggleSelection}
      buttonStyle={{ flex: 1 }}
    />
  );
}
