/*
 * Plays the widget's side of the conversation: tests send it messages as the page would and
 * collect the scripts that the component injects. Fake timers stand in for the repeats of the
 * sound setting, and the background and focus switches decide whether there is a page at all.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setBackground } from '@/kit/background';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { createScreen } from '@/testing/createScreen';
import { MUTE_VIDEO_SCRIPT } from './page/widgetPage';
import { VirtualSportsStream } from './VirtualSportsStream';

const ADDRESS = 'https://video.example/widget.js';

let injected: string[] = [];
/**
 * Empties the list as it reads, so each call tells only what was injected since the last one.
 */
const takeInjected = () =>
  injected.splice(0).map((script) => (script === MUTE_VIDEO_SCRIPT ? 'mute' : 'unmute'));

const page = () => screen.getByLabelText('Transmisja');
const say = (data: string) => fireEvent(page(), 'message', { nativeEvent: { data } });
const load = () => say('{"type":"onLoad"}');
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const soundButton = () => screen.queryByTestId('virtual-sports-sound');
const pressSound = () => fireEvent.press(screen.getByTestId('virtual-sports-sound'));
const showsError = () => screen.queryByTestId('virtual-sports-no-stream') !== null;

function showStream(url = ADDRESS) {
  const { Screen, blur, focus } = createScreen();
  // The test renderer has no native view, so the ref gets this object, which records the scripts.
  const createNodeMock = () => ({ injectJavaScript: (script: string) => injected.push(script) });
  render(<VirtualSportsStream url={url} />, { wrapper: Screen, createNodeMock });
  return { blur, focus };
}

beforeEach(() => {
  jest.useFakeTimers();
  setBackground(false);
  forgetRecordedCalls();
  injected = [];
});
afterEach(() => jest.useRealTimers());

test('the sound that was chosen last is repeated for twelve seconds, and no other', () => {
  showStream();
  expect(soundButton()).toBeNull();
  load();
  pressSound();
  expect(takeInjected().at(-1)).toBe('unmute');
  wait(60_000);
  // One repeat for each of the eight delays; the immediate script was taken by the line before the
  // wait.
  expect(takeInjected()).toEqual(Array(8).fill('unmute'));

  pressSound();
  pressSound();
  // By 600 ms the repeats at 200 and 500 have run and six are pending. The next press must cancel
  // them, or an 'unmute' would turn up among the mutes.
  wait(600);
  takeInjected();
  pressSound();
  wait(60_000);
  expect(new Set(takeInjected())).toEqual(new Set(['mute']));
});

test('in the background there is no page; on return a new one starts muted', () => {
  showStream();
  load();
  pressSound();

  act(() => setBackground(true));
  expect(screen.queryByLabelText('Transmisja')).toBeNull();

  act(() => setBackground(false));
  expect(soundButton()).toBeNull();
  load();
  expect(screen.getByLabelText('Włącz dźwięk')).toBeTruthy();
});

test('out of focus there is no page; the next one gets the sound that was chosen', () => {
  const { blur, focus } = showStream();
  load();
  pressSound();
  act(blur);
  expect(screen.queryByLabelText('Transmisja')).toBeNull();

  act(focus);
  // Lets the repeats started by the focus run out, so that the 'unmute' below can come only from
  // the new load.
  wait(60_000);
  takeInjected();
  load();
  expect(takeInjected().at(-1)).toBe('unmute');
});

test('a widget that fails, or has no address, gives the error view until the address changes', () => {
  showStream('#sport=vflm');
  expect(showsError()).toBe(true);

  screen.rerender(<VirtualSportsStream url={ADDRESS} />);
  // Valid JSON that is no known message passes in silence, while text that cannot be parsed is
  // reported; neither brings up the error view.
  say('null');
  expect(recordedCalls('reporter')).toEqual([]);
  say('oops');
  expect(recordedCalls('reporter')).toHaveLength(1);
  expect(showsError()).toBe(false);
  say('{"type":"widget-load-error"}');
  expect(showsError()).toBe(true);

  screen.rerender(<VirtualSportsStream url={`${ADDRESS}#sport=vbl`} />);
  expect(page().props.source.html).toContain('vbl.widget-mobile');
});
