// The phone's half, on a text input that behaves as ReactEditText.kt.
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { takeWholeNumber } from '@/kit/decimal';
import { ThemeProvider } from '@/ui/theme';
import { BareInput } from './BareInput';

const phone = {
  text: '',
  cursor: 0,
  events: 0,
  setTextAndSelection(_input: unknown, event: number, text: string | null, start: number) {
    if (event < phone.events) return;
    if (text !== null) {
      // Android keeps the cursor at about the same share of the text.
      phone.cursor = Math.floor((phone.cursor * text.length) / phone.text.length);
      phone.text = text;
    }
    if (start >= 0) phone.cursor = start;
  },
};

// Jest's preset has a stand-in for the whole component.
const FOLDER = 'react-native/Libraries/Components/TextInput';
jest
  .spyOn(jest.requireActual('react-native'), 'TextInput', 'get')
  .mockReturnValue(jest.requireActual(`${FOLDER}/TextInput`).default);
Object.assign(jest.requireActual(`${FOLDER}/AndroidTextInputNativeComponent`).Commands, {
  setTextAndSelection: phone.setTextAndSelection,
});

/**
 * The phone shows a key at once, "<" is backspace. The app hears of it when the returned function is
 * called.
 */
function press(key: string) {
  const { text, cursor } = phone;
  const before = key === '<' ? text.slice(0, cursor - 1) : text.slice(0, cursor) + key;
  phone.text = before + text.slice(cursor);
  phone.cursor = before.length;
  phone.events++;
  const nativeEvent = {
    text: phone.text,
    eventCount: phone.events,
    selection: { start: phone.cursor, end: phone.cursor },
  };
  return () => fireEvent(input(), 'change', { nativeEvent });
}

const input = () => screen.getByTestId('code');

function PostalCode() {
  const [code, setCode] = useState('12');
  return (
    <BareInput
      format={(typed) => typed.replace(/\D/g, '').replace(/^(\d\d)(?=\d)/, '$1-')}
      onChangeText={setCode}
      testID="code"
      value={code}
    />
  );
}

test('the cursor follows the digits past a separator, also when two keys come at once', () => {
  Object.assign(phone, { text: '12', cursor: 1 });
  render(<PostalCode />, { wrapper: ThemeProvider });
  press('3')();
  press('4')();
  expect(phone).toMatchObject({ text: '13-42', cursor: 4 });

  const [first, second] = [press('5'), press('6')];
  first();
  expect(phone).toMatchObject({ text: '13-4562', cursor: 6 });
  second();
  phone.cursor = 2;
  press('x')();
  expect(phone).toMatchObject({ text: '13-4562', cursor: 2 });
});

const readLimit = jest.fn<void, [string]>();

function Limit() {
  const [limit, setLimit] = useState('5000');
  readLimit(limit);
  return (
    <BareInput
      keepsZeros
      format={takeWholeNumber}
      inputMode="numeric"
      onChangeText={setLimit}
      testID="code"
      value={limit}
    />
  );
}

test('the zeros of a limit wait for its new first digit, and count for nothing meanwhile', () => {
  Object.assign(phone, { text: '5000', cursor: 1 });
  render(<Limit />, { wrapper: ThemeProvider });
  fireEvent(input(), 'focus');
  press('<')();
  expect(phone).toMatchObject({ text: '000', cursor: 0 });
  expect(readLimit).toHaveBeenLastCalledWith('0');
  press('3')();
  expect(phone).toMatchObject({ text: '3000', cursor: 1 });

  // Both at once.
  const [first, second] = [press('<'), press('4')];
  act(() => {
    first();
    second();
  });
  expect(phone).toMatchObject({ text: '4000', cursor: 1 });

  // A key behind the zeros drops them, and so does leaving the field.
  press('<')();
  phone.cursor = 3;
  press('7')();
  expect(phone).toMatchObject({ text: '7', cursor: 1 });
  press('0')();
  press('5')();
  phone.cursor = 1;
  press('<')();
  expect(phone).toMatchObject({ text: '05', cursor: 0 });
  fireEvent(input(), 'blur');
  expect(phone.text).toBe('5');
  fireEvent(input(), 'focus');
  expect(phone.text).toBe('5');
});

test('a number pad with digits of its own types ours', () => {
  Object.assign(phone, { text: '5000', cursor: 4 });
  render(<Limit />, { wrapper: ThemeProvider });
  press('٢')();
  press('۵')();
  expect(phone.text).toBe('500025');
});
