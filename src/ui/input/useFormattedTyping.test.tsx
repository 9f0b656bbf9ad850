// The phone's half, on a text input that behaves as ReactEditText.kt.
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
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

/** The phone shows a key at once. The app hears of it when the returned function is called. */
function press(key: string) {
  const { text, cursor } = phone;
  phone.text = text.slice(0, cursor) + key + text.slice(cursor);
  phone.cursor += key.length;
  phone.events++;
  const nativeEvent = {
    text: phone.text,
    eventCount: phone.events,
    selection: { start: phone.cursor, end: phone.cursor },
  };
  return () => fireEvent(screen.getByTestId('code'), 'change', { nativeEvent });
}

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
