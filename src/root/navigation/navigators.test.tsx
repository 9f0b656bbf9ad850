/*
 * Checks that a screen that throws is contained: the bar drawn by the layout stays, the error is
 * reported with its component stack, and the reset button brings the screen back.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { recordedCalls } from '@/platform/recorder';
import { ThemeProvider } from '@/ui/theme';
import { createStack, createTabs } from './navigators';

/**
 * Decides whether the screen throws, so that one and the same component can fail first and succeed
 * later.
 */
const readTitle = jest.fn<string, []>();
const Event = () => <Text>{readTitle()}</Text>;
const withBar = ({ children }: { children: ReactNode }) => (
  <>
    <Text>bar</Text>
    {children}
  </>
);

afterEach(() => jest.restoreAllMocks());

// A layout can stand around the navigator, around one screen, where it replaces the navigator's
// screen layout, or around every screen. Each of these takes its own way through the code that
// adds the boundary.
test.each([
  ["a stack's layout", () => createStack({ layout: withBar, screens: { Event } })],
  [
    "a screen's own layout",
    () => createStack({ screens: { Event: { screen: Event, layout: withBar } } }),
  ],
  ["the tabs' screen layout", () => createTabs({ screenLayout: withBar, screens: { Event } })],
])('a screen that throws is reported, leaves %s alive and can be refreshed', (_, create) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  readTitle.mockImplementation(() => {
    throw new Error('No such event');
  });
  const Navigation = createStaticNavigation(create());

  render(<Navigation />, { wrapper: ThemeProvider });
  expect(screen.getByText('bar')).toBeOnTheScreen();
  expect(recordedCalls('reporter', 'captureException').at(-1)?.args).toMatchObject([
    { message: 'No such event' },
    { extra: { componentStack: expect.stringContaining('Event') } },
  ]);

  // This must change before the press: the reset renders the screen again, and a second throw
  // would only bring the fallback back.
  readTitle.mockReturnValue('Grom – Iskra');
  fireEvent.press(screen.getByTestId('errorFallbackResetButton'));
  expect(screen.getByText('Grom – Iskra')).toBeOnTheScreen();
});
