/*
 * Decides by an event's status whether its content or a substitute is shown. An open event passes
 * straight through, while the loading and closed states share one scrollable wrapper that receives
 * skeletons, a failure title with a retry that reconnects, and the closed view as its fallback.
 * The closed view can also be used without the gate, with a title and an action of the caller's.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { reconnect } from '@/kit/network';
import { NoLive } from '@/ui/icons';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import { NoResultsView, useOfferAction } from '@/ui/status';
import type { EventID } from '@/vocabulary';
import type { EventStatus } from './useEventStatus';

interface Props {
  eventId: EventID;
  status: EventStatus;
  /**
   * Used for the substitutes only. Open content is returned without this `ScrollView`, so it has
   * to attach the control to its own scroller.
   */
  refreshControl?: ScrollViewProps['refreshControl'];
  children: ReactNode;
}

/** An event on its screen; before its answer, and after its end, what stands in its place. */
export function EventGate({ eventId, status, refreshControl, children }: Props) {
  const { t } = useRazoruzuTranslation();
  // A change to or from 'open' swaps the whole tree, so `children` mount anew when the event opens
  // and lose their local state when it closes.
  if (status === 'open') return children;
  return (
    <ScrollView refreshControl={refreshControl} contentContainerClassName="grow">
      <SkeletonWrapper
        // Each event has a wait of its own.
        key={eventId}
        isLoading={status === 'loading'}
        isEmptyData
        // The server says nothing about an event that it does not know.
        failedTitle={t('sb_base:noEventAvailable')}
        failedTestID="NoConentIconView"
        onRetry={reconnect}
        layoutSkeleton={<Skeletons number={4} className="p-2" skeletonClassName="h-32" />}
        fallback={<ClosedEventView />}
      />
    </ScrollView>
  );
}

type ClosedEventViewProps = Partial<Pick<ComponentProps<typeof NoResultsView>, 'title' | 'action'>>;

/**
 * `??` replaces only a missing title or action, so an empty title stays empty. `useOfferAction`
 * runs even when an `action` is given, because a hook may not be called conditionally.
 */
export function ClosedEventView({ title, action }: ClosedEventViewProps) {
  const { t } = useRazoruzuTranslation();
  const seeOffer = useOfferAction();
  return (
    <NoResultsView
      testID="closedEventView"
      title={title ?? t('sb_base:noEventAvailable')}
      description={t('sb_base:noEventAvailableDescription')}
      action={action ?? seeOffer}
      icon={<NoLive />}
      containerStyle={{ marginTop: 80, paddingHorizontal: 16 }}
      titleStyle={{ marginTop: 16 }}
    />
  );
}
