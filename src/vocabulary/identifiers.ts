import { z } from 'zod';

// Each name is both the check at the door and the type inside. The types are plain texts: an id
// that has passed a door is trusted, and one that we put together ourselves needs no cast.

const EVENT = '#[^:]*:[^:]*:';
const MARKET = `${EVENT}[^#]*#`;
const NUMBER = String.raw`-?\d+(?:\.\d+)?`;

const textLike = (pattern: string) => z.string().regex(new RegExp(pattern));

/** `of#op:match:1001` */
export const EventID = textLike(EVENT);
export type EventID = string;

/** `of#op:match:1001#18#total=2.5`: the only id that may hold a dot. */
export const MarketID = textLike(MARKET);
export type MarketID = string;

export const SelectionID = z.string();
export type SelectionID = string;

/** Event, market and selection id, joined by dots. */
export const RefID = textLike(`${EVENT}[^.]*\\.[^#]*${MARKET}[^.]*\\.`);
export type RefID = string;

/** `sr:player:7` */
export const PlayerID = textLike(':player:');
export type PlayerID = string;

/** The only player ids for which the feeds have a page of markets. */
export const isPlayerIdValue = (value: unknown): value is PlayerID =>
  typeof value === 'string' && value.startsWith('sr:player:');

/** A number, always carried and compared as text. */
export const MarketTypeID = textLike(`^${NUMBER}$`);
export type MarketTypeID = string;

export const Price = z.number();
export type Price = number;

/** A match clock: `67:12`. */
export const Time = textLike(`^${NUMBER}:${NUMBER}$`);
export type Time = string;
