/*
 * Renders the button under the theme provider and checks what its states do to presses, to the
 * colour of the box and to what a screen reader is told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '../theme';
import { Button } from '.';

// Three states stop the press, but only `disabled` changes the box.
test.each([
  [{}, 1, '#FFBA00'],
  [{ disabled: true }, 0, '#143245'],
  [{ loading: true }, 0, '#FFBA00'],
  [{ isPressable: false }, 0, '#FFBA00'],
])('with %j a press counts %i times and the box is %s', (state, presses, backgroundColor) => {
  const onPress = jest.fn();
  render(<Button title="Postaw" onPress={onPress} {...state} />, { wrapper: ThemeProvider });
  const button = screen.getByRole('button', { name: 'Postaw' });

  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(button).toHaveStyle({ backgroundColor });
});

test('a loading button shows a spinner in place of its title and says that it is busy', () => {
  render(<Button title="Postaw" variant="outlineWhite" loading />, { wrapper: ThemeProvider });

  expect(screen.getByRole('button')).toBeBusy();
  expect(screen.queryByText('Postaw')).toBeNull();
  // Queries by default may skip what is hidden from screen readers, hence the option. The white is
  // the variant's ink.
  expect(screen.getByTestId('activityIndicator', { includeHiddenElements: true })).toHaveProp(
    'color',
    '#FFFFFF',
  );
});
