/*
 * Runs keys through the translator of each language and compares the exact text, no-break spaces
 * included. A list of keys gives its first known one, and what is no key comes back unchanged. The
 * plural rules are measured against the engine's own `Intl.PluralRules`.
 */
import { PluralRules } from './pluralRules';
import { translatorOf } from './translate';

const KEY = 'vm_common:loginForm.login.errors.required';

test.each([
  ['pl', KEY, 'Wpisz login'],
  ['en', ['sb_base:noSuchKey', KEY], 'Enter your username'],
  ['pl', ['sb_base:noSuchKey', '-'], '-'],
  ['pl', 'Wynik: 2:1. {Koniec', 'Wynik: 2:1. {Koniec'],
  ['pl', 'constructor:name', 'constructor:name'],
  [
    'pl',
    'sb_sports:noEventsDescription',
    'W\u00A0tej chwili nie ma tu żadnych wydarzeń. Sprawdź pozostałą ofertę.',
  ],
  ['pl', 'vm_common:account.selfExclusion.selfExclusionPeriodRadio.SIX_MONTHS', '6\u00A0miesięcy'],
  ['en', 'vm_common:account.selfExclusion.selfExclusionPeriodRadio.SIX_MONTHS', '6\u00A0months'],
] as const)('in %s, %j reads %j', (language, key, text) => {
  expect(translatorOf(language)(key)).toBe(text);
});

test.each(['pl', 'en'])("the phone's plural rules for %s agree with a full engine", (language) => {
  // 0 to 129 holds the teens below and above 100; 1.5 tests fractions, -2 the sign, and 1012 a
  // teen past 1000.
  const counts = [...Array(130).keys(), 1.5, -2, 1012];
  const categoriesBy = (rules: Pick<Intl.PluralRules, 'select'>) =>
    counts.map((count) => rules.select(count));

  expect(categoriesBy(new PluralRules(language))).toEqual(
    categoriesBy(new Intl.PluralRules(language)),
  );
});
