import type { ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';
import { SkeletonWrapper } from '@/ui/skeleton';
import { useMyBetsSubscription } from '../feed/useMyBetsSubscription';
import { removeMyBetModals } from '../model/betModals';
import { type MyBetsProps, MyBetsPropsProvider } from '../model/MyBetsProps';
import type { TabStatus } from '../model/vocabulary';
import { MyBetItemsList } from './MyBetItemsList';
import { MyBetListSkeleton } from './MyBetListSkeleton';
import { NoMyBetsView } from './NoMyBetsView';

interface Props extends Omit<MyBetsProps, 'sharedBet'> {
  tabStatus: TabStatus;
  /** When the completed bets were placed, as ISO texts: by default in the last months, until now. */
  dateFrom?: string;
  dateTo?: string;
  lastMonths?: number;
  /** The customer has narrowed the dates. */
  isActiveCalendarFilter?: boolean;
  RefreshControl?: ReactElement<RefreshControlProps>;
}

/** The customer's bets of one tab, kept live while the screen has focus. */
export function MyBets(props: Props) {
  const { tabStatus, dateFrom, dateTo, lastMonths, ...others } = props;
  const { isActiveCalendarFilter, RefreshControl, ...options } = others;
  const { isLoading, hasData, loadMore, askAgain } = useMyBetsSubscription({
    tabStatus,
    dateFrom,
    dateTo,
    lastMonths,
    onCleanup: removeMyBetModals,
  });

  return (
    <SkeletonWrapper
      isLoading={isLoading}
      isEmptyData={!hasData}
      onRetry={askAgain}
      layoutSkeleton={<MyBetListSkeleton />}
      fallback={
        <NoMyBetsView
          tabStatus={tabStatus}
          isActiveCalendarFilter={isActiveCalendarFilter}
          RefreshControl={RefreshControl}
        />
      }
    >
      <MyBetsPropsProvider {...options}>
        <MyBetItemsList
          tabStatus={tabStatus}
          onLoadMore={loadMore}
          RefreshControl={RefreshControl}
        />
      </MyBetsPropsProvider>
    </SkeletonWrapper>
  );
}
