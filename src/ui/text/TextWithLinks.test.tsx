/*
 * Tests which places in a text become links, and how a link's action locks it, counts down and
 * fails. Fake timers let `pass` run through a countdown at once, and the helpers find the text and
 * its link by test id.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '@/ui/theme';
import { TextWithLinks, type LinkRecord } from '.';

/**
 * The async form lets promises settle too, so `pass(0)` is enough for a callback that settles at
 * once.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * `ActionText` calls `stopPropagation` on the event it gets, so the event must have it.
 */
const pressLink = () => fireEvent.press(screen.getByTestId('text-link'), { stopPropagation() {} });
const expectText = (text: string) => expect(screen.getByTestId('text')).toHaveTextContent(text);
const show = (text: string, links: Record<string, LinkRecord>) =>
  render(<TextWithLinks testID="text" text={text} links={links} />, { wrapper: ThemeProvider });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a record that leads nowhere is plain words, and a place without words is a gap', () => {
  show('A |ANCHOR:0|, |ANCHOR:1:x|, |ANCHOR:2|ANCHOR:constructor|.', {
    0: { text: 'link', callback() {} },
    1: { text: 'plain' },
    2: { callback() {} },
  });
  // Place 2 has no words, and 'constructor' is merely inherited by the record, so both leave
  // nothing after the last comma.
  expectText('A link, plain, .');
  expect(screen.getAllByRole('link')).toHaveLength(1);
});

test('a link is locked while it counts down or works, and counts anew after a success', async () => {
  const callback = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  const disableOnCallback = { duration: 90, initialDisable: true };
  show('ANCHOR:0', { 0: { text: 'Send again', action: { callback, disableOnCallback } } });

  await pass(89);
  // One second of the 90 is left, so this press must be dropped.
  pressLink();
  expectText('Send again (1s)');
  await pass(1);
  // A busy phone hands over both presses before anything has rendered.
  act(() => {
    pressLink();
    pressLink();
  });
  // The callback takes a second, so this press meets a link that is still working.
  pressLink();
  await pass(1);
  expectText('Send again (90s)');
  expect(callback).toHaveBeenCalledTimes(1);
});

test('time that the customer spends in another app counts', async () => {
  const disableOnCallback = { duration: 90, initialDisable: true };
  show('ANCHOR:0', { 0: { text: 'Send again', action: { callback() {}, disableOnCallback } } });
  await pass(10);
  // Moves the clock without running timers: 90 − (10 + 60 + 1) leaves 19.
  jest.setSystemTime(Date.now() + 60_000);
  await pass(1);
  expectText('Send again (19s)');
});

test('a failure starts no countdown, and a duration of 0 means 30', async () => {
  // Only the first call rejects; the second returns undefined, which counts as a success.
  const callback = jest.fn().mockRejectedValueOnce(new Error('refused'));
  show('ANCHOR:0', {
    0: { text: 'Send', action: { callback, disableOnCallback: { duration: 0 } } },
  });

  pressLink();
  await pass(0);
  expectText('Send');
  pressLink();
  await pass(0);
  expectText('Send (30s)');
});
