/*
 * Mounts a small client against a played server and compares the texts that arrive there,
 * connection by connection. This covers the way from `useQuestion` and `sendMessage` through the
 * outbox to the wire, and in the last test the way back to `onMessage`.
 */
import { useEffect } from 'react';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { createScreen } from '@/testing/createScreen';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { useQuestion } from './useQuestion';
import { type SocketAccess, useWebSocket } from './useWebSocket';

const path = '/online-api/v1/offer/popular/notifications';
const operator = withOperator();

const ask = (subscriptionId: string) => JSON.stringify({ type: 'Q_POPULAR_OFFER', subscriptionId });
/**
 * The outbox recognises this type: a withdrawal held under a key goes out once, whereas a question
 * is repeated on every opening.
 */
const withdraw = (subscriptionId: string) =>
  JSON.stringify({ type: 'Q_UNSUBSCRIBE', unsubFrom: 'Q_POPULAR_OFFER', subscriptionId });

let socket: SocketAccess;
let openings: number;
const onMessage = jest.fn();

interface ClientProps {
  enabled?: boolean;
  asks?: string;
  atMount?: (access: SocketAccess) => void;
}

function Client({ enabled, asks, atMount }: ClientProps) {
  const access = useWebSocket({
    configUrl: operator.origin.replace('http', 'ws') + path,
    webSocketName: 'Test',
    enabled,
    onMessage,
    // Counts openings only, as a close adds 0.
    onOpenChange: (isOpen) => (openings += Number(isOpen)),
  });
  // Without `asks` there is no question, and the test sends through `socket` by hand.
  useQuestion(
    () => (asks ? { key: asks, text: ask(asks), withdrawal: withdraw(asks) } : undefined),
    [asks],
    access,
  );
  useEffect(() => {
    socket = access;
    atMount?.(access);
    // oxlint-disable-next-line react/exhaustive-deps -- once, while the socket is still connecting
  }, [access]);
  return null;
}

const opened = (count: number) => eventually(() => expect(openings).toBe(count));

/** The texts that the operator got, one list for each connection that carried any. */
async function received() {
  const texts = await operator.control.texts({ path });
  return [...new Set(texts.map(({ connection }) => connection))].map((id) =>
    texts.filter(({ connection }) => connection === id).map(({ text }) => text),
  );
}

beforeEach(() => {
  openings = 0;
  onMessage.mockReset();
  forgetRecordedCalls();
});

test('what is sent while connecting arrives once; after a drop only the last text of each key', async () => {
  const atMount = ({ sendMessage }: SocketAccess) => {
    sendMessage(ask('a1'), 'a');
    sendMessage(ask('keyless'));
    sendMessage(ask('b1'), 'b');
  };
  await mount(<Client atMount={atMount} />);
  await opened(1);
  socket.sendMessage(ask('a2'), 'a');
  await received();

  await operator.control.sockets({ action: 'drop' });
  await opened(2);

  // A new text moves its key to the end, so `a2` follows `b1` on the second connection. The text
  // without a key was forgotten once written.
  expect(await received()).toEqual([
    [ask('a1'), ask('keyless'), ask('b1'), ask('a2')],
    [ask('b1'), ask('a2')],
  ]);
});

test('a withdrawal ends its question, whether the socket is open or closed', async () => {
  const tree = await mount(<Client />);
  await opened(1);
  for (const id of ['a', 'b', 'c', 'd']) socket.sendMessage(ask(id), id);
  socket.sendMessage(withdraw('a'), 'a', true);
  await received();

  await tree.update(<Client enabled={false} />);
  // With `unsubscribe` the question is dropped and the withdrawal is not kept, so nothing of `b`
  // goes out later. The withdrawal of `c` waits for the next opening.
  socket.sendMessage(withdraw('b'), 'b', true);
  socket.sendMessage(withdraw('c'), 'c');
  // Lost for good: a disabled outbox does not hold texts without a key.
  socket.sendMessage(ask('keyless'));
  await tree.update(<Client />);
  await opened(2);
  await received();
  await operator.control.sockets({ action: 'drop' });
  await opened(3);

  expect(await received()).toEqual([
    [ask('a'), ask('b'), ask('c'), ask('d'), withdraw('a')],
    [ask('d'), withdraw('c')],
    [ask('d')],
  ]);
});

test('a question follows the focus of its screen', async () => {
  const { Screen, focus, blur } = createScreen();
  await mount(
    <Screen>
      <Client asks="a" />
    </Screen>,
  );
  await opened(1);
  await pause();

  // The first `focus` only plans its question for the next turn, and the `blur` behind it cancels
  // that but still sends a withdrawal. Hence two withdrawals in a row and a single new question.
  blur();
  focus();
  blur();
  focus();
  await pause();

  expect(await received()).toEqual([[ask('a'), withdraw('a'), withdraw('a'), ask('a')]]);
});

test('a text that is no JSON is dropped, and a failing handler does not stop the next message', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  onMessage.mockImplementationOnce(() => {
    throw new Error('broken');
  });
  await mount(<Client />);
  await opened(1);

  for (const text of ['pong', '1', '2']) await operator.control.send({ path, text });

  // The mock records the call with 1 although it throws, while "pong" never reaches the handler.
  await eventually(() => expect(onMessage.mock.calls).toEqual([[1], [2]]));
  expect(recordedCalls('reporter', 'captureException').map(({ args }) => args[1])).toEqual([
    { tags: { type: '[Test]' } },
  ]);
});
