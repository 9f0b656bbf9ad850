/*
 * Builds the records of the home page's carousel. Each edition states only what sets it apart, and
 * a final pass adds the address of its picture, its id, its priority and the common defaults. The
 * given `forms` then decide, by the banner's id, in which shape the optional members are sent.
 */
import type { Forms } from '../frame/forms';
import type { OfferEvent } from '../offer/event';
import { YELLOW } from './pictures/colours';

/**
 * The style shared by the large lines; a headline of two names passes a smaller size.
 */
const headline = (text: string, fontSize = 20) => ({
  text,
  style: { fontSize, fontWeight: '800', fontStyle: 'italic' },
});
const note = (text: string) => ({ text, style: { fontSize: 12, color: '#DCE8F0' } });

/** The home page's carousel. Visitors and customers see four banners each. */
export function banners(origin: string, forms: (id: string) => Forms, showcase?: OfferEvent) {
  // The showcase may be absent. The match banner then still appears, with the plain picture
  // 'match', an empty headline and no event id.
  const sides = showcase?.competitors ?? [];
  const editions = [
    {
      picture: 'freebet',
      icon: { type: 'free_bet' },
      body: { firstLine: headline('Freebet 20 PLN'), secondLine: note('Na dobry początek') },
      actions: [
        { type: 'bannerLink', href: '/promotions' },
        { type: 'buttonClick', text: 'Graj na żywo', onClickAction: 'live' },
      ],
    },
    {
      picture: ['match', ...sides.map(({ id }) => id)].join('_'),
      type: 'eventMarket',
      body: {
        firstLine: {
          text: 'HIT KOLEJKI',
          style: { fontSize: 12, fontWeight: '700', color: YELLOW },
        },
        secondLine: headline(sides.map(({ name }) => name.toUpperCase()).join('\n'), 18),
        thirdLine: note('Kto zgarnie trzy punkty?'),
      },
      // The event itself says where it is played.
      data: forms('event').lean(
        {
          eventId: showcase?.id,
          marketType: '1',
          competitionPath: showcase?.plan.competition.path,
        },
        ['competitionPath'],
      ),
    },
    {
      picture: 'no-margin',
      type: 'competition',
      icon: { type: 'boosted_odds' },
      body: { firstLine: headline('Graj bez marży'), secondLine: note('Na hity polskiej ligi') },
      actions: [
        { type: 'buttonLink', text: 'Sprawdź kursy', href: `${origin}/competition/margin-zero` },
      ],
    },
    {
      picture: 'gift',
      target: 'anonymous',
      icon: { type: 'bonus' },
      body: { firstLine: headline('100% na start'), secondLine: note('Do pierwszej wpłaty') },
      actions: [{ type: 'buttonLink', text: 'Odbierz', href: '/registration' }],
    },
    {
      picture: 'coins',
      target: 'loggedin',
      icon: { type: 'early_payout' },
      body: { firstLine: headline('Ty decydujesz'), secondLine: note('Nie czekaj na gwizdek') },
      actions: [{ type: 'buttonClick', text: 'Sprawdź kupony', onClickAction: 'myBets' }],
    },
  ];

  // Id and priority follow the place in the list, from 'b1' with priority 1 onwards, so moving an
  // edition changes both.
  return editions.map(({ picture, ...members }, index) => {
    // The match picture's name contains competitor ids, so it is encoded to remain a single part
    // of the path.
    const address = `${origin}/cdn/assets/banners/${encodeURIComponent(picture)}.svg`;
    const id = `b${index + 1}`;
    // The edition's members are spread after the defaults, so its own `type` or `target` replaces
    // 'basic' or 'all'. The body comes after them in turn, or the spread would put back the one
    // that hasn't been through `forms`.
    const record = {
      id,
      mobile: true,
      web: true,
      type: 'basic',
      status: 'published',
      target: 'all',
      images: { mobileImageUrl: address, webImageUrl: address },
      flags: {},
      priority: index + 1,
      ...members,
      body: forms(id).leanOrNull(members.body, ['secondLine']),
    };
    return forms(id).lean(record, ['icon']);
  });
}
