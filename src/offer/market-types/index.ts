export { MarketTypesRetry } from './MarketTypesRetry';
export { ADVANCED_PLAYER_TAB_IDS, MarketType, MarketTypes, type SpecialArgument } from './schemas';
export { MARKET_TYPES_KEY, useMarketTypes, getMarketTypesData } from './useMarketTypes';
