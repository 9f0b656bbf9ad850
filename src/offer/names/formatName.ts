import { IntlMessageFormat } from 'intl-messageformat';
import { type Language, translatorOf } from '@/app/i18n';
import type { SpecifierValues } from '@/vocabulary';
import { evaluateArithmetic } from './evaluateArithmetic';
import type { NameArguments } from './nameArguments';
import { replaceXWithDraw } from './nameTexts';

const ARITHMETIC_PLACEHOLDER = /\{\((.*?)\)\}/g;

// Reading a template costs far more than filling it in, and an offer has few different ones.
const messages = new Map<string, IntlMessageFormat>();

/** Works out placeholders such as "{(total+1)}" and puts the word for a draw in place of a lone X. */
function findCustomMathVariableInName(
  template: string,
  specifierValues: SpecifierValues | null | undefined,
  language: Language,
): string {
  const computed = template.replace(ARITHMETIC_PLACEHOLDER, (placeholder, expression: string) => {
    const specifier = Object.entries(specifierValues ?? {}).find(([key]) =>
      expression.includes(key),
    );
    if (!specifier) return placeholder;
    const [key, value] = specifier;
    return String(evaluateArithmetic(expression.replace(key, () => value)));
  });
  return replaceXWithDraw(computed, language);
}

/** Fills a market type's template in. Never throws: a broken template gives the "unknown" name. */
export function formatName(
  template: string,
  specifierValues: SpecifierValues | null | undefined,
  values: NameArguments,
  language: Language,
): string {
  try {
    const text = findCustomMathVariableInName(template, specifierValues, language);
    return String(messageOf(text, language).format(values));
  } catch {
    // Not reported: it would be at every render of the row, and the customer sees the outcome.
    return translatorOf(language)('sb_base:unknownName');
  }
}

function messageOf(template: string, language: Language) {
  const key = `${language} ${template}`;
  const message =
    messages.get(key) ?? new IntlMessageFormat(template, language, undefined, { ignoreTag: true });
  messages.set(key, message);
  return message;
}
