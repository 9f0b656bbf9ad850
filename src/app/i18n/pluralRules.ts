/** Plural categories of our two languages, for the phone, whose engine has none. */
export class PluralRules {
  private readonly isPolish: boolean;

  constructor(locales: string | readonly string[] = []) {
    this.isPolish = [locales].flat()[0]?.startsWith('pl') ?? false;
  }

  static supportedLocalesOf = (locales: string | readonly string[]) => [locales].flat();

  resolvedOptions = () => ({
    pluralCategories: this.isPolish ? ['one', 'few', 'many', 'other'] : ['one', 'other'],
  });

  select(count: number): Intl.LDMLPluralRule {
    const n = Math.abs(count);
    if (n === 1) return 'one';
    // A fraction is 'other' in Polish as well, 1.5 for one. English leaves here with each number
    // but 1 and -1.
    if (!this.isPolish || !Number.isInteger(n)) return 'other';
    // The teens end in 2 to 4 and still take 'many': 112 % 100 is 12, so 112 is 'many', while 122
    // is 'few'.
    const isTeen = n % 100 >= 12 && n % 100 <= 14;
    return n % 10 >= 2 && n % 10 <= 4 && !isTeen ? 'few' : 'many';
  }
}

export function providePluralRules() {
  if (!('PluralRules' in Intl)) Object.assign(Intl, { PluralRules });
}
