import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '@/ui/theme';
import { BareInput } from './BareInput';

test('a text is selected as the focus comes, and not again while it is typed over', () => {
  render(<BareInput selectTextOnFocus testID="amount" value="30" />, { wrapper: ThemeProvider });
  const input = screen.getByTestId('amount');
  const expectSelecting = (isSelecting: boolean) =>
    expect(input).toHaveProp('selectTextOnFocus', isSelecting);

  expectSelecting(true);
  fireEvent(input, 'focus');
  expectSelecting(false);
  fireEvent(input, 'blur');
  expectSelecting(true);
});
