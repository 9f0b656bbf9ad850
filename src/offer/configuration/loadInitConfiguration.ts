import { loadTinyUrls } from '@/app/tinyUrl';
import { isMobile } from '@/kit/runMode';
import { BaseMarket, BaseMarketsClass } from './BaseMarketsClass';
import { fetchConfigurationList } from './fetchConfigurationList';
import { useMarginZeroStore } from './marginZeroStore';
import { MarketFiltersClass, MarketFilterTab } from './MarketFiltersClass';

const missing = new Set<() => Promise<void>>();

/** Called once at the start. Nothing waits for it, and no failure is shown. */
export function loadInitConfiguration() {
  void loadBaseMarkets();
  void loadMarketFilters();
  if (isMobile) void loadTinyUrls();
  void useMarginZeroStore.getState().fetchMarginZeroEvents();
}

/** Asks again for what failed: without base markets no row has odds. For a returning connection. */
export function loadMissingConfiguration() {
  const loads = [...missing];
  missing.clear();
  for (const load of loads) void load();
}

async function loadBaseMarkets() {
  const records = await fetchConfigurationList('/market/base', BaseMarket);
  if (records) BaseMarketsClass.getInstance(records);
  else missing.add(loadBaseMarkets);
}

async function loadMarketFilters() {
  const tabs = await fetchConfigurationList('/tab', MarketFilterTab);
  if (tabs) MarketFiltersClass.getInstance(tabs);
  else missing.add(loadMarketFilters);
}
