import type { StaticScreenProps } from '@react-navigation/core';
import { ScrollView } from 'react-native';
import { useLanguage } from '@/app/i18n';
import { useSetBetSlipParams } from '@/betslip/model';
import { useSportHierarchyDetails } from '@/hierarchy';
import { Box } from '@/kit/ui';
import { NavigationBottomEffect } from '@/layouts';
import { useEventsDetails } from '@/offer/legacy-socket';
import { useAppSelector } from '@/offer/store';
import { ScreenHeader } from '@/ui/header';
import { useRefreshControl } from '@/ui/scroll';
import { getEventMarketsMainInformationSelector } from '../lines/eventSelectors';
import { decodeEventId, useBackNavigation, useIsScreenModal } from './navigation';
import { ClosedEventView, NoEventsData } from './NoEventsData';
import { PrematchEventView } from './PrematchEventView';

export function PrematchEventScreen({ route }: StaticScreenProps<{ eventId: string } | undefined>) {
  const eventId = decodeEventId(route.params?.eventId);
  const language = useLanguage();
  const goBack = useBackNavigation();
  const isModal = useIsScreenModal();
  const { uniqueKey, RefreshControl } = useRefreshControl();

  // Above the refresh key: the event leaves the store with the last screen that asks for it.
  useEventsDetails(eventId);
  useSetBetSlipParams(eventId);

  const main = useAppSelector((state) =>
    getEventMarketsMainInformationSelector(state, eventId, language),
  );
  const sport = useSportHierarchyDetails(main?.nodeId);
  const title = sport.name || main?.eventName;

  return (
    <Box testID="prematchEventScreen" className="flex-1 bg-background">
      <NavigationBottomEffect icon={sport.icon ?? ''} path={main?.nodeId ?? ''} />
      {main && !main.isClose && title ? (
        <>
          <ScreenHeader title={title} isModal={isModal} onBackPress={goBack} withDivider />
          <PrematchEventView
            key={`${eventId}-${uniqueKey}`}
            eventId={eventId}
            sportId={sport.sportId || main.sportId}
            refreshControl={RefreshControl}
          />
        </>
      ) : (
        <ScrollView
          key={uniqueKey}
          refreshControl={RefreshControl}
          contentContainerClassName="grow"
        >
          {main?.isClose ? <ClosedEventView /> : <NoEventsData />}
        </ScrollView>
      )}
    </Box>
  );
}
