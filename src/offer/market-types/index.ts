export { MarketTypesRetry } from './MarketTypesRetry';
export { MarketType, MarketTypes } from './schemas';
export { useNamesInLanguage } from './useNamesInLanguage';
export { MARKET_TYPES_KEY, useMarketTypes, getMarketTypesData } from './useMarketTypes';
