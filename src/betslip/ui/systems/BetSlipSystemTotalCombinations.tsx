/*
 * Shows how many combinations a choice of systems makes, with the bankers in a badge of their own.
 * The modal passes its draft so that the number follows the ticks, while the row in the slip
 * passes nothing and gets the stored choice.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipTotalCombinationsSelector,
  type Combinations,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { Box, Text } from '@/kit/ui';

/** Counts the slip's choice, or the one that is still being made. */
export function BetSlipSystemTotalCombinations(props: { preSelectedCombinations?: Combinations }) {
  const { t } = useRazoruzuTranslation();
  // A count of false leaves its part out, while 0 would be shown. For 4 combinations and 1 banker
  // the line reads "4 + " and then the badge, and without bankers just "4".
  const { combinationsCount, bankersCount } = useBetSlipStoreWithEq(
    betSlipTotalCombinationsSelector(props.preSelectedCombinations),
  );

  return (
    <Box className="min-h-5 flex-row items-center gap-1" testID="totalCombinations">
      <Text className="flex-1 text-md text-muted-foreground">{t('sb_betSlip:combinations')}</Text>
      {combinationsCount !== false && (
        <Text className="font-bold">
          {bankersCount === false ? combinationsCount : `${combinationsCount} + `}
        </Text>
      )}
      {bankersCount !== false && (
        <Box className="rounded-sm bg-primary px-1.5">
          <Text className="text-md leading-5 font-bold text-primary-foreground">
            {`${bankersCount}${t('sb_betSlip:banker')}`}
          </Text>
        </Box>
      )}
    </Box>
  );
}
