import { getLanguage } from '@/app/i18n';
import { getSportHierarchyDetailsData } from '@/hierarchy';
import { createStore } from '@/kit/state';
import type { EventStates, LiveListAction } from '@/offer/live-list';
import { getMarketTypesData } from '@/offer/market-types';
import {
  eventsOf,
  type PlacedEvents,
  withEvents,
  withoutEvents,
  withUpdates,
} from '../event-place/events';
import { type BaseMarketType, baseMarketTypesOf } from './markets-header/baseMarketTypes';
import { type LiveListSection, sectionsOf } from './sections';

interface Fields {
  data: PlacedEvents;
  /** The server has answered, be it with no events. */
  hasAnswer: boolean;
  /** The ids of the competitions whose cards are folded away. */
  collapsed: ReadonlySet<string>;
  sections: LiveListSection[];
  baseMarketTypes: BaseMarketType[];
}

interface State extends Fields, Record<LiveListAction, (received: EventStates) => void> {
  clear: () => void;
  toggleCollapse: (competitionId: string) => void;
  /** For when the names of competitions or of markets arrive after the events. */
  regroup: () => void;
}

const EMPTY: Fields = {
  data: new Map(),
  hasAnswer: false,
  collapsed: new Set(),
  sections: [],
  baseMarketTypes: [],
};

/** Walks all events, so it runs when one comes or goes, and never for a price or a score. */
const grouped = (data: PlacedEvents) => ({
  data,
  sections: sectionsOf(data, getSportHierarchyDetailsData()),
  baseMarketTypes: baseMarketTypesOf(data, getMarketTypesData(), getLanguage()),
});

/** The live events of the active sport. */
export const useLiveListStore = createStore<State>((set, get) => ({
  ...EMPTY,
  set: (received) => set({ hasAnswer: true, ...grouped(eventsOf(received)) }),
  add: (received) => set({ hasAnswer: true, ...grouped(withEvents(get().data, received)) }),
  delete: (received) => set(grouped(withoutEvents(get().data, received))),
  update(received) {
    const data = withUpdates(get().data, received);
    set(data.size < get().data.size ? grouped(data) : { data });
  },
  clear: () => set(EMPTY),
  toggleCollapse(competitionId) {
    const collapsed = new Set(get().collapsed);
    if (!collapsed.delete(competitionId)) collapsed.add(competitionId);
    set({ collapsed });
  },
  regroup: () => set(grouped(get().data)),
}));

export const liveListIsCollapsedSelector = (competitionId: string) => (state: State) =>
  state.collapsed.has(competitionId);

/** Without an answer yet. */
export const liveListIsLoadingSelector = (state: State) => !state.hasAnswer;

export const liveListBaseMarketTypesSelector = (state: State) => state.baseMarketTypes;
