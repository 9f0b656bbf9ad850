const AMOUNT = /^\s*(\d+(?:[.,]\d+)?)\s*([a-z]{3})\s*$/i;

/** "12,50 PLN", as an editor writes it into the calendar's document. */
export function parseCalendarAmount(text: string): { value: number; currency: string } | null {
  const [, value, currency] = AMOUNT.exec(text) ?? [];
  if (!value || !currency) return null;
  return { value: Number(value.replace(',', '.')), currency: currency.toUpperCase() };
}
