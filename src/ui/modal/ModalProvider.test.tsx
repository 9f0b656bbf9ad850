/*
 * Drives the modal stack through a mounted `ModalProvider`: the tests open entries by key, act as
 * the customer with presses and the back key, and then read which keys are left, lowest first. An
 * entry leaves the stack at once, but its view can stay until the timers have run. Keys are
 * therefore checked right after a press, and vanished views only after `rest`.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Text, type View } from 'react-native';
import {
  closeModal,
  openModal,
  openModalAsync,
  useModalsStore,
  useUnmountModals,
  type ModalBody,
  type ModalConfig,
} from '@/kit/modals';
import { useSystemBackHandler } from '@/kit/useSystemBackHandler';
import { onBackKey } from '@/platform/backKey';
import { pressBackKey } from '@/platform/backKey.web';
import { startReaderAt } from '@/platform/readerFocus';
import { NOTES_READER_PLACE } from '@/platform/readerPlace';
import { Modal, ModalProvider } from '.';

/**
 * Covered and leaving modals count as hidden, and the queries skip them without this option.
 */
const HIDDEN_TOO = { includeHiddenElements: true };
const keys = () => useModalsStore.getState().modals.map(({ key }) => key);
const open = (key: string, body: ModalBody) => act(() => void openModal(key, body));
/**
 * Longer than the 500 ms of work in the button test, and asynchronous so that promises settle
 * between the timers.
 */
const rest = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const back = () => act(() => void pressBackKey());

beforeEach(() => {
  jest.useFakeTimers();
  // The testing library unmounts the host after each test, and `ModalProvider` then empties the
  // shared store, so no modal reaches the next test.
  render(<ModalProvider />);
});
afterEach(() => jest.useRealTimers());

// The close control calls the handler that `Modal` chose, while the backdrop and the back key go
// through `dismiss` in `ModalFrame`. All must end alike.
describe.each([
  ['close control', () => fireEvent.press(screen.getByTestId('modal-header-close-button'))],
  ['backdrop', () => fireEvent.press(screen.getByTestId('modal-backdrop-press-area', HIDDEN_TOO))],
  ['back key', back],
])('the %s', (_way, dismiss) => {
  test('closes the top modal alone, or leaves that to its onClose', () => {
    const onClose = jest.fn();
    open('lower', { header: 'Lower', onClose });
    open('upper', { header: 'Upper' });

    dismiss();
    expect([keys(), onClose.mock.calls]).toEqual([['lower'], []]);
    dismiss();
    // The lower modal stays because its `onClose` closes nothing. [[]] stands for one call without
    // arguments.
    expect([keys(), onClose.mock.calls]).toEqual([['lower'], [[]]]);
  });
});

test('a modal that is not closable has no way out, and keeps the back key from the screen', () => {
  open('regulations', { header: 'Documents', isClosable: false });

  fireEvent.press(screen.getByTestId('modal-backdrop-press-area', HIDDEN_TOO));
  // True means that the key was used up, although nothing closed; otherwise the screen below would
  // act on it.
  expect(pressBackKey()).toBe(true);
  expect(screen.queryByTestId('modal-header-close-button')).toBeNull();
  expect(keys()).toEqual(['regulations']);

  const sayNo = jest.fn();
  open('question', { header: 'Replace?', isClosable: false, onBackKey: sayNo });
  back();
  expect(sayNo).toHaveBeenCalledTimes(1);
});

// The number is the count of back controls, and also of `onBack` calls and of modals left. With 1
// the key runs `onBack` and the modal stays; with 0 the key falls through to closing, which leaves
// none.
test.each<[ModalConfig, number]>([
  [{ header: 'Share' }, 1],
  [{ header: 'Share', isClosable: false }, 1],
  [{ header: 'Share', isBackButton: false }, 0],
  [{ header: <Text>Own header</Text> }, 0],
])('the back key goes back only where a back control is rendered (%#)', (config, controls) => {
  const onBack = jest.fn();
  open('share', { ...config, onBack });
  expect(screen.queryAllByTestId('modal-header-back-button')).toHaveLength(controls);

  back();
  expect(onBack).toHaveBeenCalledTimes(controls);
  expect(keys()).toHaveLength(controls);
});

test('a content that listens to the back key comes first, also after it was covered', () => {
  const listener = jest.fn(() => true);
  function Question() {
    // An ordinary effect runs after the layout effect in which the frame starts to listen, so this
    // listener is the newer one and is asked first.
    useEffect(() => onBackKey(listener), []);
    return <Modal header="Leave?" isClosable={false} />;
  }
  open('leave', <Question />);
  open('cover', { header: 'Cover' });

  back();
  expect([keys(), listener.mock.calls.length]).toEqual([['leave'], 0]);
  // The frame of 'leave' has not listened anew after being uncovered, so the content still comes
  // before it.
  back();
  expect(listener).toHaveBeenCalledTimes(1);
});

test('a screen that comes under an open modal leaves it the back key', () => {
  const goBack = jest.fn();
  open('slip', { header: 'Slip' });
  // Mounted after the modal opened, so the order of mounting alone must not decide who gets the
  // key.
  renderHook(() => useSystemBackHandler({ callback: goBack }));

  back();
  expect([keys(), goBack.mock.calls.length]).toEqual([[], 0]);
  back();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a covered modal is out of reach, keeps its state, and reports its opening once', async () => {
  const onOpen = jest.fn();
  function Counter() {
    const [count, setCount] = useState(0);
    // Without `disableClosing` the press would close the modal, and the count would be lost with
    // it.
    const add = { children: 'Add', disableClosing: true, onPress: () => setCount(count + 1) };
    return <Modal content={`${count}`} actionButtons={[add]} onBottomSheetModalOpen={onOpen} />;
  }
  open('counter', <Counter />);
  press('Add');
  await rest();

  open('cover', { header: 'Cover' });
  await rest();
  expect(screen.queryByText('1')).toBeNull();

  // The key is still on the stack, so this brings the covered entry up again instead of mounting a
  // new one: the count is still 1.
  open('counter', <Counter />);
  await rest();
  expect(screen.getByText('1')).toBeTruthy();
  expect(onOpen).toHaveBeenCalledTimes(1);
});

