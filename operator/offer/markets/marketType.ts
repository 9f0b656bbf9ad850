import type { OfferEvent } from '../event';
import type { Match } from '../matches/match';
import { type Words, words } from '../words';

export type Specifiers = Record<string, string>;

export type SelectionType = {
  id: string;
  /** A template, like the market type's name. */
  name: Words;
  /** Whether a final score wins it. Without this its chance is drawn once and for all. */
  wins?: (home: number, away: number, specifiers: Specifiers) => boolean;
  /** In place of a drawn chance, where the prices of several lines must agree. */
  chance?: (event: OfferEvent, specifiers: Specifiers) => number;
  /** The bet builder does not take it, though it takes others of its market. */
  isNoLeg?: boolean;
};

export type MarketType = {
  id: string;
  /** Football if absent. */
  sportId?: string;
  name: Words;
  /** A function where the event decides who can be chosen. */
  selections: SelectionType[] | ((event: OfferEvent) => SelectionType[]);
  /** One market for each; a single one without specifiers if absent. */
  lines?: (event: OfferEvent) => Specifiers[];
  /** None or several of its selections can win, so their chances need not add up to 1. */
  isOpenEnded?: boolean;
  /** For a market that the final score does not decide. */
  isDecided?: (match: Match, specifiers: Specifiers) => boolean;
  properties?: Record<string, string | boolean>;
  tooltip?: { name: string; description: string; example?: string };
};

export const MARGIN_ZERO_TYPE = '901';

/** How many a virtual race has. */
export const RACE_SIZE = 6;

export const OVER = { id: '12', name: words('Powyżej {total}', 'Over {total}') };
export const UNDER = { id: '13', name: words('Poniżej {total}', 'Under {total}') };
