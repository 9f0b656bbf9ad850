import { View } from 'react-native';
import { FEATURES } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { MARGIN_ZERO_ROUTE } from '@/app/routes';
import { FeatureFlagGuard } from '@/ui/feature-guard';
import { MarginZeroIcon } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { unifiedEventDataHasMarginZeroMarketSelector, useEventDataStore } from '../row-data';
import { MARGIN_HIT_SLOP } from './hitSlop';

/** Room for a finger between it and the bet builder. */
const APART = { marginLeft: 16 };

const FLAGS = [FEATURES.TOPODDS_MARGINZERO, FEATURES.TOPODDS_ENABLED];

export function EventItemMarginZeroIcon() {
  const hasMarket = useEventDataStore(unifiedEventDataHasMarginZeroMarketSelector);
  return hasMarket ? <EventBaseMarginIcon testID="margin-zero-icon-container" /> : null;
}

/** Marks an event that has a market without a margin, and leads to the list of all such. */
export function EventBaseMarginIcon({ testID }: { testID: string }) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();

  return (
    <FeatureFlagGuard feature={FLAGS}>
      <View testID={testID} style={APART}>
        <IconButton
          aria-label={t('sb_sports:marginZero')}
          icon={MarginZeroIcon}
          width={14}
          height={14}
          hitSlop={MARGIN_HIT_SLOP}
          onPress={() => router(MARGIN_ZERO_ROUTE.MARGIN_ZERO.navigate())}
        />
      </View>
    </FeatureFlagGuard>
  );
}
