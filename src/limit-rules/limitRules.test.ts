/*
 * Runs the limit rules end to end: server records are parsed into hours, turned into suggested
 * form texts, judged by the form schema and sent as minutes. Two builders supply the records and
 * the form values, so each case spells out only what matters to it.
 */
import { schemaDefaults } from '@/app/formDefaults';
import { LimitsResponse } from './limitRecords';
import { LimitsFormSchema, LimitsFormSchemaWithEffects } from './limitsForm';
import { suggestLimits } from './suggestLimits';

/**
 * Figures are in minutes, as the server sends them: 960 is 16 hours and 1440 is 24.
 */
const sessionLimit = (currentValue: number | string | null) => ({
  type: { name: 'DAILY_SESSION_TIME_LIMIT', code: 13 },
  currentValue,
  details: { defaultValue: 960, maxValue: 1440, timeUnit: 'MINUTES' },
  updateStatus: 'OK',
});

/**
 * Each pair is daily, then monthly. The default session times are valid together (16 × 30 = 480,
 * within 600), so deposit cases get no messages from them.
 */
const form = (deposit: [string, string], sessionTime: [string, string] = ['16', '600']) => ({
  deposit: { DAILY_MAX_DEPOSIT: deposit[0], MONTHLY_MAX_DEPOSIT: deposit[1] },
  sessionTime: {
    DAILY_SESSION_TIME_LIMIT: sessionTime[0],
    MONTHLY_SESSION_TIME_LIMIT: sessionTime[1],
  },
});

/** The first message of each field, as the form shows it. */
function messagesOf(values: unknown) {
  // Keyed by the last part of the path, which works because the four limit names are distinct
  // across both groups.
  const messages: Record<string, string> = {};
  for (const { path, message } of LimitsFormSchema.safeParse(values).error?.issues ?? [])
    messages[String(path.at(-1))] ??= message.replace('vm_common:account.limits.', '');
  return messages;
}

test('session times are read in hours, and a limit without a value counts as not set', () => {
  const { data, isLimitsSet } = LimitsResponse.parse([sessionLimit(90)]);
  expect(data[0]).toMatchObject({ currentValue: 1.5, details: { maxValue: 24 } });
  expect(isLimitsSet).toBe(true);

  // A null value becomes 0 hours, and that zero is what makes isLimitsSet false.
  const unset = LimitsResponse.parse([sessionLimit('90'), sessionLimit(null)]);
  expect(unset).toMatchObject({
    isLimitsSet: false,
    data: [{ currentValue: 1.5 }, { currentValue: 0 }],
  });
});

test('a form starts with values that hold, and sends hours as minutes', () => {
  expect(LimitsFormSchemaWithEffects.parse(schemaDefaults(LimitsFormSchema))).toEqual([
    { type: 7, value: 5000 },
    { type: 9, value: 1_000_000 },
    { type: 13, value: 960, timeUnit: 'MINUTES' },
    { type: 15, value: 36_000, timeUnit: 'MINUTES' },
  ]);
  // 100 minutes, read from the server as a fraction of hours.
  const sent = LimitsFormSchemaWithEffects.parse(form(['1', '30'], [String(100 / 60), '600']));
  // Index 2 is the daily session time, by the order of LIMIT_MAPPINGS. Without rounding in
  // toMinutes the fraction might not return to exactly 100.
  expect(sent[2]).toMatchObject({ value: 100 });
});

test('a form starts with nothing that the platform refuses, and still with values that hold', () => {
  // Replaces details whole, so timeUnit is gone; the conversion to hours still happens, because it
  // goes by the type's name.
  const maximum = (name: string, code: number, maxValue: number | string | null) => ({
    ...sessionLimit(null),
    type: { name, code },
    details: { defaultValue: null, maxValue },
  });
  const { data } = LimitsResponse.parse([
    maximum('MONTHLY_MAX_DEPOSIT', 9, 60_000),
    maximum('DAILY_SESSION_TIME_LIMIT', 13, '630'),
    maximum('MONTHLY_SESSION_TIME_LIMIT', 15, null),
  ]);
  // The monthly maximum of 60000 leaves 2000 a day, below the default 5000. 630 minutes are 10.5
  // hours, of which 10 whole ones remain. The null maximum reads as 0 and leaves 600 alone.
  expect(suggestLimits(data)).toEqual(form(['2000', '60000'], ['10', '600']));
  expect(LimitsFormSchema.safeParse(suggestLimits(data)).success).toBe(true);
});

// For 40 a day and 1000 a month, the highest day is floor(1000 / 30) = 33 and the lowest month 40
// × 30 = 1200. With 20 a month the highest day would be 0, so only the monthly field complains.
// The last case sits exactly on the limit: 40000 × 30 = 1200000.
test.each([
  [form(['0', '']), { DAILY_MAX_DEPOSIT: 'deposit.daily.required' }],
  [form(['1'.repeat(16), '1']), { DAILY_MAX_DEPOSIT: 'deposit.daily.tooHigh' }],
  [
    form(['40', '1000']),
    {
      DAILY_MAX_DEPOSIT: 'deposit.daily.outOfMonthlyRange|daily:33|monthly:1\u00a0000',
      MONTHLY_MAX_DEPOSIT: 'deposit.monthly.outOfDailyRange|daily:40|monthly:1\u00a0200',
    },
  ],
  [
    form(['2', '20']),
    { MONTHLY_MAX_DEPOSIT: 'deposit.monthly.outOfDailyRange|daily:2|monthly:60' },
  ],
  [
    form(['1', '30'], ['25', '745']),
    {
      DAILY_SESSION_TIME_LIMIT: 'session_time.daily.outOfRange|value:24',
      MONTHLY_SESSION_TIME_LIMIT: 'session_time.monthly.outOfRange|value:744',
    },
  ],
  [form(['40000', '1200000'], ['24', '744']), {}],
])('%j', (values, expected) => {
  const messages = messagesOf(values);
  expect(messages).toMatchObject(expected);
  // toMatchObject ignores extra messages and accepts anything for an empty object, so a valid form
  // needs this exact comparison.
  if (Object.keys(expected).length === 0) expect(messages).toEqual({});
});
