// oxfmt-ignore
import { recordRenders } from '@/event-items/testing/recordRenders'; // Before the renderer loads.
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { EventDataProvider } from '@/event-items';
import { showRows } from '@/event-items/testing/showRows';
import { line, marketType } from '@/markets/testing/lines';
import { showMarkets } from '@/markets/testing/showMarkets';
import type { Fixture } from '@/offer/records';
import { eventId, item, name } from '@/offer/testing/records';
import { FantasyEventHeader } from './FantasyEventHeader';
import { FantasyMarkets } from './FantasyMarkets';
import { FantasyPlayersEventHeader } from './FantasyPlayersEventHeader';
import { FantasyTimerComponent } from './FantasyTimer';

const NOW = Date.parse('2030-01-01T12:00:00Z');

const inSeconds = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();
const page = (fixture: Fixture, children: ReactNode) => (
  <EventDataProvider event={item(1, { fixture })}>{children}</EventDataProvider>
);
const timerAt = (startTime: string | null) => page({ startTime }, <FantasyTimerComponent />);
const expectTimer = (text: string) =>
  expect(screen.getAllByTestId('fantasy-timer')[0]).toHaveTextContent(text);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

describe('the countdown', () => {
  test.each([
    [inSeconds(76 * 3600 + 306), '76godz.:05min:06sek.'],
    [inSeconds(61), '00godz.:01min:01sek.'],
    [inSeconds(60), '60sek.'],
    [inSeconds(7.9), '7sek.'],
    [inSeconds(-5), '0sek.'],
    ['soon', '0sek.'],
    [null, '0sek.'],
  ])('to %s reads %s', (startTime, text) => {
    showRows(timerAt(startTime));
    expectTimer(text);
  });

  test('a tick renders only the value that changes', () => {
    showRows(timerAt(inSeconds(3630)));
    const rendered = recordRenders(() => act(() => jest.advanceTimersByTime(1000)));
    expect(rendered.filter((one) => one.startsWith('Fantasy'))).toEqual([
      'FantasyTimer',
      'FantasyTimerElement',
    ]);
  });

  test('follows the clock over a pause, stops at the start, and runs again when that is put off', () => {
    showRows(timerAt(inSeconds(600)));
    jest.setSystemTime(NOW + 590_000);
    act(() => jest.advanceTimersByTime(1000));
    expectTimer('9sek.');

    act(() => jest.advanceTimersByTime(9000));
    expectTimer('0sek.');
    expect(jest.getTimerCount()).toBe(0);

    screen.rerender(timerAt(inSeconds(900)));
    act(() => jest.advanceTimersByTime(1000));
    expectTimer('00godz.:04min:59sek.');
  });
});

test('the prices lock as the countdown ends, though the feed still has them open', () => {
  const event = item(1, { fixture: { startTime: inSeconds(2) }, markets: [line('1')] });
  const markets = <FantasyMarkets eventId={eventId(1)} sportId="1" />;
  showMarkets(<EventDataProvider event={event}>{markets}</EventDataProvider>, event, [
    marketType('1'),
  ]);
  const prices = () => screen.getAllByTestId(/^marketSelectionRowOddsButton/);

  for (const price of prices()) expect(price).toBeEnabled();
  act(() => jest.advanceTimersByTime(2000));
  for (const price of prices()) expect(price).toBeDisabled();
});

describe('the sides', () => {
  const nodes = { sportNodeId: 's', categoryNodeId: 'c', competitionNodeId: 'l' };
  const real = { ...nodes, eventName: name('Real') };

  test.each([
    ['its id', { sourceHomeEventId: null }],
    ['its category', { sourceHomeEvent: { ...real, categoryNodeId: '' } }],
    ['its competition', { sourceHomeEvent: { ...real, competitionNodeId: null } }],
  ])('each opens its real fixture, unless that lacks %s', (_, lack) => {
    const extraInfo = {
      sourceHomeEventId: eventId(7),
      sourceHomeEvent: real,
      sourceAwayEventId: eventId(8),
      sourceAwayEvent: real,
      ...lack,
    };
    const router = showRows(page({ extraInfo }, <FantasyEventHeader />));
    for (const link of screen.getAllByText('Real')) fireEvent.press(link);

    expect(router.mock.calls).toMatchObject([
      [
        {
          path: { mobile: 'dashboard/fantasy/fantasyPrematch' },
          params: { ...nodes, eventId: eventId(8) },
        },
      ],
    ]);
  });

  test('a player has a label for each part of the name', () => {
    const competitors = [
      { id: 'p1', name: name('Nowak, Jan'), homeAway: 'HOME' },
      { id: 'p2', name: name('Duarte'), homeAway: 'AWAY' },
    ];
    showRows(page({ competitors }, <FantasyPlayersEventHeader />));
    const textsOf = (id: string) => screen.getAllByTestId(id).map((label) => label.props.children);

    expect(textsOf('first-name-label-text')).toEqual(['Jan', 'Duarte']);
    expect(textsOf('last-name-label-text')).toEqual(['Nowak']);
  });
});