test('a button takes one press at a time, stays after a failure, and closes its own modal', async () => {
  const wait = () => new Promise((resolve) => setTimeout(resolve, 500));
  const onPress = jest.fn(wait);
  // Only the first piece of work fails; later presses get the plain `wait`, which succeeds.
  onPress.mockImplementationOnce(() => wait().then(() => Promise.reject(new Error('refused'))));
  open('cashout', { actionButtons: [{ children: 'Pay', onPress }] });

  press('Pay');
  // Dropped, because the first press is still at work.
  press('Pay');
  await rest();
  expect([keys(), onPress.mock.calls.length]).toEqual([['cashout'], 1]);

  press('Pay');
  // Covers 'cashout' while its work runs. The button must then close the modal it belongs to, not
  // the one on top.
  open('pop-up', { header: 'Pop-up' });
  await rest();
  expect(keys()).toEqual(['pop-up']);
});

test('a modal that is leaving takes no press, and is then gone', async () => {
  const onPress = jest.fn();
  open('question', { actionButtons: [{ children: 'Yes', onPress }] });

  press('Yes');
  // The view is still there on its way out, but hidden, so it is found by its text with the
  // option.
  fireEvent.press(screen.getByText('Yes', HIDDEN_TOO));
  expect(onPress).toHaveBeenCalledTimes(1);

  await rest();
  expect(screen.queryByText('Yes', HIDDEN_TOO)).toBeNull();
});

test('the first press answers a question, also when a busy phone hands over two in one go', () => {
  const sayYes = jest.fn();
  open('question', { actionButtons: [{ children: 'No' }, { children: 'Yes', onPress: sayYes }] });
  // React does not render between two presses inside one `act`, so the closed modal still looks
  // open to the second. Only the button's own look at the stack, at the moment of the press, can
  // refuse it.
  act(() => {
    press('No');
    press('Yes');
  });
  expect([keys(), sayYes.mock.calls]).toEqual([[], []]);

  open('question', { actionButtons: [{ children: 'Yes', onPress: sayYes }] });
  act(() => {
    press('Yes');
    press('Yes');
  });
  expect(sayYes).toHaveBeenCalledTimes(1);
});

test('an owner takes its modals with it, but not the body or the opening after its own', async () => {
  function Owner() {
    useUnmountModals(['details', 'share']);
    return null;
  }
  open('details', <Owner />);
  open('share', {});
  // Exchanges the body under the same key, which unmounts `Owner`. 'share' goes with it, while the
  // new 'details' must stay.
  open('details', { content: 'Next bet' });
  expect(keys()).toEqual(['details']);

  open('details', <Owner />);
  act(closeModal);
  // Opened again before the closed one has left. When the first `Owner` unmounts during `rest`, it
  // must not take this opening along.
  open('details', <Owner />);
  await rest();
  expect(keys()).toEqual(['details']);
});

test('a screen reader begins at the title of each modal, and goes back to what opened the first', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const { onClickCapture } = NOTES_READER_PLACE as { onClickCapture: (event: object) => void };
  const opener = { props: { id: 'opener' } };
  // Plays the press that opens the modal, by which the place to return to is noted.
  onClickCapture({ target: opener });

  open('question', { header: 'Sure?' });
  await rest();
  expect(focus.mock.lastCall).toMatchObject([
    { props: { children: 'Sure?', accessible: true } },
    'focus',
  ]);

  // A modal that opens as the question closes leads back to where the question was opened.
  onClickCapture({ target: { props: { id: 'yes' } } });
  // Both happen in one `act`, so the host does not render an empty stack in between, which would
  // count as the end of the modals.
  act(() => {
    closeModal();
    openModal('done', { label: 'Done' });
  });
  await rest();
  expect(focus.mock.lastCall).toMatchObject([{ props: { 'aria-label': 'Done' } }, 'focus']);
  act(closeModal);
  await rest();
  // The opener, not the 'yes' that was pressed last inside the question.
  expect(focus.mock.lastCall).toEqual([opener, 'focus']);
});

test('when what opened a modal is gone, a screen reader goes on from the name of the screen', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const { onClickCapture } = NOTES_READER_PLACE as { onClickCapture: (event: object) => void };
  const title = { props: { id: 'title' } } as unknown as View;
  startReaderAt(title);
  // `isConnected` is false for an element that has left the page, so the reader cannot return to
  // it.
  onClickCapture({ target: { isConnected: false } });

  open('placed', { label: 'Placed' });
  act(closeModal);
  await rest();
  expect(focus.mock.lastCall).toEqual([title, 'focus']);
});

test('when the host goes, the stack is emptied and whoever waits is let go', async () => {
  // A value of its own, since the promise resolves to undefined and an unanswered one would
  // otherwise look the same.
  let answer: unknown = 'waiting';
  act(() => void openModalAsync('question', {}).then((value) => (answer = value)));
  screen.unmount();
  await rest();
  expect([keys(), answer]).toEqual([[], undefined]);
});
