/*
 * Puts together the footer's links, social networks, awards, sponsors and payment marks as one
 * plain object, then passes it through two calls on `forms` before returning it. Names given to
 * `picture` become SVG addresses on the content origin, while `page` makes relative paths under
 * `/information`.
 */
import type { Forms } from '../frame/forms';

/** The footer's document. Its pictures are drawn by `pictures/footerPictures.ts`. */
export function footerDocument(origin: string, forms: Forms) {
  // It is handed straight to `map`, which also passes an index, so a second parameter here would
  // silently receive that index.
  const picture = (name: string) => `${origin}/cdn/assets/footer/${name}.svg`;
  const page = (name: string, slug: string) => ({ name, url: `/information/${slug}` });

  const document = {
    footerLinks: [
      {
        title: 'Informacje',
        items: [
          page('Regulaminy', 'regulations'),
          page('Odpowiedzialna gra', 'responsible-gambling'),
          { name: 'Tabela wygranych', url: `${origin}/cdn/documents/tabela-wygranych.pdf` },
        ],
      },
      {
        title: 'Pomoc',
        items: [
          page('Najczęstsze pytania', 'faq'),
          page('Kontakt', 'contact'),
          { name: 'Infolinia', url: 'tel:+48221234567' },
          { name: 'Pomoc w uzależnieniu', url: 'https://help.example/gambling' },
        ],
      },
    ],
    socials: ['photos', 'videos', 'forum'].map((network) => ({
      url: `${origin}/pages/social.html?network=${network}`,
      icon: picture(network),
    })),
    honours: [
      { icon: picture('cup'), label: 'Bukmacher Roku' },
      { icon: picture('star'), label: 'Najlepsza aplikacja' },
    ],
    sponsors: { height: 52, items: ['club', 'league', 'run'].map(picture) },
    paymentProviders: ['blik', 'card', 'bank', 'wallet'].map(picture),
    isShortFooter: false,
  };
  // The inner call works first, and the outer one gets its result; `footerLinks` is named in
  // neither list.
  return forms.leanOrNull(
    forms.lean(document, ['socials', 'honours', 'paymentProviders', 'isShortFooter']),
    ['sponsors'],
  );
}
