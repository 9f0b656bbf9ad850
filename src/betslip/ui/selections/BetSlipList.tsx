import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipBuilderEventIdsSelector,
  betSlipIsEmptySelector,
  betSlipRefIdsWithoutBuilderSelector,
  useBetSlipStore,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { Box, Text } from '@/kit/ui';
import { BetSlipBoosterList } from '../bonuses/BetSlipBoosterList';
import { BetSlipListMessages } from '../messages/BetSlipListMessages';
import { BetSlipMarginZeroToggle } from '../prompts/BetSlipMarginZeroToggle';
import { BetSlipMultiwinPrompt } from '../prompts/BetSlipMultiwinPrompt';
import { BetSlipListProvider } from './BetSlipListProvider';
import { BuilderCard } from './BuilderCard';
import { SelectionCard } from './SelectionCard';

export function BetSlipList() {
  const isEmpty = useBetSlipStore(betSlipIsEmptySelector);
  if (isEmpty) return <BetSlipListEmpty />;
  return (
    <Box className="flex-1 overflow-hidden">
      <BetSlipListProvider>
        <Cards />
        <BetSlipBoosterList />
        <BetSlipMarginZeroToggle />
        <BetSlipMultiwinPrompt />
        <BetSlipListMessages />
      </BetSlipListProvider>
    </Box>
  );
}

function Cards() {
  const refIds = useBetSlipStoreWithEq(betSlipRefIdsWithoutBuilderSelector);
  const builderIds = useBetSlipStoreWithEq(betSlipBuilderEventIdsSelector);
  return (
    <>
      {refIds.map((refId) => (
        <SelectionCard key={refId} refId={refId} />
      ))}
      {builderIds.map((eventId) => (
        <BuilderCard key={eventId} eventId={eventId} />
      ))}
    </>
  );
}

function BetSlipListEmpty() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="flex-1 items-center justify-center gap-1 p-4" testID="emptyCoupon">
      <Text className="text-center text-2xl font-bold">{t('sb_betSlip:theCouponIsEmpty')}</Text>
      <Text className="text-center text-muted-foreground">{t('sb_betSlip:addYourFirstBet')}</Text>
    </Box>
  );
}
