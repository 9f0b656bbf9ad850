import { formatOdds } from '@/ui/format';

/** Bare text: it must stand inside a `Text`. */
export function FormattedOdds({ value }: { value: number | string }) {
  return formatOdds(value);
}
