import { askAccount, useUserQuery } from '@/app/account';
import { getQueryClient } from '@/kit/query';
import { getRegulationQueryFn, REGULATIONS_PDF_QUERY_KEY } from './api';
import { concatPdfToRegulations, type Regulation } from './regulations';
import { RegulationsResponseSchema } from './schemas';

const REGULATIONS_QUERY_KEY = 'regulations';
const HOUR_MS = 60 * 60 * 1000;

const NONE: Record<string, Regulation> = {};

interface RegulationsOptions {
  /** By default every container that has a file. */
  containers?: readonly string[];
  staleTime?: number;
}

/** The documents as anybody may read them, by container. Empty until they have loaded. */
export function useRegulations(options: RegulationsOptions = {}) {
  const { data, isLoading, isLoadingError, isFetched, refetch } = useUserQuery({
    ...regulationsQuery(options),
    enabled: true,
    failureToast: 'once-loaded',
  });
  return { data: data ?? NONE, isLoading, isLoadingError, isFetched, refetch };
}

/** Whether each of these documents has a file to open, and says whether it must be accepted. */
export function areRegulationsLoaded(containers: readonly string[]): boolean {
  const documents = getQueryClient().getQueryData<typeof NONE>([REGULATIONS_QUERY_KEY]);
  return containers.every((container) => {
    const document = documents?.[container];
    return document?.type !== undefined && document.pdfUrl !== '';
  });
}

/** Asks again for the documents and their files, though some of them have loaded. */
export function reloadRegulations(): Promise<void> {
  const client = getQueryClient();
  void client.invalidateQueries({ queryKey: [REGULATIONS_PDF_QUERY_KEY], refetchType: 'none' });
  return client.refetchQueries(
    { queryKey: [REGULATIONS_QUERY_KEY], exact: true },
    { cancelRefetch: false },
  );
}

/**
 * The same for a visitor who is sending an answer to them: the ones that were shown, or fresh ones.
 * Rejects when there are none, so that no answer is lost.
 */
export function loadRegulations(containers?: readonly string[]) {
  // Without a network the request fails at once, in place of waiting for one.
  return getQueryClient().fetchQuery({
    ...regulationsQuery({ containers }),
    networkMode: 'always',
  });
}

function regulationsQuery({ containers = [], staleTime = HOUR_MS }: RegulationsOptions) {
  return {
    queryKey: [REGULATIONS_QUERY_KEY, ...containers],
    staleTime,
    async queryFn({ signal }: { signal: AbortSignal }) {
      const pdfUrls = containers.length > 0 ? {} : await loadPdfUrls(staleTime);
      const wanted = containers.length > 0 ? containers : Object.keys(pdfUrls);
      if (wanted.length === 0) return NONE;
      const path = `/customer/consents/containers/public/${wanted.map(encodeURIComponent).join(',')}`;
      const definitions = await askAccount(path, RegulationsResponseSchema, { signal });
      return concatPdfToRegulations(definitions, pdfUrls, Date.now());
    },
  };
}

function loadPdfUrls(staleTime: number) {
  return getQueryClient().fetchQuery({
    queryKey: [REGULATIONS_PDF_QUERY_KEY],
    queryFn: getRegulationQueryFn,
    staleTime,
    networkMode: 'always',
  });
}
