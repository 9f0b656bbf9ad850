import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from './WebView';

const page = () => screen.queryByLabelText('Gra');

test('a page that the phone has ended opens anew, unless that goes on and on', () => {
  render(<WebView src="https://game.example" title="Gra" />);
  for (let crash = 0; crash < 3; crash++) {
    const ended = page();
    fireEvent(ended!, 'renderProcessGone');
    expect([null, ended].includes(page())).toBe(false);
  }
  fireEvent(page()!, 'renderProcessGone');
  expect(page()).toBeNull();
  expect(screen.getByText('Nie udało się wczytać strony', { exact: false })).toBeTruthy();
});

test.each([
  ['loads', 'https://game.example/rules', undefined],
  ['opens outside', 'tel:+48123456789', 'tel:+48123456789'],
  ['leaves alone', 'intent://bank#Intent;end', undefined],
])('a page that nobody filters %s %s', (what, url, openedOutside) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  render(<WebView src="https://game.example" title="Gra" />);
  expect(fireEvent(page()!, 'shouldStartLoadWithRequest', { url })).toBe(what === 'loads');
  expect(openURL.mock.calls[0]?.[0]).toBe(openedOutside);
});

test('a link of such a page to a new window opens in the browser', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  render(<WebView src="https://game.example" title="Gra" />);
  fireEvent(page()!, 'openWindow', { nativeEvent: { targetUrl: 'https://help.example/' } });
  expect(openURL).toHaveBeenCalledWith('https://help.example/');
});
