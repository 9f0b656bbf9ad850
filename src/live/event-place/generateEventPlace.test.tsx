/*
 * Drives generated lists from both ends: through the handler that a mounted Subscriber registers,
 * and through the store's own methods. The first test checks the order of replies and a change of
 * sport, the second what a restart keeps.
 */
import { act, render } from '@testing-library/react-native';
import { z } from 'zod';
import { useRegisterEventsStore } from '@/offer/registry';
import { eventId } from '@/offer/testing/records';
import { liveEvent, states } from '../testing/liveEvents';
import { generateEventPlace } from './generateEventPlace';

test('replies are applied in order, but none that was still waiting when the sport changed', () => {
  const [store, Subscriber] = generateEventPlace({
    subscriptionId: 'list',
    category: 'BASES_BY_PATH',
    clearOnChange: true,
    extraSlice: () => ({}),
  });
  const registration = () =>
    useRegisterEventsStore.getState().registry.get('BASES_BY_PATH')!.get('list')!;
  const held = () => [...store.getState().data.keys()];
  const { rerender } = render(<Subscriber data="soccer" />);

  act(() => {
    registration().onMessage(states({ 1: liveEvent(), 2: liveEvent() }), 'set');
    registration().onMessage(states({ 1: null }), 'delete');
  });
  expect(held()).toEqual([eventId(2)]);

  // A reply still queued at the rerender finds isAsking false after the effect's cleanup, so event
  // 3 is dropped. Event 2, already held, goes through clearOnChange.
  act(() => {
    registration().onMessage(states({ 3: liveEvent() }), 'set');
    rerender(<Subscriber data="tennis" />);
  });
  expect(held()).toEqual([]);
});

test('a list can keep its own fields over a restart, but never its events', () => {
  // Each call builds a new store under the same name, eventPlace-kept, and so plays the part of a
  // restart.
  const launch = () =>
    generateEventPlace<{ folded: ReadonlySet<string> }>({
      subscriptionId: 'kept',
      category: 'BASES_BY_PATH',
      extraSlice: () => ({ folded: new Set() }),
      persist: {
        version: 1,
        schema: z.object({ folded: z.array(z.string()).transform((ids) => new Set(ids)) }),
      },
    })[0];
  const store = launch();
  store.getState().set(states({ 1: liveEvent() }));
  // That write touched only data and hasAnswer, which the default pick blanks out, so no entry is
  // expected yet.
  expect(localStorage.getItem('eventPlace-kept')).toBeNull();

  store.setState({ folded: new Set(['cup', 'league']) });
  expect(launch().getState()).toMatchObject({
    data: new Map(),
    folded: new Set(['cup', 'league']),
  });
});
