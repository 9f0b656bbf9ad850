import type { Area } from '../frame/area';
import type { Frame } from '../frame/frame';
import { route } from '../frame/http/route';
import { isUnder } from '../frame/paths';
import { page } from './page';

const SITE_PATHS = ['/information', '/promotions'];

/**
 * Some addresses are both a page of the operator's site and a screen of the app, which is served
 * under the same origin. The app's web views ask for the page with this mark.
 */
export function isSitePage(path: string, query = '') {
  return (
    SITE_PATHS.some((own) => isUnder(path, own)) &&
    new URLSearchParams(query).get('isWebView') === 'true'
  );
}

const link = (address: string, text: string) => `<p><a href="${address}">${text}</a></p>`;

/** Information and promotions: each page with a link of every kind that the app must tell apart. */
export function sitePagesArea({ outsideOrigin }: Frame): Area {
  const outside = link(`${outsideOrigin}/pages/social.html`, 'Obserwuj nas');

  return {
    routes: [
      route('GET', '/information/*', () =>
        page(
          'pl',
          'Informacje',
          `<section><h1>Informacje</h1>
          <p>Masz pytanie? Odpowiedź jest zwykle o jedno dotknięcie stąd.</p>
          ${link('#wyplaty', 'Jak wypłacić wygraną?')}
          ${link('/information/contact', 'Kontakt')}
          ${link('/information/regulations', 'Regulaminy')}
          ${outside}</section>
          <section id="wyplaty"><h1>Wypłaty</h1><p>Pieniądze wypłacisz w zakładce Moje konto.</p></section>`,
        ),
      ),
      route('GET', '/promotions/:id', () =>
        page(
          'pl',
          'Promocja',
          `<section><h1>Promocja</h1>
          <p>Załóż konto, wpłać i odbierz bonus na start.</p>
          ${link('/registration', 'Załóż konto')}
          ${link('/promotions/derby', 'Derby bez ryzyka')}
          ${outside}</section>`,
        ),
      ),
    ],
  };
}
