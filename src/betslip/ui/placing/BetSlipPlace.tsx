import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useBetSlipPlace } from '@/betslip/model';
import { useHasLasted } from '@/kit/hooks';
import { useModalKey } from '@/kit/modals';
import { Box, Button, PressShield, Text } from '@/kit/ui';
import { Clock } from '@/ui/icons';
import { Colors } from '@/ui/theme';
import { BetSlipPlaceSuccess } from './BetSlipPlaceSuccess';

/** Longer than the delay of most live bets. */
const PATIENCE_MS = 5000;

interface Props {
  /** Takes the success screen away when the customer is done with it. */
  onLeave: () => void;
  children: ReactNode;
}

/** Stands in for the slip while its bet is on the way, and once it is placed. */
export function BetSlipPlace({ onLeave, children }: Props) {
  const { isPending, isSuccess } = useBetSlipPlace();
  const placed = isSuccess && <BetSlipPlaceSuccess onLeave={onLeave} />;
  return (
    <>
      {isPending ? <BetSlipPlaceLoading onLeave={onLeave} /> : placed || children}
      {/* The slip, the waiting view and the success screen replace each other under the finger: a
          double tap must not press a button of the next one. */}
      <PressShield key={`${isPending} ${isSuccess}`} />
    </>
  );
}

function BetSlipPlaceLoading({ onLeave }: Pick<Props, 'onLeave'>) {
  const { t } = useRazoruzuTranslation();
  const isInSheet = useModalKey() !== undefined;
  const isLate = useHasLasted(isInSheet, PATIENCE_MS);

  return (
    <Box className="flex-1 items-center justify-center gap-4 p-4" testID="betSlipPlacing">
      <Clock />
      <Box role="status" aria-live="polite">
        <Text className="text-center text-xl font-medium">{t('sb_betSlip:placingBetText')}</Text>
      </Box>
      <ActivityIndicator aria-hidden color={Colors.brandYellow} />
      <Box className="min-h-30 gap-4">
        {isLate && (
          <>
            <Box role="status" aria-live="polite">
              <Text className="text-center leading-5">{t('sb_betSlip:placingTakesLong')}</Text>
            </Box>
            <Button size="big" variant="outline" onPress={onLeave} testID="leavePlacing">
              {t('sb_betSlip:placed.close')}
            </Button>
          </>
        )}
      </Box>
    </Box>
  );
}
