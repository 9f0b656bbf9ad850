import { act, fireEvent, screen } from '@testing-library/react-native';
import axios from 'axios';
import { FEATURES, useFeaturesStore } from '@/app/flags';
import { showRows } from '@/event-items/testing/showRows';
import { useModalsStore } from '@/kit/modals';
import { ModalProvider } from '@/ui/modal';
import { MyBetItemPropsProvider } from '../model/MyBetItemProps';
import { MyBetsPropsProvider } from '../model/MyBetsProps';
import { clearMyBetItems, pushMyBetItem, updateMyBetItem } from '../model/store';
import { slipWith } from '../testing/slipWith';
import { DetailsCashoutSection } from './CashoutSection';

const BET = '50001';
const WITH_TARGET = slipWith({
  bet: {
    autoCashoutConfigured: { autoCashoutConfigStatus: 'CONFIGURED', config: { targetAmount: 15 } },
  },
});

/** One for each request that is still unanswered. */
const requests: { answer: (data: unknown) => void; lose: () => void }[] = [];

const modalKeys = () => useModalsStore.getState().modals.map(({ key }) => key);
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const endBet = () =>
  act(() => updateMyBetItem(BET, { settlement: { status: 'TOTALLY_CASHED_OUT' } }));

async function press(testId: string, thenWaitMs = 1000) {
  fireEvent.press(screen.getAllByTestId(testId).at(-1)!);
  await wait(thenWaitMs);
}

beforeEach(() => {
  jest.useFakeTimers();
  axios.defaults.adapter = (config) =>
    new Promise((resolve, reject) =>
      requests.push({
        answer: (data) => resolve({ data, status: 200, statusText: '', headers: {}, config }),
        lose: () => reject(new Error('Network Error')),
      }),
    );
  useFeaturesStore.setState({ features: { [FEATURES.AUTO_CASHOUT_ENABLED]: 'true' } });
  pushMyBetItem(WITH_TARGET, 1);
  showRows(
    <>
      <MyBetsPropsProvider>
        <MyBetItemPropsProvider myBetId={BET}>
          <DetailsCashoutSection />
        </MyBetItemPropsProvider>
      </MyBetsPropsProvider>
      <ModalProvider />
    </>,
  );
});

afterEach(async () => {
  for (const request of requests.splice(0)) request.lose();
  await wait(1000);
  jest.useRealTimers();
});

test.each([
  [`cashoutButton-active-${BET}`, 'cashoutConfirmButton'],
  ['auto-cashout-card-delete-button', 'yes-turn-off-button'],
])('a double tap on %s does not answer its question', async (opener, yes) => {
  await press(opener, 300);
  await press(yes);
  expect(requests).toHaveLength(0);
  await press(yes);
  expect(requests).toHaveLength(1);
});

test('the modals of a target outlast a refetch, and close when the bet ends', async () => {
  await press('auto-cashout-button');
  await press('auto-cashout-card-delete-button');
  act(() => clearMyBetItems());
  act(() => pushMyBetItem(WITH_TARGET, 1));
  expect(modalKeys()).toEqual(['auto-cashout', 'turn-off-auto-cashout']);

  endBet();
  expect(modalKeys()).toEqual([]);
});

test.each([
  ['comes', { cashout: { cashoutAmount: '8.36' } }, ['cashout-success']],
  ['is lost', undefined, []],
])('the confirmation of a paid bet waits for the answer, which %s', async (_, reply, keys) => {
  await press(`cashoutButton-active-${BET}`);
  await press('cashoutConfirmButton');
  endBet();
  expect(modalKeys()).toEqual(['cashout-modal']);

  if (reply) requests[0]!.answer(reply);
  else requests[0]!.lose();
  await wait(0);
  expect(modalKeys()).toEqual(keys);
});
