import { fireEvent, render, screen } from '@testing-library/react-native';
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
