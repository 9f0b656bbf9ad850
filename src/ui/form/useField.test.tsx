/*
 * Checks across five kinds of field that a form being sent keeps its values, and that the fields
 * work again once sending ends. The request is a promise the test resolves itself, so it can act
 * in the middle of sending.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Text } from 'react-native';
import { ThemeProvider } from '@/ui/theme';
import { FormCheckbox } from './checkbox/FormCheckbox';
import { FormConfirmationCodeField } from './code/FormConfirmationCodeField';
import { FormRadioGroup } from './radio/FormRadioGroup';
import { FormSelect } from './select/FormSelect';
import { FormTextField } from './text/FormTextField';

/**
 * Gives the test the form's `getValues`, which exists only inside the component; each render of
 * `Fields` sets it again.
 */
const readValues = jest.fn();

function Fields({ send }: { send: () => Promise<void> }) {
  const { control, getValues, handleSubmit } = useForm({
    defaultValues: { login: 'ewa', code: '12', gender: 'f', country: 'PL', terms: false },
  });
  readValues.mockImplementation(getValues);
  return (
    <>
      <FormTextField control={control} name="login" testID="login" />
      <FormConfirmationCodeField control={control} name="code" testID="code" />
      <FormRadioGroup control={control} name="gender" options={{ m: { label: 'Male' } }} />
      <FormSelect control={control} name="country" items={{ PL: 'Poland' }} testID="country" />
      <FormCheckbox control={control} name="terms" text="Terms" testID="terms" />
      <Text onPress={() => void handleSubmit(send)()}>Send</Text>
    </>
  );
}

/**
 * The only radio offered is "m" while the form starts with "f", so the press is a real change. The
 * select is not touched here.
 */
function changeAll() {
  fireEvent.changeText(screen.getByTestId('login-input'), 'ewa2');
  fireEvent.changeText(screen.getByTestId('code-code-field'), '123');
  fireEvent.press(screen.getByRole('radio'));
  fireEvent.press(screen.getByRole('checkbox'));
}

test('fields take no change while their form is sent, say so, and take it afterwards', async () => {
  let answer = () => {};
  const request = new Promise<void>((resolve) => {
    answer = resolve;
  });
  render(<Fields send={() => request} />, { wrapper: ThemeProvider });
  // The async `act` lets the submit begin and the fields render as sending before they are tried.
  await act(async () => fireEvent.press(screen.getByText('Send')));
  // A copy, so that a later write into the same object could not change both sides of the
  // comparison.
  const before = { ...readValues() };
  changeAll();
  expect(readValues()).toEqual(before);
  // The text field reports busy, whereas the select is disabled.
  expect(screen.getByTestId('login-input')).toBeBusy();
  expect(screen.getByTestId('country')).toBeDisabled();

  // Resolving the request ends the submit, and the same actions must now reach the form.
  await act(async () => answer());
  changeAll();
  expect(readValues()).toMatchObject({ login: 'ewa2', code: '123', gender: 'm', terms: true });
});
