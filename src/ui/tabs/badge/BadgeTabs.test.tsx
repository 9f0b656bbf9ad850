/*
 * Checks when `BadgeTabs` calls `onChange`: on a press, and by itself when no pill is active. The
 * tests share one mock, which is cleared before each.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '@/ui/theme';
import { BadgeTabs } from './BadgeTabs';

const onChange = jest.fn();
const strip = (ids: string[], activeTabId?: string) => (
  <BadgeTabs
    tabs={ids.map((id) => ({ id, title: id }))}
    activeTabId={activeTabId}
    onChange={onChange}
    variant="filled"
    size="md"
  />
);

beforeEach(() => onChange.mockClear());

test('only a press on an inactive pill is reported', () => {
  render(strip(['10', '20'], '10'), { wrapper: ThemeProvider });
  fireEvent.press(screen.getByRole('tab', { selected: true }));
  fireEvent.press(screen.getByTestId('badge-tab-20'));
  expect(onChange.mock.calls).toEqual([['20']]);
});

// The empty strip reports nothing. Losing the active pill reports nothing either, as the tabs'
// JSON is still the same; the list that starts with '5' reports again.
test('without an active pill the first is chosen, again only when the tabs really change', () => {
  render(strip([]), { wrapper: ThemeProvider });
  screen.rerender(strip(['10']));
  screen.rerender(strip(['10'], '10'));
  screen.rerender(strip(['10']));
  screen.rerender(strip(['5', '10']));
  expect(onChange.mock.calls).toEqual([['10'], ['5']]);
});
