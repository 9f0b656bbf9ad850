import { getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  ACTIVE_BOOSTER_TYPE,
  useBetSlipPlace,
  useBetSlipPlaceSuccessContent,
  useBetSlipPlaceSuccessWin,
  useBetSlipSuccessMyBetsPress,
} from '@/betslip/model';
import { AnimatedBox, useFadeIn } from '@/kit/motion';
import { BottomSheetScrollView } from '@/kit/sheets';
import { cn } from '@/kit/styles';
import { Box, Button, FittingText, Text, TouchableView } from '@/kit/ui';
import { Amount } from '@/ui/amount';
import { Close, CouponCreated, RotateIcon } from '@/ui/icons';
import { ModalTitle } from '@/ui/modal';
import { IconButton } from '@/ui/primitives';
import { BonusBadges } from '../bonuses/BonusBadges';
import { Struck } from '../marks';
import { BetslipSharePlacedBet } from './BetslipSharePlacedBet';

const FILL = { flexGrow: 1 };
const BADGE_IDS = {
  taxFree: 'bet-slip-place-success-tax-free-badge',
  plus: 'bet-slip-place-success-plus',
  booster: 'bet-slip-place-success-booster-badge',
};

export function BetSlipPlaceSuccess({ onLeave }: { onLeave: () => void }) {
  const { t } = useRazoruzuTranslation();
  const { clearPlacedBet, reset } = useBetSlipPlace();
  const fadeIn = useFadeIn();

  function finish() {
    clearPlacedBet();
    onLeave();
  }
  const myBets = useBetSlipSuccessMyBetsPress(finish);

  return (
    <>
      <Box className="h-12 flex-row items-center border-b border-base-400 pr-1 pl-4">
        <ModalTitle className="flex-1 text-xl font-semibold">{t('sb_betSlip:coupon')}</ModalTitle>
        <IconButton
          icon={Close}
          width={18}
          hitSlop={0}
          aria-label={t('sb_base:modal.close')}
          className="size-11 items-center justify-center"
          onPress={finish}
        />
      </Box>
      <BottomSheetScrollView contentContainerStyle={FILL}>
        <TouchableView
          className="h-11 flex-row items-center gap-2 self-end px-4"
          onPress={reset}
          testID="reload"
        >
          <RotateIcon width={16} />
          <Text className="text-md underline">{t('sb_betSlip:placed.reloadBetslip')}</Text>
        </TouchableView>
        <AnimatedBox style={[FILL, fadeIn]}>
          {/* Nothing to press stands where the place button was, since the second half of a double
              tap lands there. */}
          <Box className="grow justify-center gap-5 px-4 pb-16">
            <BetSlipPlaceSuccessContent />
            <BetSlipPlaceSuccessWin />
            <Box className="gap-2">
              <BetslipSharePlacedBet />
              <Button size="big" onPress={myBets.onPress} testID="goToMyBets">
                {t('sb_betSlip:placed.goToMyBets')}
              </Button>
              <TouchableView
                className="h-11 justify-center self-center px-4"
                onPress={finish}
                testID="close"
              >
                <Text className="underline">{t('sb_betSlip:placed.close')}</Text>
              </TouchableView>
            </Box>
          </Box>
        </AnimatedBox>
      </BottomSheetScrollView>
    </>
  );
}

function BetSlipPlaceSuccessContent() {
  const { title, description, hasBadges, isMultiwin } = useBetSlipPlaceSuccessContent();
  const received = useBetSlipPlace().bonusDetails?.activeBoosterType ?? [];
  const badges = hasBadges && (
    <BonusBadges
      hasTaxFree={received.includes(ACTIVE_BOOSTER_TYPE.TAX_FREE)}
      hasBooster={received.includes(ACTIVE_BOOSTER_TYPE.BOOSTER)}
      testIDs={BADGE_IDS}
    />
  );

  return (
    <Box role="status" aria-live="polite" className="items-center gap-2">
      <CouponCreated />
      <Box className="mt-2 flex-row flex-wrap items-center justify-center gap-2">
        <Text as="h2" className="text-center text-2xl font-bold" testID="couponCreated">
          {title}
        </Text>
        {!isMultiwin && badges}
      </Box>
      {isMultiwin && hasBadges && <Box testID="multiwinBadgesRow">{badges}</Box>}
      <Text className="text-center leading-5 text-muted-foreground" testID="description1">
        {description}
      </Text>
    </Box>
  );
}

function BetSlipPlaceSuccessWin() {
  const { t } = useRazoruzuTranslation();
  const { maxPotentialReturnAfterTax, amountWithoutBonus, isHighlighted } =
    useBetSlipPlaceSuccessWin();

  if (maxPotentialReturnAfterTax === 0) return null;
  return (
    <Box
      className="min-h-14 flex-row flex-wrap content-center items-center justify-end gap-x-2 rounded-md bg-card px-3 py-2"
      testID="potentialWinValue"
    >
      <Text className="grow text-md text-muted-foreground">{t('sb_betSlip:potentialWin')}</Text>
      {amountWithoutBonus > 0 && (
        <Struck testID="strikethroughAmount">{getCurrencyFormat(amountWithoutBonus)}</Struck>
      )}
      <FittingText className={cn('text-2xl font-bold', isHighlighted && 'text-primary')}>
        <Amount value={maxPotentialReturnAfterTax} testID="potentialWinAmount" />
      </FittingText>
    </Box>
  );
}
