import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { UserApiClient, useUserInfiniteQuery } from '@/app/account';
import { joinPages, TransactionHistory } from './transaction';

const PAGE_SIZE = 20;
/** No transaction is older. */
const FIRST_DAY = '2024-05-01';

export function useTransactionHistory() {
  const query = useUserInfiniteQuery({
    queryKey: ['transactionHistory'],
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: 0,
    getNextPageParam: (lastPage, pages) => (lastPage.length < PAGE_SIZE ? undefined : pages.length),
    placeholderData: keepPreviousData,
  });
  const { data, fetchNextPage, hasNextPage, isError, isFetching, isLoading } = query;

  // A list says only once that its end is near, perhaps while its first pages are being refreshed.
  const isMoreWanted = useRef(false);
  function goOn() {
    if (!isMoreWanted.current || isFetching) return;
    isMoreWanted.current = false;
    if (hasNextPage) void fetchNextPage();
  }
  const goOnAfterFetch = useEffectEvent(goOn);
  useEffect(() => goOnAfterFetch(), [isFetching]);

  return {
    history: joinPages(data?.pages ?? []),
    fetchMore() {
      isMoreWanted.current = true;
      goOn();
    },
    hasNextPage,
    isError,
    isFetching,
    isLoading,
  };
}

async function fetchPage(page: number) {
  const today = new Date().toISOString().slice(0, 10);
  const path = ['/transaction/transfers', FIRST_DAY, today, PAGE_SIZE, page * PAGE_SIZE, 'ALL'];
  return TransactionHistory.parse((await UserApiClient.get(path.join('/'))).data);
}
