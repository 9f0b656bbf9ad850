import { loadTinyUrls } from '@/app/tinyUrl';
import { keepTrying } from '@/kit/keepTrying';
import { isMobile } from '@/kit/runMode';
import { BaseMarket } from './BaseMarketsClass';
import { setBaseMarkets, setMarketFilters } from './configurationStore';
import { fetchConfigurationList } from './fetchConfigurationList';
import { useMarginZeroStore } from './marginZeroStore';
import { MarketFilterTab } from './MarketFiltersClass';

/**
 * Called once at the start. Nothing waits for it and no failure is shown, but without base markets
 * no row has odds: each list is asked for until it has come, or until the result is called.
 */
export function loadInitConfiguration(): () => void {
  const stops = [
    () => fetchConfigurationList('/market/base', BaseMarket).then(setBaseMarkets),
    () => fetchConfigurationList('/tab', MarketFilterTab).then(setMarketFilters),
    useMarginZeroStore.getState().fetchMarginZeroEvents,
  ].map(keepTrying);
  if (isMobile) void loadTinyUrls();
  return () => stops.forEach((stop) => stop());
}
