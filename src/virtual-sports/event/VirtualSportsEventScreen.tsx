import type { StaticScreenProps } from '@react-navigation/core';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { NoResultsViewWithIcon } from '@/event-items';
import { Footer } from '@/footer';
import { KEYBOARD_SCROLLABLE, ScrollArea } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { EventMarkets, useEventScreen } from '@/markets';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import { VirtualSportsStreamSurface } from '../stream/VirtualSportsStreamSurface';
import { VirtualSportsHeader } from '../VirtualSportsHeader';

export function VirtualSportsEventScreen({
  route,
}: StaticScreenProps<{ eventId?: string } | undefined>) {
  const parameter = route.params?.eventId;
  return (
    <Box testID="virtualSportsEventScreen" className="flex-1 bg-background">
      <VirtualSportsEvent key={parameter} parameter={parameter} />
    </Box>
  );
}

function VirtualSportsEvent({ parameter }: { parameter?: string }) {
  const { t } = useRazoruzuTranslation();
  const { eventId, main } = useEventScreen(parameter);
  const fixture = useAppSelector((offer) => eventItemSelector(offer, eventId)?.event.fixture);

  // An event leaves the store at its final whistle: from then on it is closed, not loading.
  const [wasKnown, setKnown] = useState(false);
  if (main && !wasKnown) setKnown(true);

  return (
    <>
      <VirtualSportsHeader />
      <SkeletonWrapper
        // The event of an old link never comes.
        isLoading={!main && !wasKnown}
        isEmptyData={!main || main.isClose}
        layoutSkeleton={<Skeletons number={4} className="p-2" skeletonClassName="h-32" />}
        fallback={
          <NoResultsViewWithIcon
            title={t('sb_base:noEventAvailable')}
            description={t('sb_base:noEventAvailableDescription')}
          />
        }
      >
        <ScrollArea {...KEYBOARD_SCROLLABLE} contentContainerClassName="grow">
          <VirtualSportsStreamSurface fixture={fixture} />
          {!!main?.sportId && (
            <EventMarkets
              eventId={eventId}
              sportId={main.sportId}
              scrollEnabled={false}
              contentContainerStyle={styles.markets}
              ListFooterComponent={<Footer />}
              ListFooterComponentStyle={styles.footer}
            />
          )}
        </ScrollArea>
      </SkeletonWrapper>
    </>
  );
}

const styles = StyleSheet.create({
  markets: { flexGrow: 1 },
  footer: { marginTop: 'auto', paddingTop: 16 },
});
