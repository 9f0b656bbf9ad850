import { keepPreviousData } from '@tanstack/react-query';
import { askAccount, joinPages, useFetchMore, useUserInfiniteQuery } from '@/app/account';
import { PRODUCTION_DATE_FROM } from '@/app/constants';
import { TransactionHistory } from './transaction';

const PAGE_SIZE = 20;

export function useTransactionHistory() {
  const query = useUserInfiniteQuery({
    queryKey: ['transactionHistory'],
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: 0,
    getNextPageParam: (lastPage, pages) => (lastPage.length < PAGE_SIZE ? undefined : pages.length),
    placeholderData: keepPreviousData,
  });
  const { data, hasNextPage, isError, isFetching, isLoading } = query;

  return {
    history: joinPages(data?.pages ?? [], ({ transactionId }) => transactionId),
    fetchMore: useFetchMore(query),
    hasNextPage,
    isError,
    isFetching,
    isLoading,
  };
}

function fetchPage(page: number) {
  const today = new Date().toISOString().slice(0, 10);
  const range = `${PRODUCTION_DATE_FROM}/${today}/${PAGE_SIZE}/${page * PAGE_SIZE}`;
  return askAccount(`/transaction/transfers/${range}/ALL`, TransactionHistory);
}
