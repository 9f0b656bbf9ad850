import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { Box } from '@/kit/ui';
import { idsSelector, useMarginZeroStoreWithEq } from '@/offer/configuration';
import { useEventsDetails } from '@/offer/legacy-socket';
import { ScreenHeader } from '@/ui/header';
import { useRefreshControl } from '@/ui/scroll';
import { MarginZeroList } from './MarginZeroList';

/** "Top odds": the events that have a market without the bookmaker's margin. */
export function MarginZeroScreen() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const { uniqueKey, RefreshControl } = useRefreshControl();

  // Above the refresh key: the events leave the store with the last screen that asks for them.
  useEventsDetails(useMarginZeroStoreWithEq(idsSelector));

  return (
    <Box testID="marginZeroScreen" className="flex-1 bg-background">
      <ScreenHeader
        title={t('sb_sports:marginZero')}
        onBackPress={() => router({ back: true })}
        withDivider
      />
      <MarginZeroList key={uniqueKey} refreshControl={RefreshControl} />
    </Box>
  );
}
