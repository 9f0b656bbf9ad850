/*
 * Shows the customer's transactions as a list that grows as it is scrolled, or a skeleton, an
 * error with a retry or an empty state instead. useTransactionHistory supplies the rows and flags,
 * and the flags are tested before the length, so a history that is still unknown is not presented
 * as empty. Reaching the end of the list calls fetchMore.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { KEYBOARD_SCROLLABLE, VirtualList } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { NoTransactionHistory } from '@/ui/icons';
import { Skeletons } from '@/ui/skeleton';
import { LoadingFailed, NoResultsView } from '@/ui/status';
import { TransactionHistoryItem } from './TransactionHistoryItem';
import { useTransactionHistory } from './useTransactionHistory';

export function TransactionHistoryScreen() {
  const { t } = useRazoruzuTranslation();
  const { history, fetchMore, refetch, hasNextPage, isFetching, isLoading, isLoadingError } =
    useTransactionHistory();

  if (isLoading)
    return (
      <Box className="px-4">
        <LoadingRows count={7} />
      </Box>
    );
  // Concerns a first load that failed. When a later page fails, the rows already loaded stay on
  // the screen.
  if (isLoadingError)
    return (
      <LoadingFailed
        title={t('vm_common:account.transactionHistory.loadingFailed')}
        icon={<NoTransactionHistory />}
        onRetry={refetch}
        className="px-4 pt-[100px]"
      />
    );
  // Reached only once an answer has come, so no rows here means no transactions.
  if (history.length === 0)
    return (
      <NoResultsView
        icon={<NoTransactionHistory />}
        title={t('vm_common:account.transactionHistory.emptyData')}
        description={t('vm_common:account.transactionHistory.makeFirstDeposit')}
        containerStyle={{ marginTop: 100, paddingHorizontal: 16 }}
        testID="no-transaction-list-view"
      />
    );
  // After the last page the footer shrinks to a small margin, as nothing more will be asked for.
  return (
    <VirtualList
      {...KEYBOARD_SCROLLABLE}
      data={history}
      keyExtractor={({ transactionId }) => String(transactionId)}
      renderItem={({ item }) => <TransactionHistoryItem {...item} />}
      onEndReached={fetchMore}
      ListFooterComponent={
        // As high without its rows: after a failed page, a new length would ask again and again.
        <Box className={hasNextPage ? 'h-50' : 'h-4'}>
          {hasNextPage && isFetching && <LoadingRows count={3} />}
        </Box>
      }
      contentContainerStyle={{ paddingHorizontal: 16 }}
      testID="transaction-history-page"
    />
  );
}

/**
 * Has no side padding of its own, because both the box of the first load and the list's content
 * already bring it.
 */
function LoadingRows({ count }: { count: number }) {
  return <Skeletons number={count} className="gap-1 px-0 py-2" skeletonClassName="h-15" />;
}
