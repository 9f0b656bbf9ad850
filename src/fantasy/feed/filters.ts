import type { IdMap } from '@/kit/id-map';
import { filterByFilterTime } from '@/offer/event';
import type { Fixture } from '@/offer/records';
import { type EventID, FILTER_TIME_IDS, type FilterTimeId } from '@/vocabulary';
import type { FantasyItem } from './schemas';

export interface FantasyFilters {
  timeFilter: FilterTimeId;
  selectedCompetitionId: string | null;
  /** As it was typed. */
  searchText: string | null;
}

/** The ids to list, in order. Without filters it is the same list at every price, at no cost. */
export function fantasyApplyFilters(
  items: IdMap<FantasyItem>,
  { timeFilter, selectedCompetitionId, searchText }: FantasyFilters,
  now: Date,
): readonly EventID[] {
  const needle = searchText?.toLowerCase().trim();
  if (timeFilter === FILTER_TIME_IDS.ALL && !selectedCompetitionId && !needle) return items.keys();

  return items.keys().filter((id) => {
    const fixture = items.get(id)?.event.fixture;
    return (
      fixture &&
      filterByFilterTime(new Date(fixture.startTime ?? NaN), timeFilter, now) &&
      (!selectedCompetitionId || fixture.path?.competitionId === selectedCompetitionId) &&
      (!needle || matchesTextSearch(fixture, needle))
    );
  });
}

/** Only the event's name is searched, but in every language. */
function matchesTextSearch({ eventName }: Fixture, needle: string) {
  const names = [eventName?.name, ...Object.values(eventName?.localizedName ?? {})];
  return names.some((name) => name?.toLowerCase().includes(needle));
}
