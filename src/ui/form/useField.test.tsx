import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { ThemeProvider } from '@/ui/theme';
import { FormCheckbox } from './checkbox/FormCheckbox';
import { FormConfirmationCodeField } from './code/FormConfirmationCodeField';
import { FormRadioGroup } from './radio/FormRadioGroup';
import { FormSelect } from './select/FormSelect';
import { FormTextField } from './text/FormTextField';

const readValues = jest.fn();

let submit: (request: Promise<void>) => Promise<void>;

function Fields() {
  const { control, getValues, handleSubmit } = useForm({
    defaultValues: { login: 'ewa', code: '12', gender: 'f', country: 'PL', terms: false },
  });
  readValues.mockImplementation(getValues);
  submit = (request) => handleSubmit(() => request)();
  return (
    <>
      <FormTextField control={control} name="login" testID="login" />
      <FormConfirmationCodeField control={control} name="code" testID="code" />
      <FormRadioGroup control={control} name="gender" options={{ m: { label: 'Male' } }} />
      <FormSelect control={control} name="country" items={{ PL: 'Poland' }} testID="country" />
      <FormCheckbox control={control} name="terms" text="Terms" testID="terms" />
    </>
  );
}

function changeAll() {
  fireEvent.changeText(screen.getByTestId('login-input'), 'ewa2');
  fireEvent.changeText(screen.getByTestId('code-code-field'), '123');
  fireEvent.press(screen.getByRole('radio'));
  fireEvent.press(screen.getByRole('checkbox'));
}

test('fields take no change while their form is sent, say so, and take it afterwards', async () => {
  render(<Fields />, { wrapper: ThemeProvider });
  let answer = () => {};
  const request = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await act(async () => void submit(request));
  const before = { ...readValues() };
  changeAll();
  expect(readValues()).toEqual(before);
  expect(screen.getByTestId('login-input')).toBeBusy();
  expect(screen.getByTestId('country')).toBeDisabled();

  await act(async () => answer());
  changeAll();
  expect(readValues()).toMatchObject({ login: 'ewa2', code: '123', gender: 'm', terms: true });
});
