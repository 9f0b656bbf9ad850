/*
 * Gathers the customer's transactions, from a fixed first day up to today, into one list that
 * grows by pages of 20. useUserList drives the paging and calls fetchPage with an offset. The hook
 * passes on the entries and the query flags that a screen needs.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { askAccount, useUserList } from '@/app/account';
import { PRODUCTION_DATE_FROM } from '@/app/constants';
import { pageOf } from '@/kit/data';
import { TransactionHistory } from './transaction';

const PAGE_SIZE = 20;

export function useTransactionHistory() {
  const { entries, fetchMore, query } = useUserList({
    queryKey: ['transactionHistory'],
    pageSize: PAGE_SIZE,
    fetchPage,
    // Identifies a row when a newer transaction shifts the pages and the next page repeats a row
    // already held.
    idOf: ({ transactionId }) => transactionId,
    placeholderData: keepPreviousData,
    failureToast: 'once-loaded',
  });
  const { hasNextPage, isFetching, isPending, isLoadingError, refetch } = query;
  return {
    history: entries,
    fetchMore,
    refetch,
    hasNextPage,
    isFetching,
    // Without a network too: nobody knows yet whether there is a history.
    isLoading: isPending,
    isLoadingError,
  };
}

function fetchPage(offset: number) {
  // The first ten characters of the ISO text are the date, in UTC.
  const today = new Date().toISOString().slice(0, 10);
  const range = `${PRODUCTION_DATE_FROM}/${today}/${PAGE_SIZE}/${offset}`;
  return askAccount(
    `/transaction/transfers/${range}/ALL`,
    pageOf(TransactionHistory.element, { mustKeepSome: true }),
  );
}
