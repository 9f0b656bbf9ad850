import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/kit/ui';
import { ThemeProvider } from '@/ui/theme';
import { getMethod } from '../methods';
import { BlikFields } from './BlikFields';
import { useDepositForm } from './depositForm';
import { DepositFormProvider } from './DepositFormProvider';

const TERMS = { document: '', privacyClause: '' };

jest.mock('../methods');

function Form() {
  const { formState, getValues } = useDepositForm();
  return (
    <>
      <BlikFields />
      <Text testID="form">{formState.isValid ? `ready: ${getValues('voucherCode')}` : ''}</Text>
    </>
  );
}

test.each([
  ['nothing', {}, ''],
  ['a code', { codeLength: 6 }, '123456'],
  ['a longer code', { codeLength: 8 }, '12345678'],
  ['its terms', { terms: TERMS }, ''],
  ['both', { codeLength: 6, terms: TERMS }, '123456'],
])('whatever a way to pay asks for can be given: %s', async (_, method, code) => {
  jest.mocked(getMethod).mockReturnValue(method);
  render(
    <DepositFormProvider startAmount="20">
      <Form />
    </DepositFormProvider>,
    { wrapper: ThemeProvider },
  );
  await act(async () => {});

  const field = screen.queryByLabelText('Kod BLIK');
  const terms = screen.queryByRole('checkbox');
  if (field) await act(async () => fireEvent.changeText(field, '12a3 4567 89'));
  if (terms) await act(async () => fireEvent.press(terms));
  expect(screen.getByTestId('form')).toHaveTextContent(`ready: ${code}`.trim());
});
