/*
 * Runs the tab selector on plain flag objects and writes the result as one line of text, so that a
 * case checks the order, the absence and the disabling of tabs together.
 */
import { liveTabsSelector } from './liveTabs';

/**
 * Sport 1 is in both widget lists, 5 only in that of H2H, and 11 in neither but among those
 * without statistics.
 */
const ALL_ON = {
  streamEnabled: 'true',
  liveH2hTabEnabled: 'true',
  liveTournamentPreviewTabEnabled: 'true',
  enabledH2HWidgetSportIds: ['1', '5'],
  enabledTournamentPreviewWidgetSportIds: ['1'],
  disabledStatisticsSportIds: ['11'],
};
const FOOTBALL = { sportId: '1', hasStream: true, hasChat: true };

// Disabled tabs stand in brackets.
test.each([
  [ALL_ON, FOOTBALL, 'pitchTracker stream statistics h2h preview chat'],
  [{}, { ...FOOTBALL, hasChat: false }, 'pitchTracker statistics'],
  [ALL_ON, { ...FOOTBALL, sportId: '5' }, 'pitchTracker stream statistics h2h chat'],
  [
    { ...ALL_ON, liveH2hTabEnabled: 'false' },
    { ...FOOTBALL, hasStream: false },
    'pitchTracker (stream) statistics preview chat',
  ],
  [ALL_ON, { ...FOOTBALL, sportId: '11' }, 'pitchTracker stream (statistics) chat'],
])('case %#', (features, facts, expected) => {
  const tabs = liveTabsSelector(facts)({ features, customerId: null, isLoading: false });
  expect(tabs.map(({ id, isDisabled }) => (isDisabled ? `(${id})` : id)).join(' ')).toBe(expected);
});
