/*
 * Checks that the form can become valid whatever a payment method asks for. The methods are mocked
 * while the provider, schema and fields are the real ones, so a method's demands run through
 * rendering, typing and validation together. Form shows its state as one text, which is empty as
 * long as the form is invalid.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useWatch } from 'react-hook-form';
import { Text } from '@/kit/ui';
import { ThemeProvider } from '@/ui/theme';
import { getMethod } from '../methods';
import { BlikFields } from './BlikFields';
import { useDepositForm } from './depositForm';
import { DepositFormProvider } from './DepositFormProvider';

const TERMS = { document: '', privacyClause: '' };

jest.mock('../methods');

function Form() {
  const { control, formState, setValue } = useDepositForm();
  const code = useWatch({ control, name: 'voucherCode' });
  const change = () => setValue('selectedProvider', { providerId: 2, paymentProvider: 'NEXT' });
  return (
    <>
      <BlikFields />
      <Text onPress={change}>Next</Text>
      <Text testID="form">{formState.isValid ? `ready: ${code}` : ''}</Text>
    </>
  );
}

async function showForm() {
  render(
    <DepositFormProvider startAmount="20">
      <Form />
    </DepositFormProvider>,
    { wrapper: ThemeProvider },
  );
  // Lets the effects and the asynchronous validation after mounting finish before the test looks
  // at the form.
  await act(async () => {});
}

test.each([
  ['nothing', {}, ''],
  ['a code', { codeLength: 6 }, '123456'],
  ['a longer code', { codeLength: 8 }, '12345678'],
  ['its terms', { terms: TERMS }, ''],
  ['both', { codeLength: 6, terms: TERMS }, '123456'],
])('whatever a way to pay asks for can be given: %s', async (_, method, code) => {
  jest.mocked(getMethod).mockReturnValue(method);
  await showForm();

  const field = screen.queryByLabelText('Kod BLIK');
  const terms = screen.queryByRole('checkbox');
  // The text holds nine digits among a letter and spaces, so a length of 6 must keep 123456 and a
  // length of 8 must keep 12345678.
  if (field) await act(async () => fireEvent.changeText(field, '12a3 4567 89'));
  if (terms) await act(async () => fireEvent.press(terms));
  expect(screen.getByTestId('form')).toHaveTextContent(`ready: ${code}`.trim());
});

// Eight digits are typed, then the provider changes. A length of 6 cuts the code to 123456 and 0
// empties it; with 9 the code is one digit short, so the form is not ready.
test.each([
  [6, 'ready: 123456'],
  [0, 'ready:'],
  [9, ''],
])('of a code typed for another way to pay, %d digits at most are sent', async (length, form) => {
  jest
    .mocked(getMethod)
    .mockImplementation((code) => ({ codeLength: code === 'NEXT' ? length : 8 }));
  await showForm();
  await act(async () => fireEvent.changeText(screen.getByLabelText('Kod BLIK'), '12345678'));
  await act(async () => fireEvent.press(screen.getByText('Next')));
  expect(screen.getByTestId('form')).toHaveTextContent(form);
});
