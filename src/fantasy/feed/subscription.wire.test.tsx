/*
 * Drives useFantasySubscription through two screens that share one store, and checks both what the
 * operator was asked and what the store then holds. The steps build on each other: flag off, flag
 * on, change of screen, dropped socket, and at last no screen in front.
 */
import { useFeaturesStore } from '@/app/flags';
import { QueryProvider } from '@/kit/query';
import { OfferProvider } from '@/offer/provider';
import { withOfferApp } from '@/offer/testing/offerApp';
import { createScreen } from '@/testing/createScreen';
import { eventually, mount, pause } from '@/testing/mount';
import type { FantasyCategory } from '@/vocabulary';
import { handleFantasyMessage } from './handleFantasyMessage';
import { useFantasyStore } from './store';
import { useFantasySubscription } from './useFantasySubscription';

const PATH = '/online-api/v1/offer/notifications';
const DERBY = 'fa#op:match:5002';
const HANDLERS = [handleFantasyMessage];

const { operator } = withOfferApp();

/**
 * Renders nothing; it only runs the hook inside a screen, so that the screen's focus decides
 * whether it asks.
 */
function Asker({ category }: { category?: FantasyCategory }) {
  useFantasySubscription(category);
  return null;
}

/**
 * The categories of the questions that the operator lists as subscribed at this moment.
 */
const asked = async () =>
  (await operator.control.subscriptions()).map(({ question }) => question.category);
const items = () => useFantasyStore.getState().items;
const categories = () => [
  ...new Set(
    items()
      .values()
      .map(({ category }) => category),
  ),
];

test('only the screen in front asks, once the flag has come, and again after a broken line', async () => {
  const [landing, list] = [createScreen(), createScreen(false)];
  await mount(
    <QueryProvider>
      <OfferProvider notificationHandlers={HANDLERS}>
        <landing.Screen>
          <Asker />
        </landing.Screen>
        <list.Screen>
          <Asker category="DERBY" />
        </list.Screen>
      </OfferProvider>
    </QueryProvider>,
  );
  // The connections must be up first, or the empty list of texts below would prove nothing about
  // the flag. The pause leaves time for a question that should not have been sent.
  await eventually(async () => expect(await operator.control.connections()).toHaveLength(3));
  await pause(20);
  expect(await operator.control.texts({ path: PATH })).toEqual([]);

  useFeaturesStore.setState({ features: { fantasyEnabled: 'true' } });
  await eventually(() => expect(categories()).toEqual(['CLASSICS', 'DERBY', 'PLAYERS']));

  // The new screen asks before the old one withdraws, which must not end the new question.
  list.focus();
  landing.blur();
  await eventually(() => expect(categories()).toEqual(['DERBY']));
  expect(await asked()).toEqual(['DERBY']);

  await operator.control.sockets({ action: 'drop', path: PATH });
  // The event changes after the drop, so its removal can reach the store only if the question was
  // asked again on a new connection.
  await operator.control.event({ id: DERBY, status: 'LIVE' });
  await eventually(() => expect(items().has(DERBY)).toBe(false));

  // Now neither screen has focus, so no question may be left.
  list.blur();
  await eventually(async () => expect(await asked()).toEqual([]));
});
