/*
 * Supplies English labels for fantasy betting; the time units and the colon are separate pieces
 * without numbers, so a countdown has to add its own figures.
 */
import type { sb_fantasy as polish } from '../pl/sb_fantasy';

export const sb_fantasy: typeof polish = {
  allLeagues: 'All leagues',
  betAgainTime: 'Time left to bet',
  categories: 'Categories',
  classic: 'Classics',
  derby: 'Derbies',
  fantasyBetting: 'Fantasy betting',
  fantasyMatches: 'Fantasy matches',
  hours: 'hrs',
  league: 'League',
  minutes: 'min',
  players: 'Players',
  popularFantasyMatches: 'Popular fantasy matches',
  seconds: 'sec',
  separator: ':',
  upcomingFantasyMatches: 'Upcoming fantasy matches',
};
