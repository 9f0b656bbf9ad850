/*
 * Pins the edge of the limit: 98 is shown as it is, 99 already becomes "99+", and a string is
 * never shortened.
 */
import { render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '@/ui/theme';
import { Badge } from './Badge';

test.each([
  [98, undefined, '98'],
  [99, undefined, '99+'],
  [150, 20, '20+'],
  ['100', undefined, '100'],
])('the label %j with the limit %s reads %s', (label, maxLabel, text) => {
  render(<Badge label={label} maxLabel={maxLabel} />, { wrapper: ThemeProvider });
  expect(screen.getByText(text)).toBeOnTheScreen();
});
