/*
 * Serves small fixed Polish pages: a puzzle game with its trial version, card games and a survey.
 * Their buttons speak to the app through `say`, which `page` puts into the documents it builds.
 * The card games take two steps: a signed-in customer asks for their address and gets an absolute
 * one on `outsideOrigin`, and the page there opens without a session.
 */
import { ok, signedInRoute } from '../account/envelope';
import type { Area } from '../frame/area';
import type { Frame } from '../frame/frame';
import { route } from '../frame/http/route';
import { page } from './page';

/**
 * The event lands in a double-quoted string inside a single-quoted attribute, so it must contain
 * neither kind of quote.
 */
const button = (name: string, event: string) =>
  `<button onclick='say({ event: "${event}" })'>${name}</button>`;

/** The puzzle game, the provider's card games and the page of the surveys. */
export function gamePagesArea(frame: Frame): Area {
  // The record button sends three messages in a row: a bare string, an event that is a number, and
  // last the named one.
  return {
    routes: [
      route('GET', '/pages/game.html', () =>
        page(
          'pl',
          'Gridora',
          `<section><h1>Gridora</h1><p>Ułóż liczby po kolei.</p>
          ${button('Zakończ grę', 'GAME_FINISHED')}
          <button onclick="say('?'); say({ event: 7 }); say({ event: 'NEW_RECORD' })">Rekord</button></section>`,
        ),
      ),
      route('GET', '/pages/game.html/demo', () =>
        page(
          'pl',
          'Gridora',
          `<section><h1>Gridora: wersja próbna</h1><p>Spodobało Ci się? Zagraj naprawdę.</p>
          ${button('Zaloguj się', 'DEMO_GAME_FINISHED_LOGIN')}
          ${button('Załóż konto', 'DEMO_GAME_FINISHED_JOIN')}</section>`,
        ),
      ),
      signedInRoute(frame, 'GET', '/integration/tvbet/get_game', () =>
        ok(`${frame.outsideOrigin}/pages/cards.html`),
      ),
      route('GET', '/pages/cards.html', () =>
        page('pl', 'Gry karciane', '<section><h1>Gry karciane</h1><p>♠ ♥ ♣ ♦</p></section>'),
      ),
      route('GET', '/pages/survey.html', () =>
        page(
          'pl',
          'Ankieta',
          `<section><h1>Ankieta</h1><p>Jak nas oceniasz?</p>
          <p>${[1, 2, 3, 4, 5].map((mark) => `<button>${mark}</button>`).join(' ')}</p></section>`,
        ),
      ),
    ],
  };
}
