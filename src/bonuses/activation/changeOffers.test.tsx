import { act, fireEvent, render, screen } from '@testing-library/react-native/pure';
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { clearModals, useModalsStore } from '@/kit/modals';
import { useToastStore } from '@/kit/toasts';
import { eventually, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { ModalProvider } from '@/ui/modal';
import { ThemeProvider } from '@/ui/theme';
import { CancelOfferButton } from '../card/actionButtons';
import { transformOfferItem } from '../model/offerItem';
import { offerRecord } from '../testing/offerRecord';
import { activateOfferAsync, cancelOfferAsync } from './changeOffers';

const operator = withOperator();
const PATH = '/rest/kelvaro/offers/turnover';
const ACTIVATION = `${PATH}/balance/freebet/activate/503`;
const CANCELLATION = `${PATH}/balance/freebet/cancel/123`;
const WAITING = { isBonus: false, queueId: 503 };
const QUESTION = 'offer-cancel-confirmation';
/** A sheet takes no press before it has come in. */
const SLIDE_MS = 400;

async function press(testId: string) {
  await eventually(() => screen.getByTestId(testId));
  await pause(SLIDE_MS);
  fireEvent.press(screen.getByTestId(testId));
  await pause();
}

/** The next list of active free bets has one with no other ids than these. */
const listActive = (ids: object) =>
  operator.control.fail({
    path: `${PATH}/balance/freebet/2024-05-01`,
    body: { code: 200, data: { active: [{ ...ids, offerPlayerInfo: {}, customerId: 101 }] } },
  });

async function outcome() {
  const { TURNOVER_BALANCE_FREEBET: wallet } = await operator.control.balance({ id: 101 });
  const requests = await operator.control.requests();
  return {
    sent: requests
      .filter(({ method, path }) => method === 'POST' && path.startsWith(PATH))
      .map(({ path }) => path.split('/').slice(-2).join(' ')),
    wallet,
    toasts: useToastStore.getState().toasts.map(({ message }) => message),
    modals: useModalsStore.getState().modals.map(({ key }) => key),
  };
}

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

beforeEach(async () => {
  clearModals();
  useToastStore.setState({ toasts: [] });
  await signIn('jan');
  render(<ModalProvider />, { wrapper: ThemeProvider });
});
afterEach(async () => {
  screen.unmount();
  expect(await operator.control.complaints()).toEqual([]);
});

test('a switch cancels the running offer once, however often it is pressed', async () => {
  await operator.control.fail({ path: CANCELLATION, delay: 300 });
  const activation = activateOfferAsync(WAITING);
  await eventually(() => screen.getByTestId('offer-cancel-accept'));
  await pause(SLIDE_MS);
  const pressBoth = () => {
    fireEvent.press(screen.getByTestId('offer-cancel-accept'));
    fireEvent.press(screen.getByTestId('offer-cancel-close'));
  };
  // In one go, and again once the buttons show that they wait.
  act(pressBoth);
  pressBoth();

  expect(await activation).toBe(true);
  expect(await outcome()).toEqual({
    sent: ['activate 503', 'cancel 123', 'activate 503'],
    wallet: 10,
    toasts: ['vm_common:account.bonuses.toast.freebetActivateSuccess'],
    modals: [],
  });
});

test('a switch that only gets half way says that the old offer is gone', async () => {
  const activation = activateOfferAsync(WAITING);
  await eventually(() => screen.getByTestId('offer-cancel-accept'));
  await operator.control.fail({ path: ACTIVATION, code: 500 });
  await press('offer-cancel-accept');

  expect(await activation).toBe(false);
  expect(await outcome()).toMatchObject({
    wallet: 0,
    toasts: [expect.stringMatching(/^Poprzedni freebet jest już anulowany, ale nowego/)],
    modals: [],
  });
});

test('a lost answer is no failure', async () => {
  const queueId = await operator.control.giveOffer({ id: 107, offerValue: 5 });
  await signIn('karol');
  const offer = { isBonus: false, queueId };
  await operator.control.fail({
    path: `${PATH}/balance/freebet/activate/${queueId}`,
    drop: 'after',
  });
  expect(await activateOfferAsync(offer)).toBe(true);

  await operator.control.fail({ path: `${PATH}/balance/freebet/cancel/${queueId}`, drop: 'after' });
  const cancellation = cancelOfferAsync({ isBonus: false, offerId: queueId });
  await press('offer-cancel-accept');
  expect(await cancellation).toBe(true);
  expect(await outcome()).toMatchObject({
    toasts: ['vm_common:account.bonuses.toast.freebetActivateSuccess'],
    modals: [],
  });
});

test.each([{ offerId: 123 }, { turnoverBalanceFreebetId: 601 }])(
  'a running free bet that is listed with %j alone is cancelled by its card',
  async (ids) => {
    const offer = transformOfferItem(offerRecord(ids), false);
    screen.rerender(
      <>
        <CancelOfferButton offer={offer} />
        <ModalProvider />
      </>,
    );
    await press('offer-cancel');
    await press('offer-cancel-accept');
    await eventually(async () =>
      expect(await outcome()).toMatchObject({
        sent: [`cancel ${Object.values(ids)[0]}`],
        wallet: 0,
        modals: [],
      }),
    );
  },
);

test('a switch finds the running offer by whichever id it is listed with', async () => {
  await listActive({ turnoverBalanceFreebetId: 601 });
  const activation = activateOfferAsync(WAITING);
  await press('offer-cancel-accept');
  expect(await activation).toBe(true);
  expect(await outcome()).toMatchObject({ sent: ['activate 503', 'cancel 601', 'activate 503'] });
});

test('after a lost answer the offer is known again, though it has left the queue', async () => {
  await operator.control.fail({ path: ACTIVATION, drop: 'before' });
  await listActive({ offerId: 125 });
  expect(await activateOfferAsync({ ...WAITING, offerId: 125 })).toBe(true);
  expect(await outcome()).toMatchObject({ sent: ['activate 503'], modals: [] });
});

test('without an id of the running offer nothing is cancelled', async () => {
  const alreadyActive = { code: 500, messageKey: 'offer_exception_offer_already_active' };
  await operator.control.fail({ path: `${PATH}/bonus/activate/9`, ...alreadyActive });
  await signIn('karol');
  void activateOfferAsync({ isBonus: true, queueId: 9 });
  await press('offer-cancel-accept');
  void cancelOfferAsync({ isBonus: false, offerId: 0 });
  await press('offer-cancel-accept');

  expect(await outcome()).toMatchObject({
    sent: ['activate 9'],
    toasts: [expect.stringMatching(/anulować bonusu/), expect.stringMatching(/anulować freebetu/)],
    modals: [QUESTION, QUESTION],
  });
});

test('a bet in play keeps the offer, and its notice closes alone', async () => {
  await operator.control.addBet({
    id: 101,
    selections: [{ marketId: 'of#op:match:1001#1', selectionId: '1' }],
    walletType: 'BONUS',
  });
  const cancellation = cancelOfferAsync({ isBonus: true, offerId: 602 });
  await press('offer-cancel-accept');
  expect(await outcome()).toMatchObject({
    toasts: [],
    modals: [QUESTION, 'offer_exception_bet_in_play'],
  });

  await press('offer-in-play-close');
  expect(await outcome()).toMatchObject({ modals: [QUESTION] });
  await press('offer-cancel-close');
  expect(await cancellation).toBe(false);
});

test('two failures at a time each speak of their own offer', async () => {
  await operator.control.fail({ path: `${PATH}/bonus/activate/1`, code: 500, delay: 200 });
  await operator.control.fail({ path: `${PATH}/balance/freebet/activate/2`, code: 500 });
  await Promise.all([
    activateOfferAsync({ isBonus: true, queueId: 1 }),
    activateOfferAsync({ isBonus: false, queueId: 2 }),
  ]);
  expect((await outcome()).toasts).toEqual([
    expect.stringMatching(/aktywować freebetu/),
    expect.stringMatching(/aktywować bonusu/),
  ]);
});
