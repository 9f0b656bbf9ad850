/*
 * Checks the row of live event cards while scores arrive one by one. The store first gets the
 * score of the other event and then that of the shown one, and the order of the cards is compared
 * after each step.
 */
import { act, screen } from '@testing-library/react-native';
import { showRows } from '@/event-items/testing/showRows';
import { useEventResultsStore } from '@/offer/results';
import { eventId, item } from '@/offer/testing/records';
import { CompetitionEvents } from './CompetitionEvents';

const [SHOWN, OTHER] = [1, 2];

const receiveScore = (number: number) =>
  act(() =>
    useEventResultsStore.getState().setEventResults([
      {
        eventId: eventId(number),
        fixture: item(number).event.fixture!,
        matchInfo: { eventStatus: 'LIVE' },
      },
    ]),
  );
/**
 * Cards are cut down to their bare event id while the loader keeps its name, so one list tells
 * both the order and who is still waiting.
 */
const cards = () =>
  screen
    .queryAllByTestId(/^liveEventHeaderItem|^datapreview-loader/)
    .map(({ props }) => String(props.testID).replace('liveEventHeaderItem', ''));

// The store outlives a test: without this the second case would begin with both scores.
afterEach(() => act(() => useEventResultsStore.getState().clearEventResults()));

test.each([
  { isOutright: false, before: ['datapreview-loader', eventId(OTHER)] },
  { isOutright: true, before: [eventId(OTHER)] },
])(
  'until the score of the shown event comes, its place is kept: not if outright is $isOutright',
  ({ isOutright, before }) => {
    receiveScore(OTHER);
    showRows(
      <CompetitionEvents eventId={eventId(SHOWN)} competitionId="league" isOutright={isOutright} />,
    );
    expect(cards()).toEqual(before);
    receiveScore(SHOWN);
    expect(cards()).toEqual([SHOWN, OTHER].map(eventId));
  },
);
