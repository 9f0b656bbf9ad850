import { CommonActions, useNavigation, useRoute } from '@react-navigation/core';
import { z } from 'zod';
import { useRazoruzuTranslation } from '@/app/i18n';
import { takeBackRefusals } from '@/app/money';
import { useFocusEffect } from '@/kit/focus';
import { useLatest } from '@/kit/hooks';
import { openModal, removeModal } from '@/kit/modals';
import { Box, Button } from '@/kit/ui';
import { ScreenTitle } from '@/ui/header';
import { Filters } from '@/ui/icons';
import { useRefreshControl } from '@/ui/scroll';
import { MY_BET_TAB_STATUS } from '@/vocabulary';
import { isBetRequest } from '../cash-out/requestKeys';
import { MyBets } from '../list/MyBets';
import { MyBetTabs } from '../list/MyBetTabs';
import { removeMyBetModals } from '../model/betModals';
import { readTab, type TabStatus } from '../model/vocabulary';
import { DateFilterChip } from './DateFilterChip';
import { DATE_FILTER_MODAL_KEY, DateFilterModal } from './DateFilterModal';
import { SwipeMyBetsTab } from './SwipeMyBetsTab';
import { useMyBetsFilter } from './useMyBetsFilter';

const Params = z.object({ tab: z.string() });

export function MyBetsScreen() {
  const { t } = useRazoruzuTranslation();
  const { uniqueKey, RefreshControl } = useRefreshControl();
  const tabParam = Params.safeParse(useRoute().params).data?.tab;
  const { tab, dates, narrowedTo, chooseTab, chooseDates, clearDates } = useMyBetsFilter(
    readTab(tabParam),
  );

  useTabParam(tabParam, chooseTab);
  useFocusEffect(() => () => removeModal(DATE_FILTER_MODAL_KEY), []);
  useFocusEffect(() => () => takeBackRefusals(isBetRequest), []);

  function pressTab(chosen: TabStatus) {
    removeMyBetModals();
    chooseTab(chosen);
  }

  const openFilter = () =>
    openModal(DATE_FILTER_MODAL_KEY, <DateFilterModal dates={dates} onApply={chooseDates} />);

  return (
    <Box className="flex-1 bg-background" testID="myBetsScreen">
      <Box className="min-h-12 flex-row items-center justify-between px-2">
        <ScreenTitle className="text-2xl font-semibold">{t('sb_myBets:myBets')}</ScreenTitle>
        {tab === MY_BET_TAB_STATUS.COMPLETED && (
          <Button
            variant="ghost"
            icon={<Filters width={16} />}
            onPress={openFilter}
            testID="myBetsFilterButton"
          >
            {t('sb_myBets:filters')}
          </Button>
        )}
      </Box>
      <MyBetTabs tabStatus={tab} onChange={pressTab} />
      {narrowedTo && <DateFilterChip range={narrowedTo} onPress={clearDates} />}
      <SwipeMyBetsTab onChange={chooseTab}>
        <MyBets
          key={uniqueKey}
          tabStatus={tab}
          dateFrom={toIsoText(dates.from)}
          dateTo={toIsoText(dates.to)}
          isActiveCalendarFilter={narrowedTo !== undefined}
          RefreshControl={RefreshControl}
          shouldNavigateToEvent
          showBarActionButtons
          showCashoutSection
          showDetailsModal
        />
      </SwipeMyBetsTab>
    </Box>
  );
}

const toIsoText = (time?: number) =>
  time === undefined ? undefined : new Date(time).toISOString();

/** The route's tab counts once: a later return keeps the tab that was chosen since. */
function useTabParam(tabParam: string | undefined, chooseTab: (tab: TabStatus) => void) {
  const navigation = useNavigation();
  const latestChooseTab = useLatest(chooseTab);

  useFocusEffect(() => {
    if (tabParam === undefined) return;
    const tab = readTab(tabParam);
    if (tab) latestChooseTab.current(tab);
    navigation.dispatch(CommonActions.setParams({ tab: undefined }));
  }, [tabParam, navigation, latestChooseTab]);
}
