import type { EventStatus } from './statuses';

/** Takes whatever the wire holds: a missing or unknown status is in no set. */
export type StatusSet = ReadonlySet<string | null | undefined>;

const statusSet = (...statuses: EventStatus[]): StatusSet => new Set(statuses);

const OVER: EventStatus[] = ['CLOSED', 'ENDED', 'ABANDONED', 'CANCELLED', 'FINISHED', 'RESULTED'];
const OFF: EventStatus[] = ['POSTPONED', 'UNKNOWN'];
const PAUSED: EventStatus[] = ['SUSPENDED', 'INTERRUPTED'];

export const LIVE_EVENT_STATUSES_HIDDEN = statusSet(...OVER, ...OFF);
export const PRE_MATCH_EVENT_STATUSES_HIDDEN = statusSet(...OVER, ...OFF, ...PAUSED);
export const LIVE_MARKET_STATUSES_HIDDEN = statusSet(...OVER);
export const PRE_MATCH_MARKETS_STATUSES_HIDDEN = statusSet(...OVER, ...PAUSED);
/** A live market that is only paused is shown, under a padlock. @public */
export const LIVE_MARKET_STATUSES_WITH_PADLOCK = statusSet(...PAUSED);
/** @public */
export const PRE_MATCH_ODDS_LOCK_SELECTION_STATUSES = statusSet(...PAUSED);
/** @public */
export const LIVE_ODDS_LOCK_SELECTION_STATUES = statusSet('SUSPENDED');
export const EVENT_OUT_STATUSES = statusSet('CLOSED', 'RESULTED');
export const OUTRIGHTS_MARKET_STATUSES_HIDDEN = statusSet('CLOSED', 'RESULTED', 'SUSPENDED');
