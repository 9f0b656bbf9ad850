/*
 * Drives the amount form through its input and quick amounts, with a resolver that refuses less
 * than 20. `Verdict` stands where the action would and shows whether the form is valid. Tests open
 * the form without a minimum and hand one in later through `learnLeast`, as when a limit arrives
 * after the first render. The table at the end checks `readAmount` alone.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Keyboard, Text } from 'react-native';
import { z } from 'zod';
import { ThemeProvider } from '@/ui/theme';
import { PaymentSchema, readAmount } from './amount';
import { PaymentForm } from './PaymentForm';
import { PaymentFormProvider, usePaymentForm } from './PaymentFormProvider';

const atLeast20 = PaymentSchema.refine(({ amount }) => Number(amount) >= 20, {
  path: ['amount'],
  message: 'At least 20',
});

function Verdict() {
  const { formState } = usePaymentForm();
  return <Text testID="verdict">{formState.isValid ? 'valid' : 'invalid'}</Text>;
}

/**
 * A start amount travels as the schema's default; without one, the provider gets no schema.
 */
function open(startAmount?: string) {
  const schema = startAmount && z.object({ amount: z.string().default(startAmount) });
  const form = (minAmount?: number) => (
    <PaymentFormProvider schema={schema || undefined} resolverSchema={atLeast20}>
      <PaymentForm minAmount={minAmount} actionComponent={<Verdict />} />
    </PaymentFormProvider>
  );
  render(form(), { wrapper: ThemeProvider });
  return { learnLeast: (minAmount: number) => screen.rerender(form(minAmount)) };
}

const input = () => screen.getByTestId('money-input');
const type = (text: string) => fireEvent.changeText(input(), text);
const verdict = async (expected: string) =>
  waitFor(() => expect(screen.getByTestId('verdict')).toHaveTextContent(expected));

test('an empty form takes the first quick amount once, and judges each later one', async () => {
  open().learnLeast(0);
  await waitFor(() => expect(input()).toHaveProp('value', '10'));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('10 PLN');
  // The form was told a minimum of 0, so it proposes 10, which the resolver then refuses.
  await verdict('invalid');
  expect(screen.getByText('At least 20')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('50 PLN'));
  await verdict('valid');
  expect(input()).toHaveProp('value', '50');

  // The emptied field stays empty: the proposal does not come back.
  type('');
  await verdict('invalid');
  expect(input()).toHaveProp('value', '');
});

test('nothing is proposed that would be refused, nor under the customer’s fingers', async () => {
  const { learnLeast } = open();
  expect(input()).toHaveProp('value', '');
  learnLeast(20);
  // 10 lies below the new minimum, so 30 is now the first quick amount.
  await waitFor(() => expect(input()).toHaveProp('value', '30'));
  expect(screen.queryByText('10 PLN')).toBeNull();
  learnLeast(200);
  await waitFor(() => expect(input()).toHaveProp('value', '200'));
  fireEvent(input(), 'focus');
  learnLeast(20);
  // Waits for the button first: it proves that the new minimum has arrived, so the unchanged 200
  // means something.
  await waitFor(() => expect(screen.getByText('30 PLN')).toBeOnTheScreen());
  expect(input()).toHaveProp('value', '200');
});

test('a quick amount ends the typing, or the next digits would be added to it', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  open().learnLeast(0);
  await waitFor(() => expect(input()).toHaveProp('value', '10'));
  // The form's own proposal must leave the keyboard alone; only a press closes it.
  expect(dismiss).not.toHaveBeenCalled();
  fireEvent(input(), 'focus');
  fireEvent.press(screen.getByText('50 PLN'));
  expect(dismiss).toHaveBeenCalledTimes(1);
  await verdict('valid');
});

test('a quick amount counts though another was typed in the same go', async () => {
  open().learnLeast(0);
  await waitFor(() => expect(input()).toHaveProp('value', '10'));
  // Inside one `act` no render comes between the two events, so the press meets a form that still
  // shows 10 as chosen.
  await act(async () => {
    type('500');
    fireEvent.press(screen.getByText('10 PLN'));
  });
  expect(input()).toHaveProp('value', '10');
});

test('an amount given at the start stays, and only money can be typed', async () => {
  open('25').learnLeast(20);
  await verdict('valid');
  expect(input()).toHaveProp('value', '25');
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();

  // One leading zero goes, the comma becomes a point, and the third decimal and the letters are
  // dropped.
  type('0012,345 zł');
  await waitFor(() => expect(input()).toHaveProp('value', '012.34'));
});

test.each([
  ['', undefined],
  ['.', undefined],
  ['0', 0],
  ['12.', 12],
  ['.5', 0.5],
])('the typed amount "%s" is %s', (text, expected) => {
  // No number gives undefined and not 0, so an empty field differs from a typed zero.
  expect(readAmount(text)).toBe(expected);
});
