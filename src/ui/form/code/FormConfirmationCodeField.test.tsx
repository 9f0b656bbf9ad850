/*
 * Runs the field inside a real form, so that each change goes out to the form and comes back as
 * the shown value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { ThemeProvider } from '@/ui/theme';
import { FormConfirmationCodeField } from './FormConfirmationCodeField';

function Code() {
  const { control } = useForm({ defaultValues: { code: '' } });
  return <FormConfirmationCodeField control={control} name="code" testID="code" />;
}

test('a pasted code keeps its digits, and a press on a cell clears it from there', () => {
  render(<Code />, { wrapper: ThemeProvider });
  const input = screen.getByTestId('code-code-field');
  // Dropping what is no digit gives "12345", and the cut to four cells leaves "1234".
  fireEvent.changeText(input, ' 12-34 5');
  expect(input).toHaveDisplayValue('1234');

  // The cells are hidden from screen readers, so the query has to ask for hidden elements. The "2"
  // stands in cell 1, and one digit is kept.
  fireEvent.press(screen.getByText('2', { includeHiddenElements: true }));
  expect(input).toHaveDisplayValue('1');
});
