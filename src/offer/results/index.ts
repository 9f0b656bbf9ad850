export { useEventResultsStore, useEventResultsStoreWithEq } from './eventResultsStore';
export {
  eventResultsUpdateDeltaSelector,
  eventResultsDataSelector,
  eventResultsFixturesIdsByCompetitionIdSelector,
  eventResultsLiveCompetitionsSelector,
  type LiveCompetition,
  eventResultsTvChannelSelector,
  eventResultsSportRadarStreamActiveSelector,
  eventResultsTvChannelActiveSelector,
} from './selectors';
