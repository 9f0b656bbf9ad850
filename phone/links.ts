/**
 * Pairs paths of the app with a text that tells that the screen has its content, in one table for
 * visitors and one for customers. The longer paths are put together from shared pieces, so a
 * changed league or event changes its links and table keys too.
 */
export const LEAGUE = '/competition/pilka_nozna/polska/ekstraklasa';
/**
 * The id is percent-encoded to stay one path segment, as a bare `#` would begin the fragment:
 * `of%23op%3Amatch%3A1001` stands for `of#op:match:1001`.
 */
const EVENT = 'grom_wola_iskra_dolina/of%23op%3Amatch%3A1001';
export const LIVE_EVENT_LINK = '/live/live/of%23op%3Amatch%3A2001';
/**
 * Unfinished on purpose: each use appends the last digit, so `${MATCH_UP}1` ends in match 5001 and
 * `${MATCH_UP}5` in 5005.
 */
const MATCH_UP = 'mecz/fa%23op%3Amatch%3A500';
/**
 * Stands by itself, as neither table has an entry for it.
 */
export const PAYMENT_PAGE_LINK = '/profile/deposit/provider';
export const EVENT_LINK = `${LEAGUE}/${EVENT}`;

/** A link to each screen, and a text that the screen shows once it has what it asks for. */
type Links = Record<string, string | RegExp>;

export const VISITOR_LINKS: Links = {
  '/registration': 'Imię i nazwisko',
  '/forgot-password': /hasł/,
  '/new-password/101/code': /hasł/,
  '/login': /Zaloguj się/,
};

/**
 * The keys are the paths, so a path given twice would keep only its later text. Where the content
 * varies, a pattern stands for its form: `/^\+\d+$/` takes "+12" but not "12", and `/\d,\d\d/`
 * takes any text with an amount such as "12,50".
 */
export const CUSTOMER_LINKS: Links = {
  '/competition': 'Tenis',
  '/competition/pilka_nozna': 'Polska',
  [LEAGUE]: 'Grom Wola',
  [EVENT_LINK]: 'Suma goli',
  '/live': 'Polska - Ekstraklasa',
  [LIVE_EVENT_LINK]: 'Suma goli',
  '/competition/margin-zero': 'Fala Zatoka',
  '/my-bets': 'Możliwa wygrana',
  '/card-games': 'Gry karciane',
  '/calendar': 'Otwórz dzisiejszy prezent',
  '/virtual-sports': 'Liga wirtualna',
  '/virtual-sports/virtual-dogs/vdk': 'Gonitwa 5',
  '/virtual-sports/virtual-football/vflm/-/vf%23op%3Amatch%3A6040': 'Suma goli',
  '/fantasy': 'Westmere Wanderers',
  '/fantasy/classics': /^\+\d+$/,
  '/fantasy/derby': /^\+\d+$/,
  '/fantasy/players': 'Obstaw teraz',
  [`/fantasy/classics/${MATCH_UP}1`]: 'Czas na typowanie',
  [`/fantasy/derby/${MATCH_UP}5`]: /^Oakhaven Harriers vs/,
  [`/fantasy/players/${MATCH_UP}3`]: 'Mazur',

  '/gridora': 'Gridora',
  '/chat': 'Czat ogólny',
  '/information/faq': 'Najczęstsze pytania',
  '/information/regulations': 'Regulamin zakładów',
  '/email-verification': 'Nie udało się potwierdzić adresu',
  '/promotions': 'Zobacz szczegóły',
  '/promotions/summer': 'Promocje',

  '/profile': /\d,\d\d/,
  '/profile/bonuses': 'Freebet 5',
  '/profile/deposit': 'Metoda płatności',
  '/profile/documents': 'Paszport EH1234567',
  '/profile/messages': 'Witaj z powrotem!',
  '/profile/messages/301': 'Witaj z powrotem!',
  '/profile/settings': /^Przerwy, blokada/,
  '/profile/settings/account-settings': 'Odpocznij od gry przez 24 godziny',
  '/profile/settings/account-settings/close-account': 'Na jak długo',
  '/profile/settings/account-settings/self-exclusion': '6 miesięcy',
  '/profile/settings/account-settings/timeout': 'Rozpocznij przerwę',
  '/profile/settings/consents': 'Badania i ankiety',
  '/profile/settings/limits': 'Dzienny limit wpłat',
  '/profile/transaction-history': /Postawiony kupon|^Freebet$/,
  '/profile/user-data': 'Umowa o pracę',
  '/profile/withdraw': 'Rachunek do wypłat',

  '/workbench': 'Theme: dark',
  '/workbench/events': 'Grom Wola',
  '/workbench/widgets': 'virtual-streams',
  '/workbench/web?uri=about%3Ablank': 'about:blank',
  '/': 'Popularne',
};
