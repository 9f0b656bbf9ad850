import { type Language, translatorOf } from '@/app/i18n';
import { EVENT_STATUS, MARKET_STATES } from '@/vocabulary';

// One match comes in several forms, by several feeds. Each form hands in the few fields that it has,
// so that a match looks the same and can be bet on or not wherever it is shown.

const LOWEST_ODDS = 1.01;

interface Price {
  odds: number | null | undefined;
  /** What the feed says of the selection itself. */
  isOpen: boolean | null | undefined;
  /** Only in the feeds that send it beside the selections. */
  marketState?: string | null;
}

export function isPriceLocked({ odds, isOpen, marketState }: Price): boolean {
  const isMarketOpen = marketState === undefined || marketState === MARKET_STATES.OPEN;
  return !isOpen || !isMarketOpen || (odds ?? 0) < LOWEST_ODDS;
}

type HomeAway = { home: number; away: number } | null;

interface Cards {
  redCards?: HomeAway;
  yellowRedCards?: HomeAway;
}

/** Players sent off. A second yellow card sends off as a red one does. */
export function redCardCountsOf({ redCards, yellowRedCards }: Cards = {}) {
  return {
    homeRedCardsCount: (redCards?.home ?? 0) + (yellowRedCards?.home ?? 0),
    awayRedCardsCount: (redCards?.away ?? 0) + (yellowRedCards?.away ?? 0),
  };
}

interface Clock {
  /** "67:05" */
  time?: string | null;
  eventStatus?: string | null;
  /** The feed's own words for the stage of the game. */
  stage?: string | null;
}

/** "67' - 2nd half" */
export function clockTextOf({ time, eventStatus, stage }: Clock, language: Language): string {
  const t = translatorOf(language);
  const minute = time && `${time.split(':')[0]}'`;
  // Some updates bring a clock and no status: once it runs, the match has begun.
  const isWaiting = eventStatus === EVENT_STATUS.NOTSTARTED && !/[1-9]/.test(time ?? '');
  const parts = [minute, isWaiting ? t('sb_live:status.notStarted') : stage?.trim()];
  return parts.filter(Boolean).join(' - ') || t('sb_base:live');
}
