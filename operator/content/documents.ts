/*
 * Gathers the JSON documents of the content server into one object, keyed by file name. The footer
 * and the banners come from their own modules, the rest is put together here, and the promotion
 * pictures and PDF regulations get addresses on the given origin. `forms` is asked by name for
 * what shapes a document.
 */
import { CONSENT_DEFINITIONS } from '../account/consentDefinitions';
import type { Forms } from '../frame/forms';
import type { OfferEvent } from '../offer/event';
import { banners } from './banners';
import { footerDocument } from './footer';

/** What an editor has published on the content server, by file name. */
export function documents(
  origin: string,
  forms: (id: string) => Forms,
  showcase?: OfferEvent,
): Record<string, unknown> {
  const promotion = (id: string, motif: string) => {
    const picture = `${origin}/cdn/assets/promotions/${motif}.svg`;
    return { id, thumbnailUrl: forms(`promotion ${id}`).pick('picture', [picture, null]) };
  };
  // A definition without a PDF is left out, as its container would otherwise point to a file such
  // as `undefined.pdf`.
  const withPdf = CONSENT_DEFINITIONS.filter(({ pdf }) => pdf);
  return {
    'footer_config.json': footerDocument(origin, forms('footer')),
    'tiny_url.json': { lato: '/promotions/summer' },
    'regulations_config.json': Object.fromEntries(
      withPdf.map(({ container, pdf }) => [container, `${origin}/cdn/regulations/${pdf}.pdf`]),
    ),
    'cms_promotions_banner_config.json': promotion('summer', 'gift'),
    'cms_promotions_list_config.json': [
      promotion('start', 'freebet'),
      promotion('derby', 'no-margin'),
      promotion('combo', 'coins'),
    ],
    'cms_promotions_history_config.json': [promotion('spring', 'coins')],
    'bot_config.json': banners(origin, forms, showcase),
  };
}
