import { deepEqual } from 'fast-equals';
import { createStore } from '@/kit/state';
import { isRacingVirtualSport } from '@/vocabulary';
import type { VirtualSeason } from './season/schemas';

/** An events question that the server has answered. Its events lie in the offer store. */
export interface AnsweredList {
  subId: string;
  path: string;
  virtualGroup?: string;
}

interface VirtualSportsData {
  activeSportPath: string | null;
  /** A whole path; from a link, only the competition's node id. */
  activeCompetitionPath: string | null;
  /** A round's id or a race's name. While it names none on offer, the first is shown. */
  activeRoundId: string | null;
  season: VirtualSeason | null;
  /** The competition that `season` belongs to. */
  competitionPath: string | null;
  /** The competition of which the server said that it has no season. */
  seasonlessPath: string | null;
  answeredList: AnsweredList | null;
}

export interface VirtualSportsState extends VirtualSportsData {
  setActiveSportPath: (path: string) => void;
  setActiveCompetitionPath: (path: string) => void;
  initActiveNodes: (sportPath: string, competitionPath: string | null) => void;
  setActiveRoundId: (id: string | null) => void;
  setSeason: (path: string, season: VirtualSeason) => void;
  updateSeasonRounds: (path: string, season: VirtualSeason) => void;
  removeSeason: (path: string) => void;
  noteNoSeason: (path: string) => void;
  clearSeason: () => void;
  setAnsweredList: (list: AnsweredList | null) => void;
}

const initialState: VirtualSportsData = {
  activeSportPath: null,
  activeCompetitionPath: null,
  activeRoundId: null,
  season: null,
  competitionPath: null,
  seasonlessPath: null,
  answeredList: null,
};

/** In memory only: the customer's choices last until the app ends. */
export const useVirtualSportsStore = createStore<VirtualSportsState>((set, get) => {
  /** Every change of the round tabs leads back to the first. Races have tabs of their own. */
  function putSeason(competitionPath: string | null, season: VirtualSeason | null) {
    const { activeSportPath, activeRoundId, season: before } = get();
    const keepsRound =
      isRacingVirtualSport(activeSportPath) || deepEqual(tabFactsOf(before), tabFactsOf(season));
    set({
      competitionPath,
      season,
      seasonlessPath: null,
      activeRoundId: keepsRound ? activeRoundId : null,
    });
  }

  function initActiveNodes(activeSportPath: string, activeCompetitionPath: string | null) {
    const { activeSportPath: before, activeRoundId } = get();
    const leavesRaces = isRacingVirtualSport(before) && before !== activeSportPath;
    set({
      activeSportPath,
      activeCompetitionPath,
      activeRoundId: leavesRaces ? null : activeRoundId,
    });
  }

  return {
    ...initialState,
    initActiveNodes,
    setActiveSportPath: (path) => initActiveNodes(path, null),
    setActiveCompetitionPath: (activeCompetitionPath) => set({ activeCompetitionPath }),
    setActiveRoundId: (activeRoundId) => set({ activeRoundId }),
    setSeason: putSeason,
    updateSeasonRounds(path, season) {
      if (path === get().competitionPath) putSeason(path, season);
    },
    removeSeason(path) {
      if (path !== get().competitionPath) return;
      putSeason(null, null);
      set({ seasonlessPath: path });
    },
    noteNoSeason: (seasonlessPath) => set({ seasonlessPath }),
    clearSeason: () => putSeason(null, null),
    setAnsweredList: (answeredList) => set({ answeredList }),
  };
});

function tabFactsOf(season: VirtualSeason | null) {
  return season?.rounds.map(({ roundId, name, startTime }) => ({ roundId, name, startTime }));
}
