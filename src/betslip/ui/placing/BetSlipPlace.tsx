import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useBetSlipPlace } from '@/betslip/model';
import { Box, Text } from '@/kit/ui';
import { Clock } from '@/ui/icons';
import { Colors } from '@/ui/theme';
import { BetSlipPlaceSuccess } from './BetSlipPlaceSuccess';

interface Props {
  /** Takes the success screen away when the customer is done with it. */
  onLeave: () => void;
  children: ReactNode;
}

/** Stands in for the slip while its bet is on the way, and once it is placed. */
export function BetSlipPlace({ onLeave, children }: Props) {
  const { isPending, isSuccess } = useBetSlipPlace();
  if (isPending) return <BetSlipPlaceLoading />;
  return isSuccess ? <BetSlipPlaceSuccess onLeave={onLeave} /> : children;
}

function BetSlipPlaceLoading() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="flex-1 items-center justify-center gap-4 p-4" testID="betSlipPlacing">
      <Clock />
      <Text role="status" aria-live="polite" className="text-center text-xl font-medium">
        {t('sb_betSlip:placingBetText')}
      </Text>
      <ActivityIndicator aria-hidden color={Colors.brandYellow} />
    </Box>
  );
}
