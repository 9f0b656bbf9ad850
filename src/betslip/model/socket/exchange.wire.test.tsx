import { useFeaturesStore } from '@/app/flags';
import { translate } from '@/app/i18n';
import { setBackground } from '@/kit/background';
import { useToastStore } from '@/kit/toasts';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { useSetBetSlipParams } from '../bet-builder/shownEvent';
import { useBetBuilderStore } from '../bet-builder/store';
import {
  useBetBuilderOfTheDayErrorsStore,
  useBetBuilderOfTheDayStore,
} from '../builder-of-the-day/store';
import { betSlipPlaceLockSelector } from '../placing/placeLock';
import { betSlipSelectionSelector } from '../selections/selectors';
import { useSelection } from '../selections/useSelection';
import { useBetSlipStore } from '../slip/store';
import { match, pick } from '../testing/play';
import { BetSlipWebSocketProvider } from './BetSlipWebSocketProvider';

const operator = withOperator();
const path = '/online-api/v1/bet-slip';
const slip = useBetSlipStore.getState;
const [HOME, OTHER] = [pick(1001), pick(1002)];

const asked = (number: number) =>
  `{"eventId":"of#op:match:${number}","marketId":"of#op:match:${number}#1","selectionId":"1"}`;
const question = (type: string, numbers: number[], stake = '10.00') =>
  `{"subscriptionId":"${slip().betSlipSubId}","type":"Q_CALCULATE","bet":{"type":"${type}","selections":[${numbers.map(asked).join()}]},"walletType":"REAL_MONEY","currency":"PLN","stake":"${stake}"}`;
const withdrawal = (id: string) =>
  `{"type":"Q_UNSUBSCRIBE","unsubFrom":"Q_CALCULATE","subscriptionId":"${id}"}`;
const placeable = () => eventually(() => expect(betSlipPlaceLockSelector(slip())).toBeNull());

let textsSeen = 0;

/** Exactly these texts have gone out since the last look. */
async function expectSent(...expected: string[]) {
  await pause();
  await eventually(async () => {
    const texts = await operator.control.texts({ path });
    expect(texts.slice(textsSeen).map(({ text }) => text)).toEqual(expected);
  });
  textsSeen += expected.length;
}

async function open() {
  const tree = await mount(<BetSlipWebSocketProvider />);
  await expectSent(withdrawal(slip().betSlipSubId));
  return tree;
}

beforeEach(() => {
  textsSeen = 0;
  slip().clearBetSlip();
  forgetRecordedCalls();
});
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('add, change, remove and clear each send one text, and replies send none', async () => {
  await open();
  slip().toggleSelection(HOME);
  await expectSent(question('single', [1001]));
  slip().toggleSelection(OTHER);
  await expectSent(question('accumulator', [1001, 1002]));
  await placeable();

  slip().changeStake('12.5');
  await expectSent(question('accumulator', [1001, 1002], '12.50'));
  await eventually(() => expect(slip().betSlipTotal.totalStake).toBe(12.5));

  slip().changeFocusedInput('stake');
  slip().changeSettings('betSlipAcceptedOdds', 'ALL');
  await expectSent();
  slip().removeSelection(HOME);
  await expectSent(question('single', [1002], '12.50'));

  const lastId = slip().betSlipSubId;
  slip().clearBetSlip();
  await expectSent(withdrawal(lastId));
  expect(await operator.control.subscriptions({ path })).toEqual([]);
});

test('prices and suspensions follow the market', async () => {
  await open();
  slip().toggleSelection(HOME);
  await placeable();
  await operator.control.market({ id: `${match(1001)}#1`, selectionId: '1', price: 2.5 });
  await eventually(() => expect(betSlipSelectionSelector(HOME)(slip())?.price).toBe(2.5));
  expect(slip().betSlipTotal.maxPotentialReturnAfterTax).toBe(22);
  await operator.control.market({ id: `${match(1001)}#1`, state: 'SUSPENDED' });
  await eventually(() => expect(betSlipPlaceLockSelector(slip())).toBe('suspended'));
});

