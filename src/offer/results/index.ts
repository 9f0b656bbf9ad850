export {
  useEventResultsStore,
  useEventResultsStoreWithEq,
  type EventResults,
} from './eventResultsStore';
export {
  eventResultsUpdateDeltaSelector,
  eventResultsDataSelector,
  eventResultsFixturesIdsByCompetitionIdSelector,
  eventResultsUniqueLiveCompetitionIdsBySportIdSelector,
  eventResultsLiveEventDataByCompetitionIdSelector,
  eventResultsTvChannelSelector,
  eventResultsSportRadarStreamActiveSelector,
  eventResultsTvChannelActiveSelector,
} from './selectors';
