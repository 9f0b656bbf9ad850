import { CONSENT_DEFINITIONS } from '../account/consentDefinitions';
import type { OfferEvent } from '../offer/event';
import { banners } from './banners';
import { footerDocument } from './footer';

/** What an editor has published on the content server, by file name. */
export function documents(origin: string, showcase?: OfferEvent): Record<string, unknown> {
  const withPdf = CONSENT_DEFINITIONS.filter(({ pdf }) => pdf);
  return {
    'footer_config.json': footerDocument(origin),
    'tiny_url.json': { lato: '/promotions/summer' },
    'regulations_config.json': Object.fromEntries(
      withPdf.map(({ container, pdf }) => [container, `${origin}/cdn/regulations/${pdf}.pdf`]),
    ),
    'cms_promotions_banner_config.json': promotion(origin, 'summer', 'gift'),
    'cms_promotions_list_config.json': [
      promotion(origin, 'start', 'freebet'),
      promotion(origin, 'derby', 'no-margin'),
      promotion(origin, 'combo', 'coins'),
    ],
    'cms_promotions_history_config.json': [promotion(origin, 'spring', 'coins')],
    'bot_config.json': banners(origin, showcase),
  };
}

const promotion = (origin: string, id: string, motif: string) => ({
  id,
  thumbnailUrl: `${origin}/cdn/assets/promotions/${motif}.svg`,
});