test('after a dropped connection the slip of that moment is asked about, once', async () => {
  await open();
  slip().toggleSelection(HOME);
  await expectSent(question('single', [1001]));
  await operator.control.sockets({ action: 'drop', path });
  await expectSent(question('single', [1001]));

  await operator.control.sockets({ action: 'drop', path });
  slip().toggleSelection(OTHER);
  await pause();
  slip().changeStake('5');
  expect(betSlipPlaceLockSelector(slip())).toBe('unpriced');
  await expectSent(question('accumulator', [1001, 1002], '5.00'));
  await placeable();
});

test('the background closes the socket, the return asks again, the end withdraws', async () => {
  const tree = await open();
  slip().toggleSelection(HOME);
  await expectSent(question('single', [1001]));
  setBackground(true);
  await eventually(async () => expect(await operator.control.connections({ path })).toEqual([]));
  setBackground(false);
  await expectSent(question('single', [1001]));
  await tree.unmount();
  await expectSent(withdrawal(slip().betSlipSubId));
});

test('a malformed reply is reported and changes nothing; a foreign one is not even reported', async () => {
  await open();
  slip().toggleSelection(HOME);
  await placeable();
  const before = slip();
  await operator.control.send({ path, text: '{"type":"R_EVENTS"}' });
  const withoutErrors = {
    type: 'R_CALCULATE',
    subscriptionId: before.betSlipSubId,
    selections: [],
  };
  await operator.control.send({ path, text: JSON.stringify(withoutErrors) });
  expect(slip()).toBe(before);
  expect(recordedCalls('reporter')).toMatchObject([
    { args: [expect.anything(), { tags: { type: '[BetSlipWebSocket]' } }] },
  ]);
});

test("on its event's screen a bet builder learns what can still join it", async () => {
  function EventScreen() {
    useSetBetSlipParams(match(1001));
    return null;
  }
  await open();
  await mount(<EventScreen />);
  slip().toggleSelection(HOME, true);
  await eventually(() =>
    expect(
      useBetBuilderStore.getState().ids[match(1001)]?.calculatedMarkets?.length,
    ).toBeGreaterThan(0),
  );
});

test('a tap renders one odds button, and its price none', async () => {
  const rendered = jest.fn();
  function Button({ refId }: { refId: string }) {
    rendered(refId, useSelection(refId).isSelectionActive);
    return null;
  }
  await open();
  await mount(
    <>
      {[HOME, OTHER, pick(1001, '1', '2')].map((refId) => (
        <Button key={refId} refId={refId} />
      ))}
    </>,
  );
  rendered.mockClear();
  slip().toggleSelection(HOME);
  await placeable();
  await pause();
  expect(rendered.mock.calls).toEqual([[HOME, true]]);
});

test('when its last selection has ended the slip empties, and says so', async () => {
  await open();
  slip().toggleSelection(HOME);
  await placeable();
  await operator.control.event({ id: match(1001), status: 'ENDED' });
  slip().changeStake('20');
  await eventually(() => expect(slip().betSlipSelections).toEqual({}));
  const toasts = JSON.stringify(useToastStore.getState());
  expect(toasts).toContain(translate('sb_betSlip:away.emptied'));
});

test('the bet builders of the day follow their flag, and show only what can be taken', async () => {
  const list = useBetBuilderOfTheDayStore.getState;
  await open();
  useFeaturesStore.setState({ features: { betBuilderOfTheDayEnabled: 'true' } });
  const [first] = await eventually(() => {
    expect(list().ids?.length).toBeGreaterThan(0);
    return list().ids ?? [];
  });
  textsSeen++;

  const item = (itemId: string, orderNumber: number, status = 'OPEN') => ({
    ...list().items.get(first ?? ''),
    itemId,
    orderNumber,
    status,
  });
  const items = [
    item('c', 3),
    item('__proto__', 1),
    item('held', 2, 'SUSPENDED'),
    item('faulty', 2),
    item('b', 1),
  ];
  const errors = [{ itemId: 'faulty', code: 'NEW', message: '' }];
  await operator.control.send({
    path,
    text: JSON.stringify({ type: 'R_CALCULATION_BUILDER_MINIMAL_UPDATE', items, errors }),
  });
  expect(list().ids).toEqual(['__proto__', 'b', 'c']);
  expect(useBetBuilderOfTheDayErrorsStore.getState().errors).toMatchObject([{ itemId: 'faulty' }]);

  useFeaturesStore.setState({ features: {} });
  await expectSent('{"type":"Q_UNSUBSCRIBE","unsubFrom":"Q_CALCULATION_BUILDER_MINIMAL"}');
});
