/*
 * Checks that a secret of two characters is drawn as nine mask characters, and in clear after a
 * press on the button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SensitiveText } from '.';

test('neither a secret nor its length shows until the eye is pressed', () => {
  render(<SensitiveText>42</SensitiveText>);
  expect(screen.getByText('*********')).toBeOnTheScreen();
  expect(screen.queryByText('42')).toBeNull();

  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByText('42')).toBeOnTheScreen();
});
