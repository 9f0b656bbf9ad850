import type { ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';
import { useMyBetsSubscription } from '../feed/useMyBetsSubscription';
import { removeMyBetModals } from '../model/betModals';
import { type MyBetsProps, MyBetsPropsProvider } from '../model/MyBetsProps';
import type { TabStatus } from '../model/vocabulary';
import { MyBetItemsList } from './MyBetItemsList';
import { MyBetListSkeleton } from './MyBetListSkeleton';
import { NoMyBetsView } from './NoMyBetsView';

interface Props extends Omit<MyBetsProps, 'sharedBet'> {
  tabStatus: TabStatus;
  /** When the completed bets were placed, as ISO texts. */
  dateFrom: string;
  dateTo: string;
  /** The customer has narrowed the dates. */
  isActiveCalendarFilter?: boolean;
  RefreshControl?: ReactElement<RefreshControlProps>;
}

/** The customer's bets of one tab, kept live while the screen has focus. */
export function MyBets(props: Props) {
  const { tabStatus, dateFrom, dateTo, isActiveCalendarFilter, RefreshControl, ...options } = props;
  const { isLoading, hasData, loadMore } = useMyBetsSubscription({
    tabStatus,
    dateFrom,
    dateTo,
    onCleanup: removeMyBetModals,
  });

  if (isLoading) return <MyBetListSkeleton />;
  if (!hasData) {
    return (
      <NoMyBetsView
        tabStatus={tabStatus}
        isActiveCalendarFilter={isActiveCalendarFilter}
        RefreshControl={RefreshControl}
      />
    );
  }
  return (
    <MyBetsPropsProvider {...options}>
      <MyBetItemsList tabStatus={tabStatus} onLoadMore={loadMore} RefreshControl={RefreshControl} />
    </MyBetsPropsProvider>
  );
}
