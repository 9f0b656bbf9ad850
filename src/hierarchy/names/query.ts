import { queryOptions } from '@tanstack/react-query';
import { SPORT_HIERARCHY_DETAILS_URL } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import { getLanguage, type Language } from '@/app/i18n';
import { getQueryClient } from '@/kit/query';
import { captureException } from '@/kit/reporting';
import { mergeDetails } from './details';

const SPORT_HIERARCHY_DETAILS_QUERY_KEY = 'sportHierarchyDetails';
const LEVELS = ['sport', 'category', 'competition'];

const getSportHierarchyDetailsQueryKey = (language: Language) => [
  SPORT_HIERARCHY_DETAILS_QUERY_KEY,
  language,
];

export const detailsQuery = (language: Language) =>
  queryOptions({
    queryKey: getSportHierarchyDetailsQueryKey(language),
    queryFn: () => fetchDetails(language),
    staleTime: Infinity,
    // Tracking reads it when no screen does.
    gcTime: Infinity,
    retry: false,
    retryOnMount: false,
  });

/** For code outside screens; nothing until a screen has fetched the names of this language. */
export function getSportHierarchyDetailsData() {
  return getQueryClient().getQueryData(detailsQuery(getLanguage()).queryKey);
}

async function fetchDetails(lang: Language) {
  try {
    const answers = await Promise.all(
      LEVELS.map((level) =>
        sendToGateway(`${SPORT_HIERARCHY_DETAILS_URL}/${level}`, { params: { lang } }),
      ),
    );
    return mergeDetails(answers.map(({ data }) => data));
  } catch (error) {
    // Reported here and not in the hook, which every event card calls, and for the first failure
    // only.
    if (!getQueryClient().getQueryState(getSportHierarchyDetailsQueryKey(lang))?.errorUpdateCount) {
      captureException(error, { tags: { type: '[SportHierarchyDetails] fetching error' } });
    }
    throw error;
  }
}
