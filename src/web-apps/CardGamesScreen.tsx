import { useState } from 'react';
import { z } from 'zod';
import { askAccount, useUserQuery } from '@/app/account';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useIsFocused } from '@/kit/focus';
import { captureException } from '@/kit/reporting';
import { Box } from '@/kit/ui';
import { NoEvents } from '@/ui/icons';
import { SkeletonLoader } from '@/ui/skeleton';
import { LoadingFailed, NoResultsView } from '@/ui/status';
import { WebView } from '@/ui/web-view';

const GameAddress = z.url({ protocol: /^https?$/ });

/** The provider's card games. Their address is the customer's own, and new at each visit. */
export function CardGamesScreen() {
  const isShown = useIsFocused();
  const { t } = useRazoruzuTranslation();
  const { url, isLoading, isLoadingError, refetch } = useBetCore(isShown);
  const [hasLoaded, setLoaded] = useState(false);

  if (isShown && isLoadingError)
    return (
      <LoadingFailed
        title={t('sb_base:cardGames.loadingFailed')}
        icon={<NoEvents />}
        onRetry={refetch}
        className="flex-1 bg-background px-4 pt-[120px]"
      />
    );
  if (isShown && !isLoading && !url) return <ComingSoon />;
  return (
    <Box className="flex-1 bg-background" testID="card-games">
      {!hasLoaded && <SkeletonLoader className="m-1 grow" height="100%" />}
      {url && isShown && <Game url={url} isVisible={hasLoaded} onLoad={() => setLoaded(true)} />}
    </Box>
  );
}

/** Asks anew each time the screen gains focus. */
function useBetCore(isShown: boolean) {
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.BET_CORE_ENABLED));
  const { data, isPending, isLoadingError, refetch } = useUserQuery({
    queryKey: ['betCore'],
    enabled: isOn && isShown,
    isToldOnScreen: true,
    queryFn: () => askAccount('/integration/tvbet/get_game', GameAddress),
  });
  return {
    url: isOn ? data : undefined,
    isLoading: isOn && isPending,
    isLoadingError: isOn && isLoadingError,
    refetch,
  };
}

interface GameProps {
  url: string;
  isVisible: boolean;
  onLoad: () => void;
}

function Game({ url, isVisible, onLoad }: GameProps) {
  const { t } = useRazoruzuTranslation();
  return (
    // It loads out of sight, under the skeleton.
    <Box className={isVisible ? 'grow' : 'h-0.5 opacity-0'}>
      <WebView
        leavesInBackground
        onError={(error) => captureException(error, { tags: { type: '[betCoreError]' } })}
        onLoad={onLoad}
        src={url}
        title={t('vm_core:core.navigation.games')}
      />
    </Box>
  );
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
