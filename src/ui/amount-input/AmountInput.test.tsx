/*
 * Tests the money field from outside, by its displayed text and by what it reports. Display uses a
 * decimal comma and reports use a dot. Typing, leaving the field and changes by the caller are
 * mixed, because their order decides which text counts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { ThemeProvider } from '@/ui/theme';
import { AmountInput } from './AmountInput';

test('only what the customer does is reported, and the blur handler comes before the last report', () => {
  // Collects reports and blurs in one list, so their order can be checked.
  const heard: string[] = [];
  const field = (value: string, revision = 0) => (
    <AmountInput
      revision={revision}
      onBlur={() => heard.push('left')}
      onChangeText={(text) => heard.push(text)}
      value={value}
    />
  );
  render(field('12.5'), { wrapper: ThemeProvider });
  const input = screen.getByTestId('amount-input');
  expect(input).toHaveDisplayValue('12,50');

  screen.rerender(field('10'));
  expect(input).toHaveDisplayValue('10');
  // Focus empties the display but reports nothing, as the customer has not typed yet.
  fireEvent(input, 'focus');
  expect(input).toHaveDisplayValue('');
  expect(heard).toEqual([]);

  // The value is the same 10; the new revision is what brings it back into the focused field.
  screen.rerender(field('10', 1));
  expect(input).toHaveDisplayValue('10');

  // The next key replaces what the caller has set meanwhile, and only the next.
  fireEvent.changeText(input, '107');
  // The stray sign changes nothing in the amount, so no second "7" is reported.
  fireEvent.changeText(input, '7-');
  fireEvent(input, 'blur');
  expect(heard).toEqual(['7', 'left', '7.00']);
  expect(input).toHaveDisplayValue('7,00');
});

test('what is typed just before the field is left stays, also if a busy phone hands over both at once', () => {
  const heard: string[] = [];
  render(<AmountInput value="25" onChangeText={(text) => heard.push(text)} />, {
    wrapper: ThemeProvider,
  });
  const input = screen.getByTestId('amount-input');
  fireEvent(input, 'focus');
  fireEvent.changeText(input, '100');
  // One act holds both events, so no render comes between them and the blur has to work with the
  // 10 just typed, not the 100 rendered before.
  act(() => {
    fireEvent.changeText(input, '10');
    fireEvent(input, 'blur');
  });
  expect(heard).toEqual(['100', '10', '10.00']);
  expect(input).toHaveDisplayValue('10,00');
});

test('a keyboard hidden by the back key takes the focus with it', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  render(<AmountInput value="25" />, { wrapper: ThemeProvider });
  // Without focus the event must not dismiss anything; the same event after focus must do so once.
  DeviceEventEmitter.emit('keyboardDidHide');
  expect(dismiss).not.toHaveBeenCalled();

  fireEvent(screen.getByTestId('amount-input'), 'focus');
  DeviceEventEmitter.emit('keyboardDidHide');
  expect(dismiss).toHaveBeenCalledTimes(1);
});
