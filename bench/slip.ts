import { createElement } from 'react';
import { create } from 'react-test-renderer';
import { settings } from '@/app/settings';
import {
  betSlipPlaceLockSelector,
  BetSlipWebSocketProvider,
  useBetSlipStore,
  useSelection,
} from '@/betslip/model';
import { prepareRefIdFromIds } from '@/vocabulary';
import { type Control, startOperator } from '../operator';
import type { Figure } from './figure';

const FRAME_MS = 1000 / 60;
const TAPS = 40;
const FULL_SLIP = 30;
const TIME_LIMIT_MS = 5000;

const slip = useBetSlipStore.getState;

/**
 * From the toggle to the moment the socket is handed the question, in frames. It covers the rules,
 * the saving of the slip and React's turn, with a listener for every button of a long list.
 */
export async function measureSlip(): Promise<Figure[]> {
  Object.assign(globalThis, {
    IS_REACT_ACT_ENVIRONMENT: false,
    IS_REACT_NATIVE_TEST_ENVIRONMENT: true,
  });
  const port = Number(new URL(settings.operatorOrigin).port);
  const operator = await startOperator({ port, seed: 1, running: false, events: 200 });
  const rows = await openRows(operator.control);
  const questions = watchQuestions();
  const buttons = rows.flat().map((refId) => createElement(OddsListener, { key: refId, refId }));
  const tree = create(
    createElement('screen', null, createElement(BetSlipWebSocketProvider), buttons),
  );

  async function framesWith(count: number) {
    const [tapped = '', ...others] = rows.slice(0, count).flatMap((row) => row.slice(0, 1));
    if (others.length !== count - 1) throw new Error(`The offer has fewer than ${count} matches`);
    slip().clearBetSlip();
    slip().toggleSelections([...others, tapped]);
    await priced();

    const times: number[] = [];
    for (let tap = 0; tap < TAPS; tap++) {
      slip().removeSelection(tapped);
      await priced();
      const tappedAt = performance.now();
      slip().toggleSelection(tapped);
      await priced();
      times.push(questions.sentAt(slip().betSlipSubId) - tappedAt);
    }
    const ninthOfTen = times.sort((a, b) => a - b)[Math.floor(TAPS * 0.9)] ?? NaN;
    return {
      name: `slip: frames from tap to question, ${count} selected`,
      value: ninthOfTen / FRAME_MS,
      goal: 1,
    };
  }

  try {
    return [await framesWith(1), await framesWith(FULL_SLIP)];
  } finally {
    tree.unmount();
    questions.stop();
    await operator.close();
  }
}

function OddsListener({ refId }: { refId: string }) {
  return String(useSelection(refId).isSelectionActive);
}

/** The reference ids of each match's first open market. */
async function openRows(control: Control) {
  const matches = (await control.offer()).filter(({ kind }) => kind === 'match');
  return matches.flatMap(({ id, markets }) => {
    const market = markets.find(({ state }) => state === 'OPEN');
    return market ? [market.selections.map((it) => prepareRefIdFromIds(id, market.id, it.id))] : [];
  });
}

function watchQuestions() {
  const { send } = WebSocket.prototype;
  const sent: { text: unknown; at: number }[] = [];
  WebSocket.prototype.send = function timedSend(text) {
    send.call(this, text);
    sent.push({ text, at: performance.now() });
  };
  return {
    sentAt(subId: string) {
      const question = sent.find(({ text }) => String(text).includes(subId));
      if (!question) throw new Error('The question did not leave');
      return question.at;
    },
    stop: () => Object.assign(WebSocket.prototype, { send }),
  };
}

async function priced() {
  const deadline = performance.now() + TIME_LIMIT_MS;
  do {
    if (performance.now() > deadline) throw new Error('The slip was not priced');
    await new Promise((resolve) => setTimeout(resolve, 10));
  } while (betSlipPlaceLockSelector(slip()) === 'unpriced');
}
