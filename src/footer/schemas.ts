/*
 * Describes the published footer document and turns it into a config with defaults filled in and a
 * flag for each list, so that sections need not measure lists. `FooterConfigSchema` refuses the
 * whole document for one wrong part. `FooterConfigByPart` reads each field leniently by the same
 * field schemas, then sends what is left through the strict schema, so both yield the same type.
 */
import { z } from 'zod';
import { optionalFields, recordByRecord } from '@/kit/data';

const DEFAULT_SPONSOR_HEIGHT = 70;

/** Pictures are complete addresses, or paths under the content server's icon folder. */
const Picture = z.string();

const FooterLinkBase = z.object({ name: z.string(), url: z.string(), icon: Picture.optional() });
export type FooterLinkBase = z.infer<typeof FooterLinkBase>;

const FooterLinkGroup = z.object({ title: z.string(), items: z.array(FooterLinkBase) });
export type FooterLinkGroup = z.infer<typeof FooterLinkGroup>;

const SocialLink = z.object({ url: z.string(), icon: Picture });

const FooterHonourItem = z.object({ icon: Picture, label: z.string() });
export type FooterHonourItem = z.infer<typeof FooterHonourItem>;

/**
 * A height may come as text: '120' becomes 120, while 'tall' becomes NaN and is refused. Left out,
 * it is 70.
 */
const FooterSponsorsConfig = z.object({
  height: z.coerce.number().default(DEFAULT_SPONSOR_HEIGHT),
  items: z.array(Picture).default([]),
});

/**
 * Flags are computed after parsing, so a published `isSponsors` counts for nothing. Only
 * `sponsors` may be null.
 */
export const FooterConfigSchema = z
  .object({
    footerLinks: z.array(FooterLinkGroup).default([]),
    socials: z.array(SocialLink).default([]),
    honours: z.array(FooterHonourItem).default([]),
    sponsors: FooterSponsorsConfig.nullish(),
    paymentProviders: z.array(Picture).default([]),
    isShortFooter: z.boolean().default(false),
  })
  .transform((config) => ({
    ...config,
    isFooterLinks: config.footerLinks.length > 0,
    isSocialLinks: config.socials.length > 0,
    isSponsors: Boolean(config.sponsors?.items.length),
    isHonours: config.honours.length > 0,
    isPaymentProviders: config.paymentProviders.length > 0,
  }));
export type FooterConfig = z.infer<typeof FooterConfigSchema>;

/** The same of a document whose odd parts, and odd members of them, cost only themselves. */
export const FooterConfigByPart = z
  .object(
    optionalFields(
      Object.fromEntries(
        Object.entries(FooterConfigSchema.in.shape).map(([name, part]) => [
          name,
          recordByRecord(part, { isDeep: true, mustKeepSome: false }),
        ]),
      ),
    ),
  )
  .transform((parts) => FooterConfigSchema.parse(parts));
