import { type Language, translatorOf } from '@/app/i18n';
import type { MarketType } from '@/offer/market-types';
import type { MarketTypeID } from '@/vocabulary';
import { buildMemberTabs, cleanedName, memberTitle } from '../grouped/groupTabs';
import { getCommonName, type Line } from '../lines/line';
import { totalsGroupedTitle } from '../strategies/totals/totalsTable';
import { STRATEGY, type Strategy } from './strategyOf';

interface Card {
  marketType: MarketType;
  strategy: Strategy;
  /** Those of its type that are listed, with their names. */
  lines: readonly Line[];
  /** The listed types of its group. */
  members: readonly MarketTypeID[];
}

interface Words {
  language: Language;
  getMarketTypeById: (id: MarketTypeID) => MarketType | undefined;
}

const commonName = ({ lines }: Card, { language }: Words) => getCommonName(lines, language);
const typeName = ({ marketType }: Card, { language }: Words) => cleanedName(marketType, language);

const TITLES: Partial<Record<Strategy, (card: Card, words: Words) => string>> = {
  [STRATEGY.HANDICAP]: commonName,
  [STRATEGY.TOTALS]: commonName,
  [STRATEGY.TOTALS_GROUPED]: ({ marketType, lines }, { language }) =>
    totalsGroupedTitle(marketType, lines, language),
  [STRATEGY.GROUPED]: typeName,
  [STRATEGY.GROUP_BY_MARKET_TYPE_INLINE]: typeName,
  [STRATEGY.GROUP_BY_SELECTIONS_GROUPED]: typeName,
  [STRATEGY.THREE_WAY_GROUPED]: ({ members }, { language, getMarketTypeById }) =>
    memberTitle(buildMemberTabs(members, getMarketTypeById, language), language),
  [STRATEGY.TOP_PLAYER]: (_, { language }) =>
    translatorOf(language)('sb_sports:advancedPlayer.topPlayer.title'),
};

/**
 * The title of a card that holds several lines, which may differ from the name of each. Nothing
 * where each line has its own card.
 */
export const cardTitle = (card: Card, words: Words) => TITLES[card.strategy]?.(card, words);
