/*
 * Takes a guarded screen through failure, report and recovery, with the real fallback view.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { recordedCalls } from '@/platform/recorder';
import { ThemeProvider } from '../theme';
import { withErrorBoundary } from '.';

afterEach(() => jest.restoreAllMocks());

test('a screen that fails is reported and replaced, and refresh renders it anew', () => {
  // React logs errors that a boundary catches; this keeps them out of the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Throws on every call, not just the first, because React may try a failed render again before
  // it turns to the boundary.
  const readTitle = jest.fn((): string => {
    throw new Error('No such event');
  });
  const Screen = withErrorBoundary(() => <Text>{readTitle()}</Text>);

  render(<Screen />, { wrapper: ThemeProvider });
  expect(screen.getByTestId('noResultsView')).toBeOnTheScreen();
  expect(recordedCalls('reporter', 'captureException').map(({ args }) => args)).toMatchObject([
    [
      { message: 'No such event' },
      { extra: { componentStack: expect.stringContaining('GuardedScreen') } },
    ],
  ]);

  // Must come before the press: the reset renders the screen again, and one that still throws
  // would bring the fallback back.
  readTitle.mockReturnValue('Legia – Lech');
  fireEvent.press(screen.getByTestId('errorFallbackResetButton'));
  expect(screen.getByText('Legia – Lech')).toBeOnTheScreen();
});
