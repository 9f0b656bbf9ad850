/*
 * Renders the view inside the theme that its styles are made from, first with a button text alone
 * and then with a handler too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '@/ui/theme';
import { StatusView } from './StatusView';

test('the button needs both its text and its action', () => {
  const goOn = jest.fn();
  render(<StatusView type="success" title="Done" btnActionText="Go on" />, {
    wrapper: ThemeProvider,
  });
  // Proves that the view did render, so that the absence of the button means something.
  expect(screen.getByText('Done')).toBeOnTheScreen();
  expect(screen.queryByText('Go on')).toBeNull();

  screen.rerender(<StatusView btnActionText="Go on" btnActionClick={goOn} />);
  fireEvent.press(screen.getByText('Go on'));
  expect(goOn).toHaveBeenCalledTimes(1);
});
