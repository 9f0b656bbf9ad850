import { useEffect, useEffectEvent, useRef } from 'react';

interface PagedQuery {
  isFetching: boolean;
  hasNextPage: boolean;
  fetchNextPage: () => unknown;
}

/** Asks for the next page at the end of a list, never while the query is fetching. */
export function useFetchMore({ isFetching, hasNextPage, fetchNextPage }: PagedQuery): () => void {
  // A list reports its end only once. If its first pages are being refreshed then, the next page
  // has to be requested afterwards.
  const isMoreWanted = useRef(false);
  function goOn() {
    if (!isMoreWanted.current || isFetching) return;
    isMoreWanted.current = false;
    if (hasNextPage) fetchNextPage();
  }
  const goOnAfterFetch = useEffectEvent(goOn);
  useEffect(() => goOnAfterFetch(), [isFetching]);

  return () => {
    isMoreWanted.current = true;
    goOn();
  };
}
