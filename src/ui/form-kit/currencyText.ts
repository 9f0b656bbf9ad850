import { filterInputValue, type CurrencyConfig } from '@/app/format';

/** The form holds an amount without grouping and with "." as its decimal mark. */
export function toStoredAmount(shown: string, config?: CurrencyConfig): string {
  if (!config) return shown;
  return shown
    .replaceAll(config.groupingSeparator ?? '', '')
    .replaceAll(config.decimalSeparator, '.');
}

export function toShownAmount(stored: string, config?: CurrencyConfig): string {
  // The mark goes first: where "." groups the digits, the filter would drop it as grouping.
  const marked = stored.replace('.', config?.decimalSeparator ?? '.');
  return filterInputValue(marked, 'currency', config);
}
