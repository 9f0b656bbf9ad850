import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { keepTrying } from '@/kit/keepTrying';
import { getQueryClient } from '@/kit/query';
import { fetchMarketTypes, marketTypesQuery } from './useMarketTypes';

/** Goes on asking once the readers have given up: without the dictionary no market renders. */
export function MarketTypesRetry() {
  const { data, isFetched } = useQuery({ ...marketTypesQuery, enabled: false });
  const isMissing = isFetched && !data;
  useEffect(() => (isMissing ? keepTrying(fillIn) : undefined), [isMissing]);
  return null;
}

// Not through the query: each attempt would be reported again, and bring the skeletons back.
async function fillIn() {
  getQueryClient().setQueryData(marketTypesQuery.queryKey, await fetchMarketTypes());
}
