/*
 * Checks that the red cards drawn follow the count up to five, so that even 2 ** 40 renders a
 * handful of views.
 */
import { screen } from '@testing-library/react-native';
import { showRows } from '../testing/showRows';
import { EventBaseCompetitors } from './EventBaseCompetitors';

test.each([
  [2, 2],
  [2 ** 40, 5],
])('a count of %d red cards shows %d', (count, shown) => {
  const competitors = [{ id: 'c1', name: 'Iskra', homeAway: 'HOME' }];
  showRows(<EventBaseCompetitors competitors={competitors} homeRedCardsCount={count} />);
  expect(screen.getAllByTestId('red-card')).toHaveLength(shown);
});
