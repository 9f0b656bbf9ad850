/*
 * Runs the text and password fields inside a real form, to test what depends on several renders:
 * live rules, default values that change, and padding on blur.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { ThemeProvider } from '@/ui/theme';
import { FormPasswordField } from './FormPasswordField';
import { FormTextField } from './FormTextField';
import type { LiveRule } from './liveRules';

/**
 * The second rule needs the other field, which reaches it through `reactiveCompareTo`.
 */
const RULES: LiveRule[] = [
  { validator: (value) => value.length >= 4, message: 'Long enough' },
  { validator: (value, old) => value !== old, message: 'Not the old one' },
];

function Fields({ defaultMonth }: { defaultMonth?: string }) {
  const { control } = useForm({ defaultValues: { old: '', next: '', month: '' } });
  return (
    <>
      <FormTextField control={control} name="old" testID="old" />
      <FormPasswordField
        withReactive
        control={control}
        name="next"
        reactiveCompareTo="old"
        reactiveErrors={RULES}
        testID="next"
      />
      <FormTextField
        padWithZeroOnBlur
        control={control}
        defaultValue={defaultMonth}
        name="month"
        onChangeWithFormat={(text) => text.slice(0, 2)}
        testID="month"
      />
    </>
  );
}

const input = (name: string) => screen.getByTestId(`${name}-input`);
/**
 * The verdict is read from the last dash-separated part of each line's test id.
 */
const verdicts = () =>
  screen.getAllByTestId(/^next-info-/).map((line) => String(line.props.testID).split('-').at(-1));

test('password rules wait for a touch, then follow both passwords', () => {
  render(<Fields />, { wrapper: ThemeProvider });
  expect(verdicts()).toEqual(['info', 'info']);
  fireEvent.changeText(input('next'), 'abc');
  // "abc" has three characters, one too few, but differs from the old password, which is still
  // empty.
  expect(verdicts()).toEqual(['error', 'success']);
  fireEvent.changeText(input('next'), 'abcd');
  // Only the other field changes here, yet the second rule must turn, since its comparison value
  // is watched.
  fireEvent.changeText(input('old'), 'abcd');
  expect(verdicts()).toEqual(['success', 'error']);
});

test('a new default value is formatted and replaces the text; an empty one does not', () => {
  render(<Fields defaultMonth="123" />, { wrapper: ThemeProvider });
  expect(input('month')).toHaveDisplayValue('12');
  fireEvent.changeText(input('month'), '5');
  fireEvent(input('month'), 'blur');
  // The empty default is skipped, so the "5" that was padded to "05" stays.
  screen.rerender(<Fields defaultMonth="" />);
  expect(input('month')).toHaveDisplayValue('05');
  screen.rerender(<Fields defaultMonth="11" />);
  expect(input('month')).toHaveDisplayValue('11');
});

test('a month whose last digit comes as the field is left keeps it', () => {
  render(<Fields />, { wrapper: ThemeProvider });
  // One `act` around both events keeps the field from rendering between them. At the blur its
  // `value` is still the old "1", and padding that would overwrite "12" with "01".
  const typeAndLeave = (text: string) =>
    act(() => {
      fireEvent.changeText(input('month'), text);
      fireEvent(input('month'), 'blur');
    });
  fireEvent.changeText(input('month'), '1');
  typeAndLeave('12');
  expect(input('month')).toHaveDisplayValue('12');
  // The reverse case: the rendered text is still "12", but the "7" just typed is what gets padded.
  typeAndLeave('7');
  expect(input('month')).toHaveDisplayValue('07');
});
