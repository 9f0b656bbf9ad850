import { useEffect } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import {
  betSlipPlaceBetResetSelector,
  BetSlipPlaceProvider,
  useBetSlipPlace,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { Box } from '@/kit/ui';
import { withErrorBoundary } from '@/ui/error-boundary';
import { BetSlipMessagesProvider } from '../messages/BetSlipMessagesProvider';
import { BetSlipPlace } from '../placing/BetSlipPlace';
import { BetSlipCategoryConflictProvider } from '../selections/BetSlipCategoryConflictProvider';
import { BetSlipBody } from './BetSlipBody';

/** The slip as the side panel of a wide layout, where it stays open beside the offer. */
export const BetSlipPanel = withErrorBoundary(function BetSlipPanel() {
  return (
    <BetSlipPlaceProvider>
      <BetSlipEffects />
      <BetSlipCategoryConflictProvider />
      <BetSlipMessagesProvider>
        <Panel />
      </BetSlipMessagesProvider>
    </BetSlipPlaceProvider>
  );
});

function Panel() {
  const { reset } = useBetSlipPlace();
  return (
    <Box className="flex-1 overflow-hidden rounded-md bg-background" testID="coupon">
      <BetSlipPlace onLeave={reset}>
        <BetSlipBody />
      </BetSlipPlace>
    </Box>
  );
}

/** Puts a verdict away when the slip becomes another one, or the session ends. */
function BetSlipEffects() {
  const { reset } = useBetSlipPlace();
  const shape = useBetSlipStoreWithEq(betSlipPlaceBetResetSelector);
  const isSignedIn = useAuthStore(isSignedInSelector);

  useEffect(() => reset(), [shape, reset]);
  useEffect(() => {
    if (!isSignedIn) reset();
  }, [isSignedIn, reset]);
  return null;
}
