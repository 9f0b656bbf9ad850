/*
 * Runs the offer pop-up against a test operator, with the real stores, modals and query client.
 * The tests watch two things: which modals are open, and whose turn it is in the queue of start-up
 * pop-ups. Stores and query client live outside React and so outlast a test, which is why they are
 * reset before each one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native/pure';
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { useFeaturesStore } from '@/app/flags';
import { moveMoney, type Outcome } from '@/app/money';
import { useNotificationQueueStore } from '@/app/popups';
import { clearModals, openModal, useModalsStore } from '@/kit/modals';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { eventually, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { ModalProvider } from '@/ui/modal';
import { ThemeProvider } from '@/ui/theme';
import { useCalendarStore } from '../calendar/calendarStore';
import { toCalendarDateKey } from '../calendar/localDays';
import { fetchOfferQueryFn } from '../model/fetchOffers';
import { useOfferAcceptanceStore } from './answeredOffers';
import { OfferAcceptanceProvider } from './OfferAcceptanceProvider';
import { openOfferModal } from './openOfferModal';

const operator = withOperator();
const KAROL = 107;
/** A sheet takes no press before it has come in. */
const SLIDE_MS = 400;

const turns = useNotificationQueueStore.getState;
/**
 * Compares modals by their `opening`, which lets a test tell whether the same modal is still there
 * or has been opened anew.
 */
const openings = () => useModalsStore.getState().modals.map(({ opening }) => opening);
const give = (offerValue: number) => operator.control.giveOffer({ id: KAROL, offerValue });

/**
 * Waits for the sheet to come in before the press, then gives the answer time to take effect.
 */
async function answer(testId: string) {
  await pause(SLIDE_MS);
  fireEvent.press(screen.getByTestId(testId));
  await pause(100);
}

function launch() {
  render(
    <QueryProvider>
      <OfferAcceptanceProvider />
      <ModalProvider />
    </QueryProvider>,
    { wrapper: ThemeProvider },
  );
}

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

beforeEach(async () => {
  clearModals();
  getQueryClient().clear();
  useOfferAcceptanceStore.setState({ acceptedOffers: {} });
  useNotificationQueueStore.setState({ queue: [], currentNotificationId: null });
  useFeaturesStore.setState({
    features: {
      bonusOffersAcceptanceEnabled: 'true',
      calendarEnabled: 'true',
      calendarOfferName: 'swiateczn',
    },
  });
  await signIn('karol');
});
afterEach(async () => {
  // The `pure` entry of the testing library does not clean up by itself, so the tree is unmounted
  // by hand.
  screen.unmount();
  getQueryClient().clear();
  expect(await operator.control.complaints()).toEqual([]);
});

test('offers wait for other pop-ups, open modals and payments, then come one by one', async () => {
  await give(5);
  await give(15);
  // Registered before the launch, so that this pop-up has its turn ahead of the offers.
  turns().register('regulations');
  launch();
  await eventually(() => expect(getQueryClient().isFetching()).toBe(0));
  await pause(50);
  expect(openings()).toEqual([]);

  const closeTutorial = openModal('tutorial-modal-onboarding', { content: 'Witaj w grze' });
  turns().markShown('regulations');
  await pause(50);
  // The one modal is the tutorial: the offers have their turn by now, but wait while anything else
  // is open.
  expect(openings()).toHaveLength(1);

  let pay = () => {};
  // A payment that stays pending until `pay` is called, which keeps money moving after the
  // tutorial has closed.
  const payment = new Promise<Outcome>((resolve) => (pay = () => resolve({ status: 'unknown' })));
  void moveMoney('deposit', { send: () => payment });
  closeTutorial();
  await pause(50);
  expect(openings()).toEqual([]);

  pay();
  await eventually(() => screen.getByText('Freebet 5'));
  await answer('offer-decline');
  await eventually(() => screen.getByText('Freebet 15'));
  await answer('offer-accept');
  // With both offers answered nothing is left to show, and the turn is passed on.
  await eventually(() => expect([openings(), turns().currentNotificationId]).toEqual([[], null]));
  // Only the accepted offer of 15 reaches the balance; the declined 5 does not.
  expect(await operator.control.balance({ id: KAROL })).toMatchObject({
    TURNOVER_BALANCE_FREEBET: 15,
  });
});

test('an offer without a name is headed by its kind', async () => {
  await give(5);
  const { queue } = await fetchOfferQueryFn('QUEUE');
  launch();
  // Opens the modal directly with the name removed, so that the title falls back to the text for
  // the offer's kind.
  openOfferModal({ ...queue[0]!, offerName: null });
  await eventually(() => screen.getByRole('heading', { name: 'Freebet' }));
});

test("today's gift does not pop up before the calendar opens it, nor again after", async () => {
  launch();
  await eventually(() => expect(getQueryClient().isFetching()).toBe(0));
  await pause(50);
  // The gift is in the queue but hidden by the calendar, so the provider sees no offer and gives
  // up its turn.
  expect([openings(), turns().currentNotificationId]).toEqual([[], null]);

  const { queue } = await fetchOfferQueryFn('QUEUE');
  // Opening the day makes the gift visible to the provider, while the modal opened next keeps it
  // busy.
  useCalendarStore.getState().openDay(KAROL, toCalendarDateKey(new Date()));
  openOfferModal(queue[0]!);
  const opened = openings();
  await eventually(() => expect(turns().currentNotificationId).toBe('bonusFreebets'));
  await pause(50);
  // The provider has the turn again, yet must not open a second modal over the one already showing
  // this gift.
  expect(openings()).toEqual(opened);
  await answer('offer-decline');
  // The answer was kept under the offer's id, so the provider does not bring the gift back once
  // the modal is gone.
  expect(openings()).toEqual([]);
});
