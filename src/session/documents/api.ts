import { useQuery } from '@tanstack/react-query';
import { askAccount, UserApiClient, useUserMutation, useUserQuery } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { fetchCdnDocument } from '@/app/cdn';
import { REGULATIONS_CONFIG_PATH } from '@/app/endpoints';
import { getQueryClient } from '@/kit/query';
import { concatPdfToRegulations, type RegulationDecision } from './regulations';
import { RegulationsResponseSchema, S3ConfigSchema, type PdfUrls } from './schemas';

export const REGULATIONS_PDF_QUERY_KEY = 'regulationsPdf';
const PERSONAL_REGULATIONS_QUERY_KEY = 'personalRegulations';

const NONE = {};

export function getRegulationQueryFn(): Promise<PdfUrls> {
  return fetchCdnDocument(REGULATIONS_CONFIG_PATH, S3ConfigSchema);
}

/** Empty until the list has loaded. */
function useRegulationsPdf(): PdfUrls {
  const { data } = useQuery({
    queryKey: [REGULATIONS_PDF_QUERY_KEY],
    queryFn: getRegulationQueryFn,
  });
  return data ?? NONE;
}

/** The customer's documents by container; by default of every container that has a file. */
export function usePersonalRegulations(types?: readonly string[]) {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const pdfUrls = useRegulationsPdf();
  const containers = types ?? Object.keys(pdfUrls);

  const { data, dataUpdatedAt, refetch, isLoading, isFetched } = useUserQuery({
    queryKey: [PERSONAL_REGULATIONS_QUERY_KEY, ...containers],
    queryFn: () => fetchDefinitions(containers),
    enabled: isSignedIn && containers.length > 0,
  });
  // Joined here, not in the query: with containers given, the files may arrive after the answer.
  const regulations = concatPdfToRegulations(data ?? NONE, pdfUrls, dataUpdatedAt);
  return { data: regulations, refetch, isLoading, isFetched };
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
export function fetchDefinitions(containers: readonly string[]) {
  const path = `/customer/consents/containers/${containers.map(encodeURIComponent).join(',')}`;
  return askAccount(path, RegulationsResponseSchema);
}
