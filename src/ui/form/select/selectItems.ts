/** Labels by value, in the order shown. The labels are finished texts, not keys. */
export type SelectItems = Readonly<Record<string, string>>;

export type SelectEntry = { value: string; label: string };

export function findSelectItems(items: SelectItems, query: string): SelectEntry[] {
  // Keyboards put a space behind a suggested word.
  const wanted = query.trim().toLowerCase();
  return Object.entries(items)
    .filter(([, label]) => label.toLowerCase().includes(wanted))
    .map(([value, label]) => ({ value, label }));
}
