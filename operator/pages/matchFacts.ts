/*
 * Builds pieces of HTML about one offer event: its score, a comparison of the sides, their last
 * meetings and a league table. A block takes the event and a language and returns markup without
 * escaping names, ready to be set into a page body. Figures that the match lacks are worked out
 * from the event's own fields, such as `edge`, its id and its competition. `line` and `section`
 * give the blocks their common shape.
 */
import { times } from '../frame/numbers';
import { createRandom } from '../frame/random';
import { competitorOf } from '../offer/catalogue/competitors';
import { SPORTS } from '../offer/catalogue/sports';
import type { OfferEvent } from '../offer/event';
import type { Score } from '../offer/matches/match';
import { type Words, words } from '../offer/words';
import type { Language } from './page';

export type Block = (event: OfferEvent, language: Language) => string;

/**
 * The order of the three children matters: the style of the page lays them out in three columns
 * and highlights a `b` that stands second.
 */
const line = (left: string | number, middle: string, right: string | number) =>
  `<div class="line"><span>${left}</span>${middle}<span>${right}</span></div>`;

const section = (title: string, rows: string[]) =>
  `<section><h1>${title}</h1>${rows.join('')}</section>`;

/**
 * A missing competitor becomes an empty string, so callers can count on two strings.
 */
const sidesOf = ({ competitors: [home, away] }: OfferEvent): [string, string] => [
  home?.name ?? '',
  away?.name ?? '',
];

/**
 * It leaves out the language, which `Block` permits, because a score reads the same in both.
 */
export const scoreLine: Block = (event) => {
  const [home, away] = sidesOf(event);
  return line(home, `<b>${event.match.score.join(' : ')}</b>`, away);
};

/** What the match itself does not count is made up, the same each time. */
export const comparison: Block = (event, language) => {
  const { match, sport, edge, status } = event;
  // An edge of 0 gives 50 to both sides. An edge of 0.4 gives the home side 56 and the away side
  // 44.
  const share = Math.round(50 + edge * 15);
  // The halves are rounded apart. With a share of 56, `split(17)` gives 10 and 7, but with a share
  // of 50 both 8.5s round up to 9, so the sum can be one more than the total.
  const split = (total: number): Score => [
    Math.round((total * share) / 100),
    Math.round((total * (100 - share)) / 100),
  ];
  // Possession, attacks and shots need minutes played, so a match that has not started, or another
  // sport, gets figures of the season instead.
  const isLiveFootball = sport === SPORTS.football && status !== 'NOTSTARTED';
  const rows: [Words, Score][] = isLiveFootball
    ? [
        [words('Posiadanie piłki (%)', 'Possession (%)'), split(100)],
        [words('Groźne ataki', 'Dangerous attacks'), split(match.minute)],
        [words('Strzały', 'Shots'), split(match.minute / 4)],
        [words('Rzuty rożne', 'Corners'), match.corners],
        [words('Żółte kartki', 'Yellow cards'), match.yellowCards],
      ]
    : [
        [words('Szanse (%)', 'Chances (%)'), split(100)],
        [words('Wygrane w sezonie', 'Wins this season'), split(17)],
        [words('Seria bez porażki', 'Unbeaten run'), split(7)],
      ];
  return section(words('Statystyki', 'Statistics')[language], [
    scoreLine(event, language),
    ...rows.map(([name, score]) => {
      // The added 0.1 keeps a bar visible at zero: 0 against 3 becomes 0.1 against 3.1, and 0
      // against 0 gives two equal bars.
      const bars = score.map((value) => `<i style="flex: ${value + 0.1}"></i>`).join('');
      return `<div>${line(score[0], name[language], score[1])}<div class="bar">${bars}</div></div>`;
    }),
  ]);
};

export const lastMeetings: Block = (event, language) => {
  // The event's id goes into the generator, which ties the picked scores to the event.
  const random = createRandom(1, event.id);
  const [home, away] = sidesOf(event);
  const meetings = times(5, (index) => {
    const score = `<b>${random.pick(['2 : 0', '2 : 1', '0 : 2', '1 : 2', '3 : 1'])}</b>`;
    // The sides swap places from row to row: the away side stands on the left in rows 0, 2 and 4.
    return index % 2 ? line(home, score, away) : line(away, score, home);
  });
  return section(words('Ostatnie spotkania', 'Last meetings')[language], meetings);
};

export const standings: Block = (event, language) => {
  const { competition } = event.plan;
  // Empty names are dropped here, or an event without two competitors would get a blank row.
  const sides = sidesOf(event).filter(Boolean);
  // Takes the pool's places 300, 303 and so on up to 315, and leaves out the event's own sides,
  // which would otherwise stand in the table twice.
  const names = times(6, (index) => competitorOf(competition.pool, 300 + index * 3).name).filter(
    (name) => !sides.includes(name),
  );
  // The sides go in right after the first name, so they take the second and third rows.
  names.splice(1, 0, ...sides);
  const heads = words('#,Nazwa,M,Z,P,Pkt', '#,Name,P,W,L,Pts')[language].split(',');
  const rows = names.map((name, index) => {
    // Wins fall by one per row, which keeps the points in the order of the table: row 1 has 11
    // wins, 4 losses and 33 points, row 8 has 4, 11 and 12.
    const wins = 11 - index;
    // Cells and rows have no end tags, since HTML closes them when the next one begins.
    const cells = [index + 1, name, 15, wins, 15 - wins, 3 * wins].map((cell) => `<td>${cell}`);
    return `<tr class="${sides.includes(name) ? 'marked' : ''}">${cells.join('')}`;
  });
  const head = `<tr>${heads.map((name) => `<th>${name}`).join('')}`;
  return section(competition.name[language], [`<table>${head}${rows.join('')}</table>`]);
};
