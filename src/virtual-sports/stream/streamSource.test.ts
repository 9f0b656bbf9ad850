/*
 * Checks `getStreamSource` with a table: each row gives the list's nodes, an optional fixture and
 * the exact source expected.
 */
import type { Fixture } from '@/offer/records';
import type { ActiveNodes } from '../activeNodes';
import { getStreamSource } from './streamSource';

const BASE = 'https://video.example/ls/mobile/';
const widget = (fragment: string) => ({ type: 'widget', url: BASE + fragment });

const dogs = { competitionId: 'vdk:tournament:1', competitionPath: 'virtual-dogs/w/vdk' };
const legends = { competitionId: 'vto:1', competitionPath: 'virtual-tennis/x/atp_legends_2010s' };
const RACES = { ...dogs, isRacing: true };
const LEAGUE = { isRacing: false, competitionId: 'vflm:tournament:14149' };
/**
 * Names a competition by its id alone; without a sport or a path it cannot count as a race.
 */
const matchOf = (competitionId: string) => ({ path: { competitionId } });

// Only the piece after the last colon counts, so `x:1993` gives `vbl`. `x:constructor` must not
// find the property that every object inherits, and falls back to the list's `vflm`. The empty
// fixture leaves the choice to the list.
test.each<[string, ActiveNodes, Fixture | undefined, object]>([
  ['a league', LEAGUE, undefined, widget('#sport=vflm')],
  ['an unknown league', { ...LEAGUE, competitionId: 'x:1' }, undefined, widget('')],
  ['races', RACES, undefined, { type: 'iframe', ...dogs }],
  ['tennis legends', { isRacing: false, ...legends }, undefined, { type: 'iframe', ...legends }],
  ['a match of the legends', LEAGUE, { path: legends }, { type: 'iframe', ...legends }],
  ['a match of another league', LEAGUE, matchOf('vbl:tournament:1993'), widget('#sport=vbl')],
  ['a match while races are listed', RACES, matchOf('x:1993'), widget('#sport=vbl')],
  ['a match of an unknown league', LEAGUE, matchOf('x:constructor'), widget('#sport=vflm')],
  ['a race, known by its path', LEAGUE, { path: dogs }, { type: 'iframe', ...dogs }],
  ['an event that names no place', RACES, {}, { type: 'iframe', ...dogs }],
])('the stream of %s', (_, list, fixture, source) => {
  expect(getStreamSource(BASE, list, fixture)).toEqual(source);
});
