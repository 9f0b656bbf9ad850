/*
 * Draws the bar that stands for the closed slip, with its selection count, stake, total odds and
 * possible win, and opens the slip when pressed. BetSlipBanner decides whether there is a bar at
 * all and hands the count to Strip, which lays out the row. Values reads the figures from the
 * store itself, so a new stake or price does not render the strip around it again.
 */
import { useEffect, useState } from 'react';
import { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipBannerValueSelector,
  betSlipCounterSelector,
  betSlipRawStakeSelector,
  useBetSlipStore,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { AnimatedBox } from '@/kit/motion';
import { isMobile } from '@/kit/runMode';
import { Box, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { GradientFill } from '@/ui/gradient';
import { useTheme } from '@/ui/theme';
import { Counter } from '../marks';
import { openBetSlip } from '../sheet/openBetSlip';
import { BetSlipBannerValue } from './BetSlipBannerValue';

/**
 * Where isMobile is false the object is empty, so AnimatedBox gets neither prop and the bar comes
 * and goes without these transitions.
 */
const MOTION = isMobile ? { entering: FadeInDown, exiting: FadeOutDown } : {};

export function BetSlipBanner() {
  const count = useBetSlipStore(betSlipCounterSelector);
  // A slip that was saved slides in after the first frame, like any other.
  const [isFirstRender, setIsFirstRender] = useState(true);
  useEffect(() => {
    // With no delay given, the timer fires after the first commit. The cleanup stops it from
    // setting state if the banner unmounts before that.
    const timer = setTimeout(() => setIsFirstRender(false));
    return () => clearTimeout(timer);
  }, []);

  // Returning null unmounts the box, and it is this mounting and unmounting that runs the entering
  // and exiting motions. The return has to stay below the hooks.
  if (isFirstRender || count === 0) return null;
  return (
    <AnimatedBox {...MOTION}>
      <Strip count={count} />
    </AnimatedBox>
  );
}

function Strip({ count }: { count: number }) {
  const { t } = useRazoruzuTranslation();
  const { theme } = useTheme();

  return (
    <TouchableView
      accessibilityHint={t('sb_betSlip:open')}
      className="min-h-14 flex-row items-center gap-3 overflow-hidden rounded-t-lg bg-black px-4 py-2"
      onPress={() => openBetSlip(theme)}
      testID="betSlipBanner"
    >
      <GradientFill
        from={theme.colors.dark400}
        to={theme.colors.dark}
        towards="bottom"
        end={0.5156}
      />
      <Counter count={count} testID="betslipCounterClosed" />
      <Values />
      <Chevron direction="up" testID="betSlipOpenIcon" />
    </TouchableView>
  );
}

function Values() {
  const stake = useBetSlipStore(betSlipRawStakeSelector);
  const totals = useBetSlipStoreWithEq(betSlipBannerValueSelector);
  // Either flag turns the odds and the win into a dash. The stake gets no isError, since it is the
  // user's own figure and stays valid.
  const isError = totals.isError || totals.isSelectionsLocked;

  return (
    <Box className="flex-1 flex-row gap-2">
      <BetSlipBannerValue
        title="sb_betSlip:stake"
        value={stake}
        amount
        share={4}
        testID="betSlipStake"
      />
      <BetSlipBannerValue
        title="sb_betSlip:totalOdds"
        value={totals.maxTotalPrice}
        isError={isError}
        share={3}
        testID="betSlipTotalOdds"
      />
      <BetSlipBannerValue
        title="sb_betSlip:potentialWin"
        value={totals.maxPotentialReturnAfterTax}
        isError={isError}
        amount
        amountHighlight
        share={5}
        testID="betSlipPotentialWin"
      />
    </Box>
  );
}
