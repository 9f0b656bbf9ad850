import { generateUUID4 } from '@/platform/uuid';
import { BETSLIP_ACCEPT_ODDS_CHANGES, BetType } from '@/vocabulary';
import { type BetSlipBonuses, type BetSlipBooster, NO_BOOSTER } from '../bonuses/schemas';
import type { BetSlipError } from '../messages/schemas';
import type { BetSlipSelection, PricedSelection } from '../selections/schemas';
import { type BetSlipMultiwin, type BetSlipMultiwinTotal, BetSlipTotalWS } from '../totals/schemas';
import { WalletType } from '../vocabulary';

/** An event's selections by reference id; null until the server has priced one. */
export type EventSlots = Record<string, BetSlipSelection | null>;

/** The same selection on the event's other market: margin zero for regular, or the reverse. */
export interface LinkedSelection {
  refId: string;
  price?: number;
  /** True while the slip holds the margin-zero selection, and `refId` names the regular one. */
  isMarginZeroActive: boolean;
}

/** The number of bets by "k/m": every choice of k out of the m selections that are no bankers. */
export type Combinations = Record<string, number>;

export interface BetSlipSettings {
  betSlipAcceptedOdds: keyof typeof BETSLIP_ACCEPT_ODDS_CHANGES;
  betSlipWalletMode: WalletType;
}

export type FooterInput = 'stake' | 'ticketsCount';

export interface BetSlipState {
  /** By event id, in the order of adding. An event is here only while it holds a selection. */
  betSlipSelections: Record<string, EventSlots>;
  /** By event id. An entry may outlive its event, so look it up from the slip's events. */
  betSlipLinkedSelections: Record<string, LinkedSelection>;
  /** The events whose selections form a bet builder. */
  betSlipBuilders: string[];
  betSlipSystem: { combinations: Combinations; selectedCombinations: Combinations };
  betSlipActiveTab: BetType;
  /** Names the current calculation; a reply with another id is about an earlier slip. */
  betSlipSubId: string;
  /** The bet that the figures are about; null after a restart and while the socket is down. */
  betSlipPricedBet: string | null;
  /** The `betSlipSubId` that the figures are about, null until there are any. */
  betSlipPricedSubId: string | null;
  /** Per combination in a system, per ticket in a multiwin bet. */
  betSlipStake: string;
  betSlipMultiwinTicketsCount: string;
  betSlipFocusedInput: FooterInput | null;
  betSlipSettings: BetSlipSettings;
  /** A fantasy selection met a regular one; `pendingRefId` is the one that came last. */
  betSlipCategoryConflict: { pendingRefId: string; isFantasyConflict: true } | null;
  betSlipTotal: BetSlipTotalWS;
  betSlipBonusDetails: BetSlipBooster;
  betSlipBonuses: BetSlipBonuses | null;
  betSlipMultiwin: BetSlipMultiwin | null;
  betSlipMultiwinTotal: BetSlipMultiwinTotal | null;
  betSlipErrors: BetSlipError[];
  /** What the server took out since the customer's last change; null for what never had a name. */
  betSlipGone: (PricedSelection | null)[];
  /** What has just been placed as a bet. The slip still shows it, but is saved without it. */
  betSlipPlaced: readonly string[];
}

export const initialBetSlipState: BetSlipState = {
  betSlipSelections: {},
  betSlipLinkedSelections: {},
  betSlipBuilders: [],
  betSlipSystem: { combinations: {}, selectedCombinations: {} },
  betSlipActiveTab: BetType.SINGLE,
  betSlipSubId: generateUUID4(),
  betSlipPricedBet: null,
  betSlipPricedSubId: null,
  betSlipStake: '10.00',
  betSlipMultiwinTicketsCount: '1',
  betSlipFocusedInput: null,
  betSlipSettings: {
    betSlipAcceptedOdds: BETSLIP_ACCEPT_ODDS_CHANGES.NONE,
    betSlipWalletMode: WalletType.REAL_MONEY,
  },
  betSlipCategoryConflict: null,
  betSlipTotal: BetSlipTotalWS.parse({}),
  betSlipBonusDetails: NO_BOOSTER,
  betSlipBonuses: null,
  betSlipMultiwin: null,
  betSlipMultiwinTotal: null,
  betSlipErrors: [],
  betSlipGone: [],
  betSlipPlaced: [],
};
