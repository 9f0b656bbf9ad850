import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { UserApiClient } from '@/app/account';
import { translatorOf } from '@/app/i18n';
import { QueryProvider } from '@/kit/query';
import {
  type LimitRequest,
  LimitsAnswer,
  limitValueText,
  refusalText,
  toTypedText,
} from '@/limit-rules';
import { ThemeProvider } from '@/ui/theme';
import {
  changesOf,
  currentText,
  defaultText,
  faultsOf,
  followLimits,
  isOvertaken,
  toFormValues,
} from './limitChanges';
import { LimitRow } from './LimitRow';
import { LimitsForm } from './LimitsForm';

const t = translatorOf('pl');

type Changes = {
  currentValue?: number | null;
  requestedValue?: number;
  updateStatus?: string | null;
};

/** The four limits as the account platform sends them. */
const limitsWith = (daily: Changes = {}, dailyTime: Changes = {}) =>
  LimitsAnswer.parse([
    record('DAILY_MAX_DEPOSIT', 7, 500, 5000, daily),
    record('MONTHLY_MAX_DEPOSIT', 9, 20_000, 1_000_000),
    record('DAILY_SESSION_TIME_LIMIT', 13, 100, 960, dailyTime),
    record('MONTHLY_SESSION_TIME_LIMIT', 15, 36_000, 36_000),
  ]).data;

function record(name: string, code: number, value: number, max: number, changes: Changes = {}) {
  const timeUnit = name.includes('TIME') ? 'MINUTES' : undefined;
  return {
    type: { name, code },
    currentValue: value,
    details: { defaultValue: max, maxValue: max, minValue: 1, timeUnit },
    updateStatus: 'OK',
    ...changes,
  };
}

/** What is sent after the customer has typed these into the form. */
function typed(limits = limitsWith(), { deposit = '', hours = '' }) {
  const values = toFormValues(limits, currentText);
  if (deposit) values.deposit.DAILY_MAX_DEPOSIT = deposit;
  if (hours) values.sessionTime.DAILY_SESSION_TIME_LIMIT = hours;
  return changesOf(limits, values);
}

test('only what differs is sent, in whole minutes', () => {
  // 100 minutes read as 1.666… hours, and are the same 100 minutes again.
  expect(typed(limitsWith(), {})).toEqual([]);
  expect(typed(limitsWith(), { deposit: '600.', hours: '3' })).toEqual([
    { type: 7, value: 600 },
    { type: 13, value: 180, timeUnit: 'MINUTES' },
  ]);
  const halfAMinuteMore = String(100.4 / 60);
  expect(typed(limitsWith({}, { currentValue: 90 }), { hours: halfAMinuteMore })).toEqual([
    { type: 13, value: 100, timeUnit: 'MINUTES' },
  ]);
});

test.each([
  ['200,00', '200.', '200.'],
  ['1,5', '1.', '1.'],
  [',50', '0.', '0.'],
  ['007', '7', '7'],
  ['2h', '2', '2'],
])('"%s" typed key by key is %s PLN or %s hours', (keys, money, time) => {
  const [deposit, , hours] = limitsWith();
  const keyByKey = (limit = deposit) =>
    keys.split('').reduce((text, key) => toTypedText(limit!, text + key), '');
  expect([keyByKey(deposit), keyByKey(hours)]).toEqual([money, time]);
});

test.each([
  ['1.000 zł', '1000'],
  ['1 000,00', '1000.'],
  ['1.000,00', '1000.'],
  ['1,000,000.00', '1000000.'],
  ['12,5000', '12.'],
])('"%s" pasted as a limit of deposits is %s', (pasted, taken) => {
  expect(toTypedText(limitsWith()[0]!, pasted)).toBe(taken);
});

test('a limit that the operator has set below an hour does not block the others', () => {
  const halfAnHour = limitsWith({}, { currentValue: 30 });
  expect(typed(halfAnHour, { deposit: '100' })).toEqual([{ type: 7, value: 100 }]);
  expect(typed(halfAnHour, { deposit: '100', hours: '0' })).toEqual([]);
  // With the daily limit the monthly one is judged too, which has no room for it.
  const values = toFormValues(halfAnHour, currentText);
  values.sessionTime.DAILY_SESSION_TIME_LIMIT = '24';
  expect(faultsOf(halfAnHour, values).map(({ field }) => field)).toEqual([
    'sessionTime.DAILY_SESSION_TIME_LIMIT',
    'sessionTime.MONTHLY_SESSION_TIME_LIMIT',
  ]);
});

test('nothing is sent for an invalid form or for a limit that is waiting', () => {
  expect(typed(limitsWith(), { deposit: '667' })).toEqual([]);
  expect(typed(limitsWith({ currentValue: null }), {})).toEqual([]);
  const waiting = limitsWith({ updateStatus: 'STATUS_LIMIT_INCREASE_ALREADY_REQUESTED' });
  expect(typed(waiting, { deposit: '600' })).toEqual([]);
  expect(toFormValues(waiting, defaultText).deposit).toEqual({
    DAILY_MAX_DEPOSIT: '500',
    MONTHLY_MAX_DEPOSIT: '1000000',
  });
});

