/*
 * Shows a web game whose address is fetched from the account service while the screen has focus.
 * The address query, the page and the skeleton share one run number: a new run asks for a new
 * address and counts as not yet loaded. While the screen is out of focus the page is unmounted. A
 * failed first load gives a retry view, and a missing address gives a notice instead of the game.
 */
import { useState } from 'react';
import { z } from 'zod';
import { askAccount, useUserQuery } from '@/app/account';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { useIsFocused } from '@/kit/focus';
import { captureException } from '@/kit/reporting';
import { Box } from '@/kit/ui';
import { UnseenScreenTitle } from '@/ui/header';
import { NoEvents } from '@/ui/icons';
import { SkeletonLoader } from '@/ui/skeleton';
import { LoadingFailed, NoResultsView } from '@/ui/status';
import { usePageRuns, WebView } from '@/ui/web-view';

/**
 * The expression is anchored at both ends, so only http and https pass as the scheme; an ftp
 * address is refused.
 */
const GameAddress = z.url({ protocol: /^https?$/ });

/** The provider's card games. Their address is the customer's own, and new at each visit. */
export function CardGamesScreen() {
  return (
    <>
      <UnseenScreenTitle titleKey={DASHBOARD_ROUTES.CARD_GAMES.name} />
      <CardGames />
    </>
  );
}

function CardGames() {
  const isShown = useIsFocused();
  const { t } = useRazoruzuTranslation();
  const runs = usePageRuns();
  const { url, isLoading, isLoadingError, refetch } = useBetCore(isShown, runs.run);
  // The run whose page has loaded. It is undefined until the first load, so the skeleton shows
  // from the start.
  const [loadedRun, setLoadedRun] = useState<number>();

  if (isShown && isLoadingError)
    return (
      <LoadingFailed
        title={t('sb_base:cardGames.loadingFailed')}
        icon={<NoEvents />}
        onRetry={refetch}
        className="flex-1 bg-background px-4 pt-[120px]"
      />
    );
  // Reached when the feature is off as well: useBetCore then reports no address, no loading and no
  // error.
  if (isShown && !isLoading && !url) return <ComingSoon />;

  // Only at the first load: after a return the page is soon there again.
  const skeleton = loadedRun !== runs.run && <SkeletonLoader className="m-1 grow" height="100%" />;
  return (
    <Box className="flex-1 bg-background" testID="card-games">
      {url && isShown ? (
        <WebView
          leavesInBackground
          src={url}
          title={t('vm_core:core.navigation.games')}
          failedTitle={t('sb_base:cardGames.loadingFailed')}
          loading={skeleton}
          runs={runs}
          onLoad={() => setLoadedRun(runs.run)}
          onError={(error) => captureException(error, { tags: { type: '[betCoreError]' } })}
        />
      ) : (
        skeleton
      )}
    </Box>
  );
}

/** Asks anew each time the screen gains focus, and for each new run of the game. */
function useBetCore(isShown: boolean, run: number) {
  // The flag both stops the request and masks its results below, so an address fetched earlier is
  // not used once the feature is off.
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.BET_CORE_ENABLED));
  const { data, isPending, isLoadingError, refetch } = useUserQuery({
    queryKey: ['betCore', run],
    enabled: isOn && isShown,
    failureToast: 'once-loaded',
    queryFn: () => askAccount('/integration/tvbet/get_game', GameAddress),
  });
  // Without the mask on isPending, a query that is switched off could look like endless loading
  // and keep the notice away.
  return {
    url: isOn ? data : undefined,
    isLoading: isOn && isPending,
    isLoadingError: isOn && isLoadingError,
    refetch,
  };
}

function ComingSoon() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="flex-1 bg-background px-4 pt-[120px]">
      <NoResultsView
        description={t('sb_base:futureDescription')}
        icon={<NoEvents />}
        testID="NoConentIconView"
        title={t('sb_base:futureTitle')}
      />
    </Box>
  );
}
