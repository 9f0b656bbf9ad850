/*
 * Covers the app with a notice while there is no connection. It has no button and passes no back
 * action: it goes away when useLaunchView picks another view.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { NoConnection } from '@/ui/icons';
import { NoResultsView } from '@/ui/status';
import { LaunchScreenWrapper } from './LaunchScreenWrapper';

export function LaunchScreenNoConnection() {
  const { t } = useRazoruzuTranslation();
  // Serves as both the visible title and the name a screen reader gives the view.
  const title = t('sb_base:noInternet');
  return (
    <LaunchScreenWrapper
      animated
      label={title}
      className="justify-center bg-background p-4"
      testID="no-connection"
    >
      <NoResultsView
        icon={<NoConnection width={90} height={90} />}
        title={title}
        description={t('sb_base:noInternetDescription')}
        testID="NoConnectionIconView"
      />
    </LaunchScreenWrapper>
  );
}
