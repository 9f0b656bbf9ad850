import { formatCurrencyNumber } from '@/app/format';
import { keepDigits } from '@/kit/decimal';
import { formatFieldText } from '../form/text/fieldText';
import { formatEdit, type TextEdit, type TextFormat } from './formatEdit';

const masked =
  (shape: string): TextFormat =>
  (text) =>
    formatFieldText(text, {
      mask: shape.split('').map((place) => (place === '0' ? /\d/ : place)),
      withMaskedValue: true,
    });

const FORMATS = {
  account: masked('00 0000 0000'),
  date: masked('0000-00-00'),
  amount: formatCurrencyNumber(5),
  name: (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase(),
  // The country code goes once a whole number stands behind it.
  phone: (text: string) => keepDigits(text).replace(/^48(?=\d{9})/, ''),
};

/** "12|3" has its cursor behind the 2. */
function read(text: string): TextEdit {
  const cursor = text.indexOf('|');
  return { text: text.replace('|', ''), cursor };
}

/** What the platform's field makes of a key: "<" is backspace, several digits are pasted. */
function pressed({ text, cursor }: TextEdit, key: string): TextEdit {
  const kept = text.slice(0, key === '<' ? Math.max(0, cursor - 1) : cursor);
  const before = key === '<' ? kept : kept + key;
  return { text: before + text.slice(cursor), cursor: before.length };
}

test.each<[keyof typeof FORMATS, string, string[], string]>([
  ['account', '|', ['6', '1', '1', '0'], '61 10|'],
  ['account', '61 1080| 1014', ['<', '<', '9', '0'], '61 1090| 1014'],
  ['account', '61| 109', ['5'], '61 5|109'],
  ['account', '61 |1090', ['<', '<'], '6|1 090'],
  ['account', '|61', ['10 1090 10'], '10 1090 10|61'],
  ['account', '61 1|090 1014', ['5'], '61 1|090 1014'],
  ['account', '61 1|090', ['x'], '61 1|090'],
  ['date', '2031-06|-17', ['<', '5'], '2031-05|-17'],
  ['date', '2031-|05-17', ['<', '<', '0'], '2030|-05-17'],
  ['amount', '1|2.50', ['5'], '15|2.50'],
  ['amount', '1|.50', ['<', '7'], '7|.50'],
  ['amount', '5|00', ['<', '7', '0', '0'], '700|'],
  ['amount', '12|34', [','], '12.|34'],
  ['amount', '12.|50', ['7'], '12.|50'],
  ['name', '|Jan', ['A'], 'A|jan'],
  ['phone', '486007|0800', ['0'], '60070|0800'],
])('in the %s "%s" the keys %j leave "%s"', (name, shown, keys, left) => {
  const after = keys.reduce(
    (edit, key) => formatEdit(edit.text, pressed(edit, key), FORMATS[name]),
    read(shown),
  );
  expect(after).toEqual(read(left));
});
