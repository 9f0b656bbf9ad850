import { queryOptions, useQuery } from '@tanstack/react-query';
import { TUTORIALS_URL } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { TutorialsResponse, type TutorialType, TutorialTypes } from './schemas';
import { useTutorialStore } from './store';

const tutorialsQuery = queryOptions({
  queryKey: ['tutorial'],
  queryFn: fetchTutorials,
  staleTime: Infinity,
  gcTime: Infinity,
  retry: false,
  retryOnMount: false,
});

/** The tutorials' content, fetched once in a run. After a failure there is `isFetched` alone. */
export function useTutorials() {
  const { data, isFetched } = useQuery(tutorialsQuery);
  return { isFetched, ...data };
}

/** The fields of one tutorial, absent while there is none. */
export function useTutorial({ type }: { type: TutorialType }) {
  const { tutorials, ...answer } = useTutorials();
  return { ...answer, ...tutorials?.[type] };
}

/** The store learns of new versions before any reader sees the answer. */
async function fetchTutorials() {
  const answer = await askGateway(TUTORIALS_URL, TutorialsResponse, { reportAs: '[tutorial]' });
  for (const type of Object.values(TutorialTypes)) {
    const version = answer.tutorials[type]?.version;
    if (version) useTutorialStore.getState().setLatestTutorialVersion(type, version);
  }
  return answer;
}
