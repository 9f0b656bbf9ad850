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
    'bot_config.json': banners(origin, showcase),
  };
}

export function tutorials(origin: string) {
  const onboarding = {
    id: 1,
    version: 1,
    enabled: true,
    firstPage: { title: 'Witaj', description: 'Poznaj aplikację' },
    lastPage: { title: 'Gotowe', description: 'Miłej gry' },
    steps: [{ low: `${origin}/cdn/assets/tutorials/1.png`, medium: null, high: null, order: 1 }],
  };
  return { fantasy: null, whatsNew: null, onboarding };
}
