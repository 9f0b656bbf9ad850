import type { Language } from '@/app/i18n';
import type { FixturePlayer } from '@/offer/records';
import type { SelectionID } from '@/vocabulary';
import type { Line } from '../../lines/line';
import { compareTexts } from '../../lines/ordering';
import { getFormattedPlayerName } from './playerNames';
import { playerIdsOf } from './playerOffer';

const ANYTIME_GOALSCORER_MARKET_TYPE = '235';

export interface ListedPlayer {
  playerId: string;
  /** Empty for a player whom the fixture does not know. */
  name: string;
  competitorId?: string | null;
}

interface OrderInput {
  lines: readonly Line[];
  players: ReadonlyMap<string, FixturePlayer>;
  /** A line's selections, the favourite first. */
  idsByPrice: (line: Line) => readonly SelectionID[];
  language: Language;
}

/** Everybody with a market: the likeliest scorer first, those who are no scorers last, by name. */
export function orderPlayers({ lines, players, idsByPrice, language }: OrderInput): ListedPlayer[] {
  const listed = (playerId: string) => ({
    playerId,
    name: getFormattedPlayerName(players.get(playerId), language),
    competitorId: players.get(playerId)?.competitorId,
  });
  const scorerLines = lines.filter((line) => line.marketType === ANYTIME_GOALSCORER_MARKET_TYPE);
  // A scorers' market may also offer "no goal", which is nobody.
  const everybody = new Set(lines.flatMap(playerIdsOf));
  const scorers = new Set(scorerLines.flatMap(idsByPrice).filter((id) => everybody.has(id)));
  const others = [...everybody].filter((id) => !scorers.has(id)).map(listed);
  return [...[...scorers].map(listed), ...others.sort((a, b) => compareTexts(a.name, b.name))];
}
