import { useNavigation } from '@react-navigation/core';
import {
  FEATURES,
  getFeaturesAreLoaded,
  isFeatureActiveSelector,
  useFeaturesStore,
} from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES, MAIN_SCREENS } from '@/app/routes';
import { useFocusEffect } from '@/kit/focus';
import { ScrollArea } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { HeaderBar, ScreenTitle } from '@/ui/header';
import {
  CALENDAR_OFFERS_QUERY_KEY,
  OFFER_QUEUE_QUERY_KEY,
  refetchOffers,
} from '../model/offerQueries';
import { CalendarAdvent } from './advent/CalendarAdvent';
import { CalendarGiftToOpen } from './gift-card/CalendarGiftCard';
import { CalendarRewards } from './rewards/CalendarRewards';

const SHOWN_OFFERS = [OFFER_QUEUE_QUERY_KEY, CALENDAR_OFFERS_QUERY_KEY];

/** The advent calendar. Whoever comes while it is switched off is sent home. */
export function CalendarScreen() {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>();
  const areFlagsLoaded = useFeaturesStore(getFeaturesAreLoaded);
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.CALENDAR_ENABLED));

  useFocusEffect(() => {
    if (areFlagsLoaded && !isOn) navigation.navigate(MAIN_SCREENS.POPULAR);
  }, [areFlagsLoaded, isOn, navigation]);

  return isOn ? <Calendar /> : null;
}

function Calendar() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  // The screen stays mounted behind the other tabs, while gifts are taken elsewhere.
  useFocusEffect(() => void refetchOffers(SHOWN_OFFERS), []);
  return (
    <Box className="flex-1 bg-background" testID="calendar">
      <HeaderBar
        title={t('vm_core:core.navigation.popular')}
        isTitleOfBack
        onBackPress={() => router(DASHBOARD_ROUTES.POPULAR.navigate)}
        backTestID="calendar-back"
      />
      <ScrollArea className="flex-1" contentContainerClassName="gap-5 px-2 pt-4 pb-3">
        <ScreenTitle className="text-2xl leading-6 font-semibold text-white">
          {t('sb_base:calendar.header')}
        </ScreenTitle>
        <CalendarGiftToOpen />
        <CalendarAdvent />
        <CalendarRewards />
      </ScrollArea>
    </Box>
  );
}
