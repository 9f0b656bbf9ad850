/**
 * Holds the catalogue of consents, built by joining three lists and numbering the rows by
 * position. The ids are 1 to 6 for required documents, 7 to 17 for optional consents and 18 to 28
 * for sources of funds, so inserting or moving a row changes the ids after it. The type is derived
 * from the finished list, and a customer's source of funds is matched by its title, which must
 * therefore stay the same in both places.
 */
export type ConsentDefinition = (typeof CONSENT_DEFINITIONS)[number];

/**
 * Read by position, so a row with a `pdf` needs a text before it. Sources of funds fill the first
 * two places only.
 */
type Row = [container: string, title: string, text?: string, pdf?: string];

/**
 * The length of this list decides which definitions are `REQUIRED`. A row added here counts as
 * accepted for customers without a stored decision on its container.
 */
const REQUIRED: Row[] = [
  ['REGULATIONS', 'Regulamin serwisu', 'Zasady korzystania z serwisu i aplikacji.'],
  [
    'REGULATIONS_TERMS_AND_CONDITIONS',
    'Regulamin zakładów',
    'Zasady zawierania i rozliczania zakładów wzajemnych. Zapoznaj się z nimi, zanim zagrasz.',
    'terms',
  ],
  [
    'REGULATIONS_PRIVACY_POLICY',
    'Polityka prywatności',
    'Wyjaśniamy, jakie dane przetwarzamy, w jakim celu i jakie masz prawa.',
    'privacy',
  ],
  [
    'REGULATIONS_RESPONSIBLE_GAMBLING',
    'Regulamin odpowiedzialnej gry',
    'Limity, przerwy w grze i miejsca, w których znajdziesz pomoc.',
    'responsible',
  ],
  [
    'REGULATIONS_INFORMATION_CLAUSE',
    'Klauzula informacyjna',
    'Informacja o administratorze Twoich danych.',
  ],
  [
    'REGULATIONS_AML_INFORMATION',
    'Przeciwdziałanie praniu pieniędzy',
    'Informacja o obowiązkach operatora.',
  ],
];

/**
 * Without a stored decision these count as not accepted. Decisions are stored by container, so two
 * rows with one container name would share a single answer.
 */
const OPTIONAL: Row[] = [
  ['REGULATIONS_SOCIAL_MEDIA', 'Media społecznościowe', 'Zasady naszych profili.'],
  [
    'REGULATIONS_SOCIAL_MEDIA_COMPETITIONS',
    'Konkursy',
    'Zasady konkursów w mediach społecznościowych.',
  ],
  [
    'REGULATIONS_RESEARCH',
    'Badania opinii',
    'Zgadzam się na udział w badaniach opinii.',
    'research',
  ],
  ['REGULATIONS_SURVEY', 'Ankiety', 'Zgadzam się na udział w ankietach.'],
  ['PEP', 'Oświadczenie PEP', 'Zajmuję eksponowane stanowisko polityczne.', 'pep'],
  ['MARKETING_EMAIL', 'E-mail', 'Chcę dostawać oferty e-mailem.'],
  ['MARKETING_SMS', 'SMS', 'Chcę dostawać oferty SMS-em.'],
  ['MARKETING_PHONE_CALL', 'Telefon', 'Chcę dostawać oferty telefonicznie.'],
  ['POLL_EMAIL', 'E-mail', 'Chcę dostawać ankiety e-mailem.'],
  ['POLL_SMS', 'SMS', 'Chcę dostawać ankiety SMS-em.'],
  ['POLL_PUSH_NOTIFICATION', 'Powiadomienia', 'Chcę dostawać ankiety w powiadomieniach.'],
];

/** Where a customer's money comes from. */
const SOURCES_OF_FUNDS: Row[] = [
  'Umowa o pracę',
  'Umowa zlecenie lub o dzieło',
  'Emerytura lub renta',
  'Własna działalność gospodarcza',
  'Oszczędności',
  'Zyski kapitałowe',
  'Najem lub dzierżawa',
  'Sprzedaż nieruchomości',
  'Spadek',
  'Darowizna',
  'Wygrane w grach i konkursach',
].map((title) => ['SOF', title]);

/** One for each container, but for the sources of funds; `pdf` names its file on the content server. */
export const CONSENT_DEFINITIONS = [...REQUIRED, ...OPTIONAL, ...SOURCES_OF_FUNDS].map(
  ([container, title, text, pdf], index) => ({
    id: index + 1,
    container,
    title,
    text,
    pdf,
    type: index < REQUIRED.length ? 'REQUIRED' : 'OPTIONAL',
  }),
);
