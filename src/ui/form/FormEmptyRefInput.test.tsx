/*
 * Checks the props that decide whether the input can take focus without a keyboard.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, TextInput } from 'react-native';
import { FormEmptyRefInput } from './FormEmptyRefInput';

test('Android can focus it: it is editable and has a size, yet calls up no keyboard', () => {
  render(<FormEmptyRefInput ref={null} />);
  // The defaults stand in for props left out: React Native treats an input as editable unless told
  // otherwise.
  const {
    readOnly = false,
    editable = true,
    inputMode,
    style,
  } = screen.UNSAFE_getByType(TextInput).props;
  const { width, height } = StyleSheet.flatten(style);

  expect({ readOnly, editable, inputMode }).toEqual({
    readOnly: false,
    editable: true,
    inputMode: 'none',
  });
  // A missing width or height makes the product NaN, which fails as well.
  expect(width * height).toBeGreaterThan(0);
});
