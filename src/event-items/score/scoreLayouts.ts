import { SPORT_IDS } from '@/vocabulary';

/** The columns that stand before a sport's match score, in the order of these fields. */
export interface ScoreLayout {
  hasServeMark?: boolean;
  /** The points of the game or leg that is being played. */
  points?: 'game' | 'leg';
  /** `named`: overtime and penalties have their own titles. `last`: only the running period. */
  periods: 'named' | 'numbered' | 'last';
  /** The key of the text that stands before a period's number. */
  label?: string;
}

const byPeriod = (label?: string): ScoreLayout => ({ hasServeMark: true, periods: 'named', label });

const HALVES = byPeriod('sb_sports:half');
const SETS = byPeriod('sb_sports:set');
const NUMBERED_SETS: ScoreLayout = { periods: 'numbered', label: 'sb_sports:set' };

/** Any other sport shows its match score alone. */
export const SCORE_LAYOUTS: Record<string, ScoreLayout> = {
  [SPORT_IDS.SOCCER]: HALVES,
  [SPORT_IDS.ICE_HOCKEY]: HALVES,
  [SPORT_IDS.HANDBALL]: HALVES,
  [SPORT_IDS.RUGBY]: HALVES,
  [SPORT_IDS.AMERICAN_FOOTBALL]: HALVES,
  [SPORT_IDS.FIELD_HOCKEY]: HALVES,
  [SPORT_IDS.FUTSAL]: HALVES,
  [SPORT_IDS.BASKETBALL]: byPeriod('sb_sports:quart'),
  [SPORT_IDS.TABLE_TENNIS]: SETS,
  [SPORT_IDS.VOLLEYBALL]: SETS,
  [SPORT_IDS.BADMINTON]: SETS,
  [SPORT_IDS.BOWLS]: SETS,
  [SPORT_IDS.BEACH_VOLLEY]: SETS,
  [SPORT_IDS.SQUASH]: SETS,
  [SPORT_IDS.PADEL]: byPeriod(),
  [SPORT_IDS.BASEBALL]: { periods: 'last', label: 'sb_sports:inning' },
  [SPORT_IDS.SNOOKER]: { periods: 'last', label: 'sb_sports:frame' },
  [SPORT_IDS.TENNIS]: { ...NUMBERED_SETS, hasServeMark: true, points: 'game' },
  [SPORT_IDS.DARTS]: { ...NUMBERED_SETS, points: 'leg' },
};
