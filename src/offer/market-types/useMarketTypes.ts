import { queryOptions, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { MARKET_TYPES_API } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { recordByRecord } from '@/kit/data';
import { getQueryClient } from '@/kit/query';
import { captureException } from '@/kit/reporting';
import type { MarketTypeID } from '@/vocabulary';
import { MarketTypes } from './schemas';

export const MARKET_TYPES_KEY = 'marketTypes';

const RETRIES = 2;

export const fetchMarketTypes = () =>
  askGateway(MARKET_TYPES_API, recordByRecord(MarketTypes, { isDeep: true }));

export const marketTypesQuery = queryOptions({
  queryKey: [MARKET_TYPES_KEY],
  queryFn: fetchMarketTypes,
  staleTime: Infinity,
  // Stores read it when no screen does.
  gcTime: Infinity,
  retry: retryOrReport,
  refetchOnWindowFocus: false,
});

/** The dictionary that says how the markets of each type are named and shown. Fetched once. */
export function useMarketTypes() {
  const { data, isFetched, isLoading } = useQuery(marketTypesQuery);
  // Callers list the lookups among the inputs of their effects.
  const lookups = useMemo(() => createLookups(data), [data]);
  return { isFetched, isLoading, isMissing: !data, ...lookups };
}

/** For code outside screens; nothing until a screen has fetched the dictionary. */
export function getMarketTypesData() {
  return getQueryClient().getQueryData<MarketTypes>([MARKET_TYPES_KEY]);
}

// Reported here and not by the hook, which every row on the screen calls.
function retryOrReport(failuresBefore: number, error: Error) {
  if (failuresBefore < RETRIES) return true;
  captureException(error, { tags: { type: '[marketTypes] mismatch data' } });
  return false;
}

function createLookups(types: MarketTypes | undefined) {
  return {
    getMarketTypeById: (id: MarketTypeID) => types?.get(id),
    getMarketTooltipByMarketTypeId: (id: MarketTypeID) => types?.get(id)?.tooltip,
    /** The types that have a tab on a player's page. */
    getAdvancedPlayerMarketTypeIds: () => {
      const ofPlayers = [...(types?.values() ?? [])].filter(
        ({ properties }) => properties.advancedPlayerTab,
      );
      return new Set(ofPlayers.map(({ _id }) => _id));
    },
  };
}
