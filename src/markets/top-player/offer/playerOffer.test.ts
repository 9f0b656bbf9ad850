/*
 * Feeds playerOffer one market at a time, with a fixed tab and one feed that is down, and checks
 * which players come out.
 */
import { line } from '../../testing/lines';
import { playerOffer } from './playerOffer';

const DOWN = { providerId: 'p1', subProviderId: 'a' };
/**
 * Another player than the one named in the specifiers, so the last case shows that the named one
 * wins.
 */
const listed = [{ id: 'baran', price: 2, isActive: true, isPlayer: true }];

test.each([
  ['suspended', line('236', { player: 'nowak' }, { state: 'SUSPENDED' }), ['nowak']],
  ['resulted', line('236', { player: 'nowak' }, { state: 'RESULTED' }), []],
  ['without selections', line('236', { player: 'nowak' }, { names: [] }), []],
  ['from a feed that is down', line('236', { player: 'nowak' }, { oddsSource: DOWN }), []],
  ['about nobody', line('236'), []],
  ['that lists players', line('236', {}, { selections: listed }), ['baran']],
  ['that also names one', line('236', { player: 'nowak' }, { selections: listed }), ['nowak']],
])('whose is a market %s', (_, market, players) => {
  const { byPlayer, typeByTab } = playerOffer([market], () => 'shots', [DOWN]);
  expect([...byPlayer.keys()]).toEqual(players);
  // One market fills one tab if kept and none if dropped, which equals the number of players as no
  // case expects two.
  expect(typeByTab.size).toBe(players.length);
});
