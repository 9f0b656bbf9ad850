import { getLanguage } from '@/app/i18n';
import { getSportHierarchyDetailsData } from '@/hierarchy';
import { getMarketTypesData } from '@/offer/market-types';
import { REGISTERED_EVENTS_CATEGORIES } from '@/offer/registry';
import { NUMBER_OF_EVENTS_DISPLAYED } from '@/vocabulary';
import type { PlacedEvents } from '../event-place/events';
import { type EventPlace, generateEventPlace } from '../event-place/generateEventPlace';
import { type BaseMarketType, baseMarketTypesOf } from './markets-header/baseMarketTypes';
import { type LiveListSection, sectionsOf } from './sections';

interface LiveListFields {
  /** The ids of the competitions whose cards are folded away. */
  collapsed: ReadonlySet<string>;
  sections: LiveListSection[];
  baseMarketTypes: BaseMarketType[];
}

interface LiveListSlice extends LiveListFields {
  toggleCollapse: (competitionId: string) => void;
  /** For when the names of competitions or of markets arrive after the events. */
  regroup: () => void;
}

type State = EventPlace & LiveListSlice;

const defaultState = (): LiveListFields => ({
  collapsed: new Set(),
  sections: [],
  baseMarketTypes: [],
});

/** Walks all events, so it runs when one comes or goes, and never for a price or a score. */
const group = (events: PlacedEvents) => ({
  sections: sectionsOf(events, getSportHierarchyDetailsData()),
  baseMarketTypes: baseMarketTypesOf(events, getMarketTypesData(), getLanguage()),
});

export const [useLiveListStore, LiveListSubscriber] = generateEventPlace<LiveListSlice>({
  subscriptionId: 'liveList',
  category: REGISTERED_EVENTS_CATEGORIES.BASES_BY_PATH,
  subscriptionParams: { live: true, size: NUMBER_OF_EVENTS_DISPLAYED.ALL },
  clearOnChange: true,
  extraSlice: (set, get) => ({
    ...defaultState(),
    toggleCollapse(competitionId) {
      const collapsed = new Set(get().collapsed);
      if (!collapsed.delete(competitionId)) collapsed.add(competitionId);
      set({ collapsed });
    },
    regroup: () => set(group(get().data)),
  }),
  sideEffects: { onSet: group, onAdd: group, onDelete: group, onClear: defaultState },
});

export const liveListIsCollapsedSelector = (competitionId: string) => (state: State) =>
  state.collapsed.has(competitionId);

/** Without an answer yet. */
export const liveListIsLoadingSelector = (state: State) => !state.hasAnswer;

export const liveListBaseMarketTypesSelector = (state: State) => state.baseMarketTypes;
