import { CONSENT_DEFINITIONS } from '../account/consentDefinitions';
import type { OfferEvent } from '../offer/event';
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
    'bot_config.json': [
      banner(origin, 1, {
        type: 'basic',
        icon: { type: 'free_bet' },
        body: {
          firstLine: { text: 'Freebet 20 PLN', style: { fontSize: 18 } },
          secondLine: { text: 'Na dobry początek' },
        },
        flags: {},
        actions: [
          { type: 'bannerLink', href: '/promotions' },
          { type: 'buttonClick', text: 'Na żywo', onClickAction: 'live' },
        ],
      }),
      banner(origin, 2, {
        type: 'eventMarket',
        body: {},
        data: {
          eventId: showcase?.id,
          marketType: '1',
          competitionPath: showcase?.plan.competition.path,
        },
        flags: { showTitle: false },
      }),
    ],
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

function banner(origin: string, priority: number, members: object) {
  const picture = `${origin}/cdn/assets/banners/${priority}.png`;
  return {
    id: `b${priority}`,
    mobile: true,
    web: true,
    status: 'published',
    target: 'all',
    images: { mobileImageUrl: picture, webImageUrl: picture },
    priority,
    ...members,
  };
}
