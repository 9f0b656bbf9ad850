import { useQuery } from '@tanstack/react-query';
import { askAccount, UserApiClient, useUserMutation, useUserQuery } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { fetchCdnDocument } from '@/app/cdn';
import { REGULATIONS_CONFIG_PATH } from '@/app/endpoints';
import { recordByRecord } from '@/kit/data';
import { getQueryClient } from '@/kit/query';
import { concatPdfToRegulations, type RegulationDecision } from './regulations';
import { RegulationsResponseSchema, S3ConfigSchema, type PdfUrls } from './schemas';

export const REGULATIONS_PDF_QUERY_KEY = 'regulationsPdf';
const PERSONAL_REGULATIONS_QUERY_KEY = 'personalRegulations';

const NONE = {};

export function getRegulationQueryFn(): Promise<PdfUrls> {
  return fetchCdnDocument(REGULATIONS_CONFIG_PATH, recordByRecord(S3ConfigSchema));
}

/** Empty until the list has loaded. */
function useRegulationsPdf() {
  const { data = NONE, isLoadingError } = useQuery({
    queryKey: [REGULATIONS_PDF_QUERY_KEY],
    queryFn: getRegulationQueryFn,
  });
  return { pdfUrls: data, isLoadingError };
}

/** The customer's documents by container; by default of every container that has a file. */
export function usePersonalRegulations(types?: readonly string[]) {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const { pdfUrls, isLoadingError: hasNoFiles } = useRegulationsPdf();
  const containers = types ?? Object.keys(pdfUrls);

  const { data, dataUpdatedAt, refetch, isLoading, isLoadingError, isFetched } = useUserQuery({
    queryKey: [PERSONAL_REGULATIONS_QUERY_KEY, ...containers],
    failureToast: types ? 'once-loaded' : 'never',
    queryFn: () => fetchDefinitions(containers),
    enabled: isSignedIn && containers.length > 0,
  });
  // Joined here, not in the query: with containers given, the files may arrive after the answer.
  const regulations = concatPdfToRegulations(data ?? NONE, pdfUrls, dataUpdatedAt);
  const hasFailed = isLoadingError || (!types && hasNoFiles);
  return { data: regulations, refetch, isLoading, isFetched, hasFailed };
}

/** Brings what the queries above have failed to get. Not through them: each failure would be reported. */
export async function fillInRegulations(): Promise<void> {
  const client = getQueryClient();
  const token = useAuthStore.getState().token;
  const pdfUrls =
    client.getQueryData<PdfUrls>([REGULATIONS_PDF_QUERY_KEY]) ?? (await getRegulationQueryFn());
  const containers = Object.keys(pdfUrls);
  const definitions = containers.length > 0 ? await fetchDefinitions(containers) : NONE;
  client.setQueryData([PERSONAL_REGULATIONS_QUERY_KEY, ...containers, token], definitions);
  client.setQueryData([REGULATIONS_PDF_QUERY_KEY], pdfUrls);
}

export function refetchPersonalRegulations(): Promise<void> {
  return getQueryClient().invalidateQueries({ queryKey: [PERSONAL_REGULATIONS_QUERY_KEY] });
}

export function usePersonalRegulationUpdate() {
  return useUserMutation({
    mutationKey: ['personalConsentsUpdate'],
    errorCodes: () => ({ default: 'vm_common:account.consents.submitErrorToastMessage' }),
    mutationFn: (decisions: RegulationDecision[]) =>
      UserApiClient.post('/customer/consents/definitions', decisions),
  });
}

/** The customer's definitions by container, each with the answer given so far. */
function fetchDefinitions(containers: readonly string[]) {
  const path = `/customer/consents/containers/${containers.map(encodeURIComponent).join(',')}`;
  return askAccount(path, RegulationsResponseSchema);
}
