/*
 * Pins how ids become addresses: which template wins, how codes are cut from competition ids, and
 * when there is no address at all.
 */
import { getStatisticsPath, getVirtualSportsIframeUrl } from './addresses';

/**
 * The last placeholder stands twice to show that just its first occurrence is filled.
 */
const TEMPLATE =
  'https://v.example/{hostCompetitionId}/{competitionId}?m={extractedId}&n={extractedId}';
/**
 * Capitals in scheme and host come back in lower case, which shows that this address is parsed.
 */
const LEGENDS = 'HTTPS://V.example/{tournamentId}?t={tournamentId}';
const general = (codes: string, match = '7') =>
  `https://v.example/${codes}?m=${match}&n={extractedId}`;

// "rematch:7" gives no match id, and "$&" must arrive as plain text.
test.each([
  ['vd#op:match:7', 'x#Y:1', 'virtual-horses/a', LEGENDS, general('vsk/vhk')],
  ['match:7', 'x#VFL:1#z', 'virtual-football/a', LEGENDS, general('vfl/vfl')],
  ['rematch:7', 'A$&:1', undefined, LEGENDS, general('a$&/a$&', '')],
  ['match:7', 'vti', 'tennis/atp_legends_2010s', LEGENDS, 'https://v.example/3?t=3'],
  ['match:7', 'vti', 'tennis/atp_legends_2010s', '', general('vti/vti')],
  ['match:7', 'vti', 'tennis/atp_legends_2010s', '/legends/{tournamentId}', undefined],
  ['match:7', '', '', LEGENDS, undefined],
])('the stream of %s in %s at %s', (eventId, competitionId, path, legends, url) => {
  expect(getVirtualSportsIframeUrl(eventId, competitionId, TEMPLATE, path, legends)).toBe(url);
});

// A missing season becomes 1, an empty one is left out.
test.each([
  [{ matchId: '../7', seasonId: '9' }, 'match/..%2F7'],
  [{ matchId: '' }, '5/season/1'],
  [{ matchId: '', seasonId: '' }, '5'],
])('the statistics of %j', (subject, path) => {
  expect(getStatisticsPath({ ...subject, sportId: '5' })).toBe(path);
});
