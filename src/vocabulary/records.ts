import { z } from 'zod';
import { isRecord } from '@/kit/data';

/** The line of a market, such as `{ total: '2.5' }`. */
export const SpecifierValues = z.custom<Record<string, string>>((value) => {
  if (!isRecord(value)) return false;
  for (const key in value) if (typeof value[key] !== 'string') return false;
  return true;
}, 'Expected texts by key');
export type SpecifierValues = z.infer<typeof SpecifierValues>;

export const Competitor = z.object({
  id: z.string(),
  name: z.string(),
  /** A runner of a race or an outright may have none. */
  homeAway: z.string().nullish(),
});
export type Competitor = z.infer<typeof Competitor>;

/** The feed that a market's prices come from. */
export const OddsSource = z.object({ providerId: z.string(), subProviderId: z.string() });
export type OddsSource = z.infer<typeof OddsSource>;
