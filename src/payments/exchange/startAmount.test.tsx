import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { PaymentForm, PaymentFormProvider, usePaymentForm } from '@/account';
import { ThemeProvider } from '@/ui/theme';
import { DepositSchema, type DepositValues } from '../deposit/form/depositForm';
import { useStartAmount } from './startAmount';

const PROVIDER = { providerId: 1, paymentProvider: 'TPAY_DEPOSIT', limits: { minAmount: 20 } };

/** Stands for the answer that names the providers. */
function Answer() {
  const { setValue } = usePaymentForm<DepositValues>();
  useStartAmount();
  return <Pressable testID="answer" onPress={() => setValue('selectedProvider', PROVIDER)} />;
}

test.each([
  ['is raised to the least that the provider takes', false, '20'],
  ['stays under the customer’s fingers', true, '10'],
])('the proposed amount %s', async (_, isInField, expected) => {
  render(
    <PaymentFormProvider schema={DepositSchema}>
      <PaymentForm actionComponent={<Answer />} />
    </PaymentFormProvider>,
    { wrapper: ThemeProvider },
  );
  const amount = screen.getByTestId('money-input');
  await waitFor(() => expect(amount).toHaveProp('value', '10'));
  if (isInField) fireEvent(amount, 'focus');
  fireEvent.press(screen.getByTestId('answer'));
  await waitFor(() => expect(amount).toHaveProp('value', expected));
});
