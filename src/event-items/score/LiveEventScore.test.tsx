/*
 * Checks which score columns each sport shows, and in what order and colours, by rendering the
 * real component over a made-up event. Each case goes through `popular` and `score` into the
 * providers, and the rendered texts are read back as one string.
 */
import { screen } from '@testing-library/react-native';
import { EventProvider } from '@/offer/event';
import type { PopularEvent } from '@/offer/popular';
import type { MatchInfo } from '@/offer/records';
import { Colors } from '@/ui/theme';
import { SPORT_IDS } from '@/vocabulary';
import { EventDataProvider } from '../row-data';
import { popular, score } from '../testing/events';
import { showRows } from '../testing/showRows';
import { LiveEventScore } from './LiveEventScore';

function showScore(event: PopularEvent) {
  showRows(
    <EventProvider eventId="">
      <EventDataProvider popularEvent={event}>
        <LiveEventScore />
      </EventDataProvider>
    </EventProvider>,
  );
}

/**
 * The pattern matches a column's title and, as their ids extend the title's, both of its scores. A
 * column therefore reads as title, upper score, lower score: "P1 1 1".
 */
const columns = () =>
  screen
    .queryAllByTestId(/ScoreTitle/)
    .map(({ props }) => props.children)
    .join(' ');

// oxfmt-ignore
test.each<[keyof typeof SPORT_IDS, Partial<MatchInfo>, string]>([
  ['SOCCER', {}, ''],
  ['SOCCER', score([2, 1], [[1, 1], [0, 0, 'OVERTIME'], [1, 0, 'PENALTIES']]), 'P1 1 1 Dog. 0 0 Karne 1 0 Mecz 2 1'],
  ['BASKETBALL', score([20, 18], [[20, 18]]), 'K1 20 18 Mecz 20 18'],
  ['TENNIS', score([1, 0], [[6, 2], [1, 1, 'OVERTIME']], [50, 40]), 'Gem A 40 S1 6 2 S2 1 1 Mecz 1 0'],
  ['TENNIS', score([0, 0], [], [15, 0]), 'Mecz 0 0'],
  ['DARTS', score([0, 0], [[1, 2]], [50, 301]), 'Leg 50 301 S1 1 2 Mecz 0 0'],
  ['BASEBALL', score([3, 1], [[1, 0], [2, 1]]), 'I2 2 1 Mecz 3 1'],
  ['PADEL', score([0, 0], [[3, 4]]), '1 3 4 Mecz 0 0'],
  ['CRICKET', score([7, 9], [[7, 9]]), 'Mecz 7 9'],
  ['GOLF', score([0, 0]), ''],
])('the columns of %s', (sport, matchInfo, expected) => {
  showScore(popular(1, { sportId: SPORT_IDS[sport], matchInfo }));
  expect(columns()).toBe(expected);
});

test('scores stand in the order of the names, while the mark compares home with away', () => {
  const competitors = [...popular(1).fixture.competitors].reverse();
  // With the competitors reversed the away side is on top, so 2:1 reads "1 2".
  const matchInfo = { ...score([2, 1], [[2, 1]]), matchInfoDetails: { server: 2 } };
  showScore(popular(1, { fixture: { competitors }, matchInfo }));

  expect(columns()).toBe('P1 1 2 Mecz 1 2');
  // The upper score is the lit one although it is the smaller, because home leads. The serving dot
  // keeps to side 2 as given and is not swapped with the names.
  expect(screen.getByTestId('fullScoreTitleFirst')).toHaveStyle({ color: Colors.brandYellow });
  expect(screen.getByTestId('periodScoreTitle1Second')).toHaveStyle({ color: Colors.dark100 });
  expect(screen.getByTestId('serving.2')).toBeOnTheScreen();
});
