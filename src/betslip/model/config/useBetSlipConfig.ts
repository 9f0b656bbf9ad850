import { useQuery } from '@tanstack/react-query';
import { BET_SLIP_CONFIG_API } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { BetSlipConfig, initialBetSlipConfig } from './schemas';

const QUERY_KEY = 'betSlipConfig';
const BONUS_PLATFORM = 'MOBILE';
const BONUS_TYPE = 'ACCUMULATOR';

/** The operator's settings for the slip; the defaults until they are there. */
export function useBetSlipConfig() {
  const { data, isLoading, isFetched } = useQuery({
    queryKey: [QUERY_KEY],
    queryFn: fetchBetSlipConfig,
    staleTime: Infinity,
  });
  return { ...(data ?? initialBetSlipConfig), isLoading, isFetched };
}

/** The lowest odds that count for each bonus, as the operator wrote them. */
export function useBonusPriceThresholds() {
  const channel = useBetSlipConfig().bonuses?.[BONUS_PLATFORM];
  return {
    boosterThreshold: channel?.bonuses?.[BONUS_TYPE]?.priceThreshold,
    taxFreeThreshold: channel?.taxFreeBonuses?.[BONUS_TYPE]?.priceThreshold,
  };
}

function fetchBetSlipConfig() {
  // Reported once here: every event row reads the settings, and would report the same failure.
  return askGateway(BET_SLIP_CONFIG_API, BetSlipConfig, { reportAs: `[${QUERY_KEY}]` });
}
