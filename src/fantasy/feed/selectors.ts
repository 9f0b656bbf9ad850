/*
 * Reads the fantasy store for the components: the filtered list, single events, the filters in
 * force, the leagues on offer and the cells of the grid. Where an id, category or language is
 * needed, the outer call fixes it and the function it returns takes the state. Several of these
 * functions build a new array on each run, so a component that takes such an array directly reads
 * it through useFantasyStoreWithEq, while primitives and held objects go through the plain hook.
 */
import type { Language } from '@/app/i18n';
import { type Fixture, getLocalizedName } from '@/offer/records';
import { type EventID, FILTER_TIME_IDS } from '@/vocabulary';
import type { Category } from '../categories';
import { fantasyApplyFilters } from './filters';
import type { FantasyState as State } from './store';

// The list

export const fantasyIdsSelector =
  (now: Date) =>
  ({ items, filters }: State) =>
    fantasyApplyFilters(items, filters, now);

/** Before either the list or the grid has come. @public */
export const fantasyIsLoadingSelector = ({ items, grid }: State) => !grid && items.size === 0;

export const fantasyHasFiltersSelector = ({ filters }: State) =>
  filters.timeFilter !== FILTER_TIME_IDS.ALL ||
  Boolean(filters.selectedCompetitionId || filters.searchText);

export const fantasyItemSelector = (eventId: EventID) => (state: State) => state.items.get(eventId);

export const fantasyEventNameSelector =
  (eventId: EventID, language: Language) =>
  ({ items, grid }: State) => {
    // The list comes first, then the columns of the grid. The grid is needed because startCategory
    // drops list items of other categories but leaves the grid alone, so an event may be held only
    // there.
    const event =
      items.get(eventId)?.event ??
      Object.values(grid ?? {})
        .flat()
        .find(({ id }) => id === eventId);
    return getLocalizedName(event?.fixture.eventName, language);
  };

// Its filters

export const fantasyTimeFilterSelector = ({ filters }: State) => filters.timeFilter;

export const fantasySearchTextSelector = ({ filters }: State) => filters.searchText ?? '';

export const fantasyIsSearchTextSelector = ({ filters }: State) => Boolean(filters.searchText);

export const fantasySelectedCompetitionIdSelector = ({ filters }: State) =>
  filters.selectedCompetitionId;

/** Null too when the last event of the chosen league has gone. */
export const fantasySelectedCompetitionNameSelector =
  (language: Language) =>
  ({ items, filters: { selectedCompetitionId } }: State) => {
    if (!selectedCompetitionId) return null;
    for (const id of items.keys()) {
      const path = items.get(id)?.event.fixture.path;
      if (path?.competitionId === selectedCompetitionId) return competitionNameOf(path, language);
    }
    return null;
  };

/** The leagues of all held events, whatever the filters say. */
export const fantasyUniqueCompetitionsSelector =
  (language: Language) =>
  ({ items }: State) => {
    const names = new Map<string, string>();
    for (const { event } of items.values()) {
      const { path } = event.fixture;
      const name = competitionNameOf(path, language);
      // The first name found for an id wins, and leagues come in the order of their first event:
      // events of leagues 7, 3, 7 give 7, then 3. An event without a league id or name adds
      // nothing.
      if (path?.competitionId && name && !names.has(path.competitionId)) {
        names.set(path.competitionId, name);
      }
    }
    return [...names].map(([competitionId, competitionName]) => ({
      competitionId,
      competitionName,
    }));
  };

// The grid

export const fantasyGridIdsSelector = (category: Category) => (state: State) =>
  state.grid?.[category].map(({ id }) => id) ?? [];

/** The two sides of a cell, by their place in the event and not by their home or away mark. */
export const fantasyGridSidesSelector =
  (eventId: EventID, category: Category, language: Language) => (state: State) => {
    // Without a grid or a matching event this is undefined, and the result is still two sides with
    // undefined id and name, so a cell keeps its two rows.
    const competitors = state.grid?.[category].find(({ id }) => id === eventId)?.fixture
      .competitors;
    return [competitors?.[0], competitors?.[1]].map((side) => ({
      id: side?.id,
      name: side?.name.localizedName?.[language] ?? side?.name.name,
    }));
  };

/**
 * The name may be a plain string, used as it is in each language, or a record that has to be
 * localized.
 */
function competitionNameOf(path: Fixture['path'], language: Language) {
  const name = path?.competitionName;
  return typeof name === 'string' ? name : getLocalizedName(name, language);
}
