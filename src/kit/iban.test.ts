import { formatAccountNumber, isValidIBAN } from './iban';

test.each([
  ['PL61 1090 1014 0000 0712 1981 2874', true],
  ['DE89370400440532013000', true],
  ['PL61109010140000071219812875', false],
  ['PL6110901014000007121981287', false],
  ['PL61-1090-1014-0000-0712-1981-2874', false],
  ['XX61109010140000071219812874', false],
  ['', false],
])('"%s" is an IBAN: %s', (iban, isValid) => {
  expect(isValidIBAN(iban)).toBe(isValid);
});

test.each(['PL61109010140000071219812874', '61 1090 1014 0000 0712 1981 2874'])(
  'the account number %s is written as on a statement',
  (number) => expect(formatAccountNumber(number)).toBe('61 1090 1014 0000 0712 1981 2874'),
);
