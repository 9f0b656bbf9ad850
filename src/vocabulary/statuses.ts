/**
 * Holds the status words as constant objects. `as const` keeps each value as a literal, so a type
 * can be drawn from an object. Key and value are the same word except in STATUS, whose values are
 * lower case.
 */
export const EVENT_STATUS = {
  STARTED: 'STARTED',
  OPEN: 'OPEN',
  ABANDONED: 'ABANDONED',
  CANCELLED: 'CANCELLED',
  DELAYED: 'DELAYED',
  ENDED: 'ENDED',
  FINISHED: 'FINISHED',
  LIVE: 'LIVE',
  NOTSTARTED: 'NOTSTARTED',
  INTERRUPTED: 'INTERRUPTED',
  SUSPENDED: 'SUSPENDED',
  POSTPONED: 'POSTPONED',
  UNKNOWN: 'UNKNOWN',
  RESULTED: 'RESULTED',
  CLOSED: 'CLOSED',
} as const;

/**
 * Drawn from the keys, so a new entry joins the type by itself, and a misspelt status in
 * statusSets.ts does not compile.
 */
export type EventStatus = keyof typeof EVENT_STATUS;

/**
 * Each of these words is an event status too, which lets the market sets in statusSets.ts be typed
 * with EventStatus.
 */
export const MARKET_STATES = {
  OPEN: 'OPEN',
  SUSPENDED: 'SUSPENDED',
  CLOSED: 'CLOSED',
  ENDED: 'ENDED',
  ABANDONED: 'ABANDONED',
  CANCELLED: 'CANCELLED',
  FINISHED: 'FINISHED',
  RESULTED: 'RESULTED',
} as const;

export const SELECTION_STATUSES = {
  OPEN: 'OPEN',
  CLOSED: 'CLOSED',
  SUSPENDED: 'SUSPENDED',
} as const;

export const PERIOD_TYPE = {
  OTHER: 'OTHER',
  OVERTIME: 'OVERTIME',
  PENALTIES: 'PENALTIES',
  REGULARPERIOD: 'REGULARPERIOD',
} as const;

export const MY_BET_TAB_STATUS = {
  COMPLETED: 'COMPLETED',
  OPEN: 'OPEN',
} as const;

/** @public */
export const BET_STATUS = {
  LOSE: 'LOSE',
  OPEN: 'OPEN',
  WIN: 'WIN',
  VOID: 'VOID',
  MANUAL_SETTLED: 'MANUAL_SETTLED',
  LIVE: 'LIVE',
} as const;

/** The state of a request. @public */
export const STATUS = {
  IDLE: 'idle',
  PENDING: 'pending',
  SUCCEEDED: 'succeeded',
  FAILED: 'failed',
} as const;
