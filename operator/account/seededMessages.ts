/*
 * Builds the messages in jan's inbox from a fixed set of texts. `messagesOfJan` lays them out
 * backwards from the given time, one a day, and adds what a text lacks: an id, a sending time and
 * whether it was read. Nothing is kept between calls, so the times depend on the `nowMs` passed
 * in.
 */
import { DAY } from '../frame/clock';
import { times } from '../frame/numbers';
import { cycle } from '../frame/random';

/** A message's `groupId` is its group's place, from 1 on. */
export const MESSAGE_GROUPS = [
  'WARNINGS',
  'INFORMATION',
  'REGULATIONS',
  'ANNOUNCEMENTS',
  'REMINDERS',
  'STANDARD',
  'POPUPS',
] as const;

/** `body` is HTML. */
export type MessageText = {
  group: (typeof MESSAGE_GROUPS)[number];
  subject: string;
  /**
   * May be absent: the `STANDARD` text below has a subject alone.
   */
  body?: string;
};
/** The newest comes first. */
export type Message = MessageText & { id: number; sentMs: number; isRead: boolean };

export const FIRST_MESSAGE_ID = 301;
/**
 * More than there are texts, so texts come up again and only the id tells such messages apart.
 */
const COUNT = 25;
const UNREAD = 2;

/**
 * The type ties `group` to `MESSAGE_GROUPS`, so a misspelt group doesn't compile.
 */
const TEXTS: MessageText[] = [
  {
    group: 'INFORMATION',
    subject: 'Witaj z powrotem!',
    body: '<p>Miłej gry, Janie.</p><p>Nowe promocje znajdziesz <a href="https://example.com/promocje">na naszej stronie</a>.</p>',
  },
  {
    group: 'WARNINGS',
    subject: 'Logowanie z nowego urządzenia',
    body: '<p>Jeśli to nie Ty, zmień hasło i <a href="mailto:pomoc@example.com">napisz do nas</a>.</p>',
  },
  {
    group: 'ANNOUNCEMENTS',
    subject: 'Przerwa techniczna w niedzielę',
    body: '<p>Od 2:00 do 3:00 wpłaty i wypłaty będą niedostępne.</p>',
  },
  {
    group: 'REMINDERS',
    subject: 'Twój freebet czeka na aktywację',
    body: '<p>Aktywuj go w zakładce <b>Bonusy</b>, zanim wygaśnie.</p>',
  },
  {
    group: 'REGULATIONS',
    subject: 'Zmieniamy regulamin',
    body: '<p>Nowa treść obowiązuje od pierwszego dnia przyszłego miesiąca. Najważniejsze zmiany:</p><ul><li>wypłaty w ciągu jednego dnia,</li><li>nowe zasady rozliczania meczów przerwanych.</li></ul>',
  },
  { group: 'STANDARD', subject: 'Dziękujemy za udział w ankiecie' },
  {
    group: 'POPUPS',
    subject: 'Nowość: Bet Builder',
    body: '<p>Połącz kilka typów z jednego meczu.</p>',
  },
  {
    group: 'INFORMATION',
    subject: 'Podsumowanie tygodnia',
    body: '<p>Twoje kupony z ostatnich siedmiu dni są w zakładce <b>Moje kupony</b>.</p>',
  },
];

/** Of all groups, one a day; the two newest are not read yet. */
export function messagesOfJan(nowMs: number): Message[] {
  // Place 0 is sent at `nowMs` itself and place 24 is 24 days older. Ids therefore grow with age,
  // from 301 for the newest to 325 for the oldest.
  return times(COUNT, (place) => ({
    ...cycle(TEXTS, place),
    id: FIRST_MESSAGE_ID + place,
    sentMs: nowMs - place * DAY,
    isRead: place >= UNREAD,
  }));
}
