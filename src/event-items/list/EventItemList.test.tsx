import { act, fireEvent, screen } from '@testing-library/react-native';
import { betSlipRefIdsSelector, useBetSlipStore } from '@/betslip/model';
import { setBaseMarkets } from '@/offer/configuration';
import { dispatch, pushEventItem, setFeedStatuses } from '@/offer/store';
import { eventId, item, market, name } from '@/offer/testing/records';
import { showRows } from '../testing/showRows';
import { EventItemList } from './EventItemList';

const RACE = eventId(1);

test('a race has a row for each runner, with its name and its one button', () => {
  const source = { providerId: 'p1', subProviderId: 'a' };
  const selections = ['Azor', 'Burek'].map((dog, index) => ({
    id: String(index + 1),
    name: name(dog),
    price: index + 2,
    isActive: true,
  }));
  const markets = [market('600', [], { selections, oddsSource: source })];
  const fixture = { path: { sportId: '90002', sportNodeId: 'virtual-dogs' } };
  setBaseMarkets([{ marketId: '600', sportId: '90002', active: true, orderNumber: 1 }]);
  dispatch(pushEventItem(item(1, { markets, fixture, mn: 3 })));

  const router = showRows(
    <EventItemList
      racingItems={selections.map(({ id }) => ({ eventId: RACE, selectionId: id }))}
    />,
  );
  expect(screen.getAllByTestId('odds-button-padlock')).toHaveLength(2);

  act(() => dispatch(setFeedStatuses({ feedStatuses: [{ source, isOk: true }] })));
  expect(screen.getAllByTestId(/^selection\./)).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', { name: 'Burek 3.00' }));
  expect(betSlipRefIdsSelector(useBetSlipStore.getState())).toEqual([`${RACE}.${RACE}#600.2`]);
  expect(screen.queryByTestId(`activeBadgeGradient-${RACE}`)).toBeNull();
  expect(router).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Azor'));
  expect(router).toHaveBeenCalledTimes(1);
});
