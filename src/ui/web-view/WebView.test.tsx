/*
 * Renders the web view and plays the phone's part by firing native events at it, then checks
 * whether the page, its loading cover or the failure text is on the screen. The script that the
 * view injects is run separately in a Node context, because the rendered view is no browser and
 * executes nothing. Background and screen focus are switched from outside, as the app would do it.
 */
import { runInNewContext } from 'node:vm';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { setBackground } from '@/kit/background';
import { createScreen } from '@/testing/createScreen';
import { WebView } from './WebView';

/**
 * Looks the page up afresh by its title at each call, and gives null while it is not mounted.
 */
const page = () => screen.queryByLabelText('Gra');

test('a page that the phone has ended opens anew, unless that goes on and on', () => {
  render(<WebView src="https://game.example" title="Gra" />);
  for (let crash = 0; crash < 3; crash++) {
    const ended = page();
    fireEvent(ended!, 'renderProcessGone');
    // Compared by identity: there must be a page, and it must be another instance than the one
    // that ended.
    expect([null, ended].includes(page())).toBe(false);
  }
  // The fourth end in a row gets no new page, only the offer to try again.
  fireEvent(page()!, 'renderProcessGone');
  expect(page()).toBeNull();
  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  expect(page()).toBeTruthy();
});

test.each([
  ['cannot be fetched', 'error', { description: 'net::ERR_CONNECTION_RESET' }, true],
  ['comes from a server that fails', 'httpError', { statusCode: 503 }, true],
  ['says by itself what is wrong', 'httpError', { statusCode: 404 }, false],
])('a page that %s', (_, event, nativeEvent, hasFailed) => {
  render(<WebView src="https://game.example" title="Gra" loading={<Text>loading</Text>} />);
  fireEvent(page()!, 'load');
  fireEvent(page()!, event, { nativeEvent });
  // The limit is 500: a 503 replaces the page with the failure text, while a 404 leaves the
  // server's own page standing.
  expect(screen.queryByText('Nie udało się wczytać strony') !== null).toBe(hasFailed);
  if (!hasFailed) return;

  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  expect(page()).toBeTruthy();
  // The retry is a new run that has not loaded yet, so the cover returns although an earlier run
  // had loaded.
  expect(screen.getByText('loading')).toBeTruthy();
});

test('what is played leaves in the background, keeps its room, and starts anew in front', () => {
  const film = { src: 'https://film.example', title: 'Gra', height: 200, testID: 'film' };
  render(<WebView leavesInBackground {...film} loading={<Text>Wczytuję</Text>} />);
  fireEvent(page()!, 'load');
  expect(screen.queryByText('Wczytuję')).toBeNull();

  // The phone does not take the view away before the return: the page has to leave by itself.
  const leave = (hidden: boolean) => {
    // The least that the script needs of a page: an event target with a `hidden` flag, and an
    // address whose `replace` is only recorded.
    const document = Object.assign(new EventTarget(), { hidden });
    const location = { href: film.src, replace: jest.fn() };
    runInNewContext(page()!.props.injectedJavaScript, { document, location });
    const leftAtOnce = location.replace.mock.calls.flat();
    document.hidden = true;
    document.dispatchEvent(new Event('visibilitychange'));
    return [leftAtOnce, location.replace.mock.lastCall];
  };
  // A visible page stays until it is told of the change. One that is already hidden when the
  // script runs gets no such event, so it must leave at once.
  expect(leave(false)).toEqual([[], ['about:blank']]);
  expect(leave(true)[0]).toEqual(['about:blank']);

  act(() => setBackground(true));
  expect(page()).toBeNull();
  // Only the page is unmounted; the box around it keeps its height, so the layout does not jump.
  expect(screen.getByTestId('film')).toHaveStyle({ height: 200 });
  act(() => setBackground(false));
  expect(page()).toBeTruthy();
  // Going away also forgets the finished load, otherwise the new page would start without its
  // cover.
  expect(screen.getByText('Wczytuję')).toBeTruthy();
});

test('what is played also leaves under another screen, and starts anew on the way back', () => {
  const { Screen, blur, focus } = createScreen();
  const film = { src: 'https://film.example', title: 'Gra' };
  render(<WebView leavesInBackground {...film} />, { wrapper: Screen });
  act(blur);
  expect(page()).toBeNull();
  act(focus);
  expect(page()).toBeTruthy();
});

test.each([
  ['loads', 'https://game.example/rules', undefined],
  ['opens outside', 'tel:+48123456789', 'tel:+48123456789'],
  ['leaves alone', 'intent://bank#Intent;end', undefined],
])('a page that nobody filters %s %s', (what, url, openedOutside) => {
  // The spy is shared by the rows, so it is reset to forget the calls of the row before.
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  render(<WebView src="https://game.example" title="Gra" />);
  expect(fireEvent(page()!, 'shouldStartLoadWithRequest', { url })).toBe(what === 'loads');
  // Without a call there is no first argument, so `undefined` states that nothing was opened.
  expect(openURL.mock.calls[0]?.[0]).toBe(openedOutside);
});

test('a link of such a page to a new window opens in the browser', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  render(<WebView src="https://game.example" title="Gra" />);
  fireEvent(page()!, 'openWindow', { nativeEvent: { targetUrl: 'https://help.example/' } });
  expect(openURL).toHaveBeenCalledWith('https://help.example/');
});
