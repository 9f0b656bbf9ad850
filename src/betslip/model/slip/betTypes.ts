import { CHAT_BET_TYPE, type SharedBetData } from '@/coupons';
import { BetType } from '@/vocabulary';

interface BetTypeRules {
  /** A translation key. */
  name: string;
  /** The customer chooses it by a tab of its own. The other kinds follow from the selections. */
  isChosen: boolean;
  /** Marks the tab. */
  badge?: boolean;
  /** What the typed stake is paid for: "ticket" sends the whole bet several times. */
  stakePer: 'bet' | 'combination' | 'ticket';
  /** Whether it may hold a bet builder. */
  takesBuilders: boolean;
  /** Which may pay for it. "money" does so whatever the customer has chosen. */
  wallets: 'all' | 'no-free-bet' | 'money';
  /** Whether enhanced prices get their notice. */
  tellsMarginZero: boolean;
  /** Its name in the chat; nothing for what the chat cannot show. */
  chatType: SharedBetData['betType'] | undefined;
}

const BUILDER: BetTypeRules = {
  name: 'sb_betSlip:accumulator-builder',
  isChosen: false,
  stakePer: 'bet',
  takesBuilders: true,
  wallets: 'all',
  tellsMarginZero: false,
  chatType: CHAT_BET_TYPE.ACCBETBUILDER,
};

/** What sets the kinds of bet apart on the slip. */
export const BET_TYPES: Record<BetType, BetTypeRules> = {
  [BetType.SINGLE]: {
    name: 'sb_betSlip:single',
    isChosen: false,
    stakePer: 'bet',
    takesBuilders: true,
    wallets: 'all',
    tellsMarginZero: false,
    chatType: CHAT_BET_TYPE.SINGLE,
  },
  [BetType.COMBO]: {
    name: 'sb_betSlip:accumulator',
    isChosen: false,
    stakePer: 'bet',
    takesBuilders: true,
    wallets: 'all',
    tellsMarginZero: true,
    chatType: CHAT_BET_TYPE.ACCUMULATOR,
  },
  [BetType.BUILDER]: { ...BUILDER, chatType: CHAT_BET_TYPE.BET_BUILDER },
  [BetType.ACCUMULATOR_BUILDER]: BUILDER,
  [BetType.MULTIWIN]: {
    name: 'sb_betSlip:multiwin',
    isChosen: true,
    badge: true,
    stakePer: 'ticket',
    takesBuilders: true,
    wallets: 'money',
    tellsMarginZero: false,
    chatType: undefined,
  },
  [BetType.SYSTEM]: {
    name: 'sb_betSlip:system',
    isChosen: true,
    stakePer: 'combination',
    takesBuilders: false,
    wallets: 'no-free-bet',
    tellsMarginZero: false,
    chatType: undefined,
  },
};
