/*
 * Renders rows from records put into the offer store, then checks what they show and what a press
 * does. Records are dispatched before `showRows`; those sent afterwards go through `act`, so that
 * the mounted rows have updated before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { betSlipRefIdsSelector, useBetSlipStore } from '@/betslip/model';
import { setBaseMarkets } from '@/offer/configuration';
import { EventProvider } from '@/offer/event';
import { dispatch, pushEventItem, setFeedStatuses } from '@/offer/store';
import { eventId, item, market, name } from '@/offer/testing/records';
import { BaseEvent } from '../card/BaseEvent';
import { showRows } from '../testing/showRows';
import { EventItemDataProvider } from './EventItemDataProvider';
import { EventItemList } from './EventItemList';

const RACE = eventId(1);

test('a race has a row for each runner, with its name and its one button', () => {
  const source = { providerId: 'p1', subProviderId: 'a' };
  // Azor gets id 1 and price 2, Burek id 2 and price 3. The button name `Burek 3.00` and the `.2`
  // that ends the bet slip reference below come from here.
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
  // The source has no feed status yet, so both buttons are locked until the status sent next
  // reports it as working.
  expect(screen.getAllByTestId('odds-button-padlock')).toHaveLength(2);

  act(() => dispatch(setFeedStatuses({ feedStatuses: [{ source, isOk: true }] })));
  expect(screen.getAllByTestId(/^selection\./)).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', { name: 'Burek 3.00' }));
  expect(betSlipRefIdsSelector(useBetSlipStore.getState())).toEqual([`${RACE}.${RACE}#600.2`]);
  expect(screen.queryByTestId(`activeBadgeGradient-${RACE}`)).toBeNull();
  // A press on the odds must only reach the bet slip. The press on the runner's name that follows
  // is the one that navigates.
  expect(router).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Azor'));
  expect(router).toHaveBeenCalledTimes(1);
});

test.each([
  ['a match', 'virtual-football', ['0', '1']],
  // The feed counts it as 0:0.
  ['a race', 'virtual-dogs', []],
])(
  '%s in play has its clock in place of the start time, and the score if it has one',
  (_, sportNodeId, score) => {
    const fixture = { isLive: true, isVirtual: true, path: { sportId: '90001', sportNodeId } };
    // Both cases get the same clock and the same score. The time 16:00 shows as 16', and 0:1 gives
    // the match the titles 0 and 1, while the race must show no score at all.
    const matchInfo = {
      eventStatus: 'LIVE' as const,
      matchTime: { time: '16:00' },
      matchScore: { homeScore: 0, awayScore: 1 },
    };
    dispatch(pushEventItem(item(2, { fixture, matchInfo })));
    showRows(<EventItemList eventIds={[eventId(2)]} />);

    expect(screen.getByTestId('matchTime')).toHaveTextContent("• 16'");
    expect(screen.queryByTestId(/^eventDateTime/)).toBeNull();
    const scores = screen.queryAllByTestId(/^fullScoreTitle(First|Second)/);
    expect(scores.map(({ props }) => String(props.children))).toEqual(score);
  },
);

test('until its names come from the dictionary, a match takes bets in a list but not on a card', () => {
  const source = { providerId: 'p1', subProviderId: 'a' };
  // Sends the whole event again under the same id. `fields` is spread last into its one selection,
  // so a later call can add the name to rows that are already mounted.
  function receive(fields: object) {
    const selections = [{ id: '1', price: 2, isActive: true, ...fields }];
    const markets = [market('1', [], { selections, oddsSource: source })];
    dispatch(pushEventItem(item(3, { markets })));
  }
  setBaseMarkets([{ marketId: '1', sportId: '1', active: true, orderNumber: 1 }]);
  dispatch(setFeedStatuses({ feedStatuses: [{ source, isOk: true }] }));
  receive({});
  showRows(
    <>
      <EventItemList eventIds={[eventId(3)]} />
      <EventProvider eventId={eventId(3)} isPopular>
        <EventItemDataProvider>
          <BaseEvent />
        </EventItemDataProvider>
      </EventProvider>
    </>,
  );
  // Both rows show the same event, so the query finds two buttons in render order: the list's
  // first, then the card's. Hence `[false, true]` means that only the card is still waiting for
  // the name.
  const areDisabled = () =>
    screen.getAllByTestId('selection.1').map(({ props }) => props.accessibilityState.disabled);
  expect(areDisabled()).toEqual([false, true]);
  act(() => receive({ name: name('Iskra') }));
  expect(areDisabled()).toEqual([false, false]);
});
