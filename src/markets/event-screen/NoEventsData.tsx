/*
 * Provides the messages for an event that cannot be shown, in one common layout. `NoEventsData`
 * wraps its message in a loader that shows a spinner first and lets the message through after a
 * fixed wait. `ClosedEventView` shows its message at once.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { NoLive } from '@/ui/icons';
import { NoResultsView } from '@/ui/status';
import { Colors } from '@/ui/theme';

/**
 * Counted from the mount of the loader, not from any request.
 */
const WAIT_MS = 1500;

/** An event that has not arrived: a spinner at first, since it mostly still does. */
export function NoEventsData() {
  const { t } = useRazoruzuTranslation();
  return (
    <ActivityLoader>
      <NoEventView
        testID="NoConentIconView"
        title={t('sb_sports:noEvents')}
        description={t('sb_sports:noEventsDescription')}
      />
    </ActivityLoader>
  );
}

export function ClosedEventView() {
  const { t } = useRazoruzuTranslation();
  return (
    <NoEventView
      testID="closedEventView"
      title={t('sb_base:noEventAvailable')}
      description={t('sb_base:noEventAvailableDescription')}
    />
  );
}

/**
 * The spread comes first, so the icon and the spacing are the same for both messages.
 */
function NoEventView(props: { testID: string; title: string; description: string }) {
  return (
    <NoResultsView
      {...props}
      icon={<NoLive />}
      containerStyle={{ marginTop: 80, paddingHorizontal: 16 }}
      titleStyle={{ marginTop: 16 }}
    />
  );
}

/**
 * `hasWaited` never returns to false: a second wait needs a new mount, for example through another
 * `key`.
 */
function ActivityLoader({ children }: { children: ReactNode }) {
  const { t } = useRazoruzuTranslation();
  const [hasWaited, setWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), WAIT_MS);
    // A loader that unmounts within the 1500 ms, as when the event arrives, cancels its timer.
    return () => clearTimeout(timer);
  }, []);

  // The message is not mounted before this point, so it cannot be found during the wait.
  if (hasWaited) return children;
  return (
    <Box className="grow pt-20">
      <ActivityIndicator
        testID="activityIndicator"
        aria-label={t('sb_sports:loadingEvent')}
        size="large"
        color={Colors.brandYellow}
      />
    </Box>
  );
}
