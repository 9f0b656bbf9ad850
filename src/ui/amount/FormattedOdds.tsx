import { formatOdds } from '@/app/format';

/** Bare text: it must stand inside a `Text`. */
export function FormattedOdds({ value }: { value: number | string }) {
  return formatOdds(value);
}