test.each([
  [undefined, [{ type: 7, value: 600 }], '5000'],
  [null, [{ type: 7, value: 600 }], '5000'],
  ['UPDATE_DELAYED', [], '500'],
  ['CHANGE_RESTRICTED_BY_RULES', [], '500'],
])('a limit with the status %s: %j is sent, and its default is %s', (updateStatus, sent, text) => {
  const limits = limitsWith({ updateStatus });
  expect(typed(limits, { deposit: '600' })).toEqual(sent);
  expect(toFormValues(limits, defaultText).deposit.DAILY_MAX_DEPOSIT).toBe(text);
});

test('fresh limits leave what was typed, and nothing else is sent for them', () => {
  const before = limitsWith({}, { currentValue: 120 });
  const now = limitsWith({ currentValue: 200 }, { currentValue: 60 });
  const values = toFormValues(before, currentText);
  values.deposit.DAILY_MAX_DEPOSIT = '300';

  const followed = followLimits(values, before, now);
  expect(changesOf(now, followed)).toEqual([{ type: 7, value: 300 }]);
  expect(now.map((limit) => isOvertaken(limit, before, followed))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test("the defaults are the platform's own, and can be saved", () => {
  const defaults = toFormValues(limitsWith(), defaultText);
  expect(defaults).toEqual({
    deposit: { DAILY_MAX_DEPOSIT: '5000', MONTHLY_MAX_DEPOSIT: '1000000' },
    sessionTime: { DAILY_SESSION_TIME_LIMIT: '16', MONTHLY_SESSION_TIME_LIMIT: '600' },
  });
  expect(faultsOf(limitsWith(), defaults)).toEqual([]);
});

test.each([
  [0.01, true, '1\u00A0minuta'],
  [1.5, true, '1\u00A0godzina 30\u00A0minut'],
  [24, true, '24\u00A0godziny'],
  [1440.5, false, '1\u00A0440,5\u00A0PLN'],
])('%d (time: %s) reads %s', (value, isTimeUnit, text) => {
  expect(limitValueText(value, isTimeUnit, t)).toBe(text);
});

test.each([
  ['date', { requestedValue: 600 }],
  ['value', { requestedValidFrom: 1 }],
])('a higher limit that waits, of which the platform gives no %s', (_, known) => {
  const updateStatus = 'STATUS_LIMIT_INCREASE_ALREADY_REQUESTED';
  const [limit] = limitsWith({ updateStatus, ...known });
  render(<LimitRow limit={limit!}>{null}</LimitRow>, { wrapper: ThemeProvider });
  screen.getByText('Teraz 500\u00A0PLN. Wyższy limit zacznie obowiązywać później.');
});

const SENT: LimitRequest[] = [{ type: 7, value: 600 }];
const FAILED = 'Dzienny limit wpłat: nie mogliśmy zapisać tej wartości.';

test.each([
  ['OK', undefined],
  ['UPDATE_DELAYED', undefined],
  ['CHANGE_RESTRICTED_BY_RULES', FAILED],
  ['VALUE_LOWER_THAN_AVAILABLE_MIN_VALUE_FOR_LIMIT', FAILED],
  ['VALUE_CHANGE_FOR_LIMIT_ALREADY_REQUESTED', FAILED],
  [
    'VALUE_HIGHER_THAN_AVAILABLE_MAX_VALUE_FOR_LIMIT',
    'Najwyższy dzienny limit wpłat to 5\u00A0000\u00A0PLN.',
  ],
])('a sent limit that is answered with %s: %s', (updateStatus, text) => {
  expect(refusalText(limitsWith({ updateStatus }), SENT, t)).toBe(text);
});

test('an increase that was waiting already stands in the way of another wish', () => {
  const updateStatus = 'STATUS_LIMIT_INCREASE_ALREADY_REQUESTED';
  const answerTo = (requestedValue: number) =>
    refusalText(limitsWith({ updateStatus, requestedValue }), SENT, t);
  expect([answerTo(600), answerTo(5000)]).toEqual([undefined, FAILED]);
});

test('a refusal of a limit that was not sent is none', () => {
  const answer = limitsWith({}, { updateStatus: 'CHANGE_RESTRICTED_BY_RULES' });
  expect(refusalText(answer, SENT, t)).toBeUndefined();
});

test.each([
  ['300', [[{ type: 7, value: 300 }]]],
  // Too much for the monthly limit, no limit at all, and what holds now.
  ['3000', []],
  ['', []],
  ['500', []],
])('"%s", whose last key comes together with the press of "Save"', async (text, sent) => {
  const put = jest.spyOn(UserApiClient, 'put').mockResolvedValue({ data: [] });
  put.mockClear();
  render(
    <QueryProvider>
      <LimitsForm limits={limitsWith()} onEnd={jest.fn()} />
    </QueryProvider>,
    { wrapper: ThemeProvider },
  );
  const field = screen.getByTestId('limitsTextInput-DAILY_MAX_DEPOSIT-input');
  await act(async () => fireEvent.changeText(field, '30'));
  await act(async () => {
    fireEvent.changeText(field, text);
    fireEvent.press(screen.getByTestId('limitsEditSaveButton'));
  });
  expect(put.mock.calls.map(([, body]) => body)).toEqual(sent);
});
