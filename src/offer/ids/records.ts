import { z } from 'zod';

export const Competitor = z.object({ id: z.string(), name: z.string(), homeAway: z.string() });
export type Competitor = z.infer<typeof Competitor>;

/** The feed that a market's prices come from. */
export const OddsSource = z.object({ providerId: z.string(), subProviderId: z.string() });
export type OddsSource = z.infer<typeof OddsSource>;

/** The line of a market, such as `{ total: '2.5' }`. */
export const SpecifierValues = z.record(z.string(), z.string());
export type SpecifierValues = z.infer<typeof SpecifierValues>;
