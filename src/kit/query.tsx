import {
  type InfiniteData,
  onlineManager,
  type Query,
  QueryClient,
  QueryClientProvider,
  type QueryKey,
} from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import type { ReactNode } from 'react';
import { isRecord } from './data';
import { useNetwork } from './network';

const MAX_RETRIES = 2;

const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: (retries, error) => retries < MAX_RETRIES && mayPassLater(error),
      retryDelay: (retries) => 1000 * (retries + 1),
      refetchOnWindowFocus: false,
    },
    mutations: {
      // A bet or a payment must fail at once, not run minutes later or twice.
      networkMode: 'always',
      retry: false,
      // What was sent may hold a password. Not 0: while a request outlives its screen, the cache
      // looks again after each such time.
      gcTime: 1000,
    },
  },
});

onlineManager.setEventListener((setOnline) =>
  useNetwork.subscribe(
    // To have a network is enough. Android also says whether it has validated it, but does so with
    // its own servers, which some networks block although they lead to ours.
    (state) => state.isConnected !== false,
    (isOnline) => setOnline(isOnline),
    { fireImmediately: true },
  ),
);

export const getQueryClient = () => queryClient;

// A refetch asks anew for all the pages that are loaded, which may be years of data. So a list that
// is left keeps its first page.
queryClient.getQueryCache().subscribe(({ type, query }) => {
  if (type === 'observerRemoved' && query.getObserversCount() === 0) keepFirstPage(query);
});

/** For a list that the customer pulls down: nobody looks at its end then. */
export function keepFirstPages(queryKey: QueryKey) {
  queryClient.getQueryCache().findAll({ queryKey }).forEach(keepFirstPage);
}

export const isLongList = ({ state }: Pick<Query, 'state'>) => pagesOf(state.data).length > 1;

function keepFirstPage(query: Query) {
  if (!isLongList(query)) return;
  // A page that is still on its way would bring the others back.
  void query.cancel({ revert: true });
  const { pages, pageParams } = query.state.data as InfiniteData<unknown>;
  query.setState({ data: { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) } });
}

function pagesOf(data: unknown): unknown[] {
  return isRecord(data) && Array.isArray(data.pages) && 'pageParams' in data ? data.pages : [];
}

export function QueryProvider({ children }: { children: ReactNode }) {
  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}

/** No answer came, or the server failed. Any other answer would only come again. */
function mayPassLater(error: unknown) {
  if (!isAxiosError(error)) return false;
  if (error.response === undefined) return true;
  // This code comes only with a real HTTP status. The account client also writes a refusal's own
  // number into `status`.
  return error.code === 'ERR_BAD_RESPONSE' && error.response.status >= 500;
}
