/*
 * Presses the copy button with a clipboard that takes the text and with one that refuses it, and
 * checks the copied digits and the number of toasts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useToastStore } from '@/kit/toasts';
import { Clipboard } from '@/platform/clipboard';
import { BankAccountCopy } from './BankAccountCopy';

test.each([
  [true, 1],
  [false, 0],
])('the digits are copied; taken by the phone %s: told %d times', async (isTaken, told) => {
  // The store outlives a case, so the toast of the first would be counted in the second.
  useToastStore.setState({ toasts: [] });
  const writeText = jest.spyOn(Clipboard, 'writeText').mockResolvedValue(isTaken);
  render(
    <BankAccountCopy bankAccount="PL 94 0000-1234">
      <Text>94 0000 1234</Text>
    </BankAccountCopy>,
  );
  await act(async () => fireEvent.press(screen.getByRole('button')));
  expect(writeText).toHaveBeenLastCalledWith('9400001234');
  expect(useToastStore.getState().toasts).toHaveLength(told);
});
