import { createStore } from '@/kit/state';

export interface ActiveSport {
  /** The name of the sport's icon on the content server. */
  icon: string;
  /** The sport's node id; empty when the screen does not know it. */
  path: string;
}

interface SportsTabState {
  activeSport: ActiveSport | null;
  setActiveSport: (activeSport: ActiveSport | null) => void;
}

/** The sport being browsed, whose icon the sports tab shows. */
export const useNavigationBottomSports = createStore<SportsTabState>((set) => ({
  activeSport: null,
  setActiveSport: (activeSport) => set({ activeSport }),
}));

export const navigationBottomSportsSportIconSelector = (state: SportsTabState) =>
  state.activeSport?.icon;

export const navigationBottomPathSelector = (state: SportsTabState) => state.activeSport?.path;
