/*
 * Loads the sources of funds as a record from id to name, and tells code outside React whether
 * they are already in the cache.
 */
import { z } from 'zod';
import { askAccount, useUserQuery } from '@/app/account';
import { listOf } from '@/kit/data';
import { getQueryClient } from '@/kit/query';
import { OTHER_TYPES } from '@/session/documents';

/**
 * An entry with definitionId 7 ends up under the key "7"; of two with the same id the later name
 * wins.
 */
const IncomeSourcesResponse = z
  .object({
    SOF: listOf(z.object({ definitionId: z.number(), name: z.string() }), { mustKeepSome: true }),
  })
  // Keys that are whole numbers keep themselves in rising order.
  .transform(({ SOF }) =>
    Object.fromEntries(SOF.map((source) => [source.definitionId, source.name])),
  );

const INCOME_SOURCES_KEY = 'incomesSources';

/**
 * One shared object, so data keeps its identity between renders while nothing is loaded.
 */
const NONE: Record<string, string> = {};

/** Names of the sources of funds, by the id that is sent. */
export function useIncomeSources() {
  const { data, isLoading, isLoadingError, refetch } = useUserQuery({
    queryKey: [INCOME_SOURCES_KEY],
    enabled: true,
    failureToast: 'once-loaded',
    staleTime: Infinity,
    queryFn: () =>
      askAccount(`/customer/consents/containers/public/${OTHER_TYPES.SOF}`, IncomeSourcesResponse),
  });
  return { data: data ?? NONE, isLoading, isLoadingError, refetch };
}

/**
 * Only reads the cache and starts no request; the key must stay the same as in the hook.
 */
export const areIncomeSourcesLoaded = () =>
  getQueryClient().getQueryData([INCOME_SOURCES_KEY]) !== undefined;
