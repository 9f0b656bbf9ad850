import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { ThemeProvider } from '@/ui/theme';
import { FormCheckbox } from './checkbox/FormCheckbox';
import { FormConfirmationCodeField } from './code/FormConfirmationCodeField';
import { FormRadioGroup } from './radio/FormRadioGroup';
import { FormSelect } from './select/FormSelect';
import { FormTextField } from './text/FormTextField';
import { FieldsAtRest } from './useField';

const readValues = jest.fn();

function Fields({ isSending }: { isSending: boolean }) {
  const { control, getValues } = useForm({
    defaultValues: { login: 'ewa', code: '12', gender: 'f', country: 'PL', terms: false },
  });
  readValues.mockImplementation(getValues);
  return (
    <FieldsAtRest value={isSending}>
      <FormTextField control={control} name="login" testID="login" />
      <FormConfirmationCodeField control={control} name="code" testID="code" />
      <FormRadioGroup control={control} name="gender" options={{ m: { label: 'Male' } }} />
      <FormSelect control={control} name="country" items={{ PL: 'Poland' }} testID="country" />
      <FormCheckbox control={control} name="terms" text="Terms" testID="terms" />
    </FieldsAtRest>
  );
}

function changeAll() {
  fireEvent.changeText(screen.getByTestId('login-input'), 'ewa2');
  fireEvent.changeText(screen.getByTestId('code-code-field'), '123');
  fireEvent.press(screen.getByRole('radio'));
  fireEvent.press(screen.getByRole('checkbox'));
}

test('fields take no change while their form is sent, say so, and take it afterwards', () => {
  render(<Fields isSending />, { wrapper: ThemeProvider });
  const before = { ...readValues() };
  changeAll();
  expect(readValues()).toEqual(before);
  expect(screen.getByTestId('login-input')).toBeBusy();
  expect(screen.getByTestId('country')).toBeDisabled();

  screen.rerender(<Fields isSending={false} />);
  changeAll();
  expect(readValues()).toMatchObject({ login: 'ewa2', code: '123', gender: 'm', terms: true });
});
