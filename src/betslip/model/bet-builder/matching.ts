/*
 * Decides whether a market's line is the one meant by a market id and optional values. Both texts
 * are cut into key and value pairs, kept in a cache that the whole module shares.
 */
import { ownValue } from '@/kit/data';
import type { MarketID, SpecifierValues } from '@/vocabulary';
import type { BetSlipAvailableMarket } from './schemas';

const CACHE_SIZE = 500;
const parsed = new Map<string, ReadonlyMap<string, string>>();

/** Reads "total=2.5|period=1", and the same pieces in a market's id. */
export function parseSpecifiers(text: string): ReadonlyMap<string, string> {
  const known = parsed.get(text);
  if (known) return known;
  // Emptying the full cache keeps it at 500 texts at most; dropped ones are simply parsed again.
  if (parsed.size >= CACHE_SIZE) parsed.clear();
  const specifiers = new Map(text.split(/[|#]/).filter(Boolean).map(splitPiece));
  parsed.set(text, specifiers);
  return specifiers;
}

/** Compares whole values: "total=2" is not the line "total=2.5". */
export function doesEventMarketMatchSpecifiers(
  { specifiers }: Pick<BetSlipAvailableMarket, 'specifiers'>,
  marketId: MarketID,
  specifierValues?: SpecifierValues | null,
): boolean {
  const values = specifierValues ?? {};
  // A market without a line matches only if neither the values nor the id name one.
  if (!specifiers) return Object.keys(values).length === 0 && !marketId.includes('=');
  // Given values win over the id, and extra ones do no harm: total=2.5 matches { total: '2.5',
  // period: '1' }.
  return [...parseSpecifiers(specifiers)].every(
    ([key, value]) => value === (ownValue(values, key) ?? parseSpecifiers(marketId).get(key)),
  );
}

function splitPiece(piece: string): [key: string, value: string] {
  const sign = piece.indexOf('=');
  return sign > 0 ? [piece.slice(0, sign), piece.slice(sign + 1)] : [piece, ''];
}
