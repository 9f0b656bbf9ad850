/*
 * Draws a row for each bonus type that the model lists, in the model's order. A row shows either
 * the progress towards its bonus or, once that is granted, what was received. Both of the granted
 * views can end in the same line about the booster, and hasNextStep decides whether there is
 * anything to say there. Only the type is passed down: each component reads the figures from the
 * store itself.
 */
import { Text as Span } from 'react-native';
import { formatOdds } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipBonusForTypeSelector,
  betSlipBonusRowsSelector,
  BetSlipBonusType,
  betSlipBoosterFooterSelector,
  betSlipTaxFreeGrantedMaxSelector,
  useBetSlipStore,
  useBetSlipStoreWithEq,
  useBonusPriceThresholds,
} from '@/betslip/model';
import { AnimatedBox, useFadeIn } from '@/kit/motion';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { Amount } from '@/ui/amount';
import { GradientFill } from '@/ui/gradient';
import { TaxFree, ZozUrorira } from '@/ui/icons';
import { RazoruzuTrans } from '@/ui/text';
import { Colors } from '@/ui/theme';
import { BOLD } from '../marks';
import { BetSlipBoosterCircle } from './BetSlipBoosterCircle';
import { hasNextStep, nextStepText, progressText } from './bonusTexts';

const { BOOSTER, TAX_FREE } = BetSlipBonusType;

const CREAM = { backgroundColor: 'rgba(255, 235, 183, 0.1)' };
const LINE = 'text-md leading-4.5';
/**
 * Both sets answer to the same tag names, bold and testId, and differ only in the test id under
 * which the marked figure is found.
 */
const PROGRESS_TAGS = { bold: BOLD, testId: <Span testID="bonusFraction" /> };
const NEXT_STEP_TAGS = { bold: BOLD, testId: <Span testID="addMoreTextValue" /> };

/**
 * The selector is made for the given type, so the rows and the parts within them read a bonus in
 * the same way.
 */
const useBonusDetails = (type: BetSlipBonusType) =>
  useBetSlipStoreWithEq(betSlipBonusForTypeSelector(type));

/** Under the selections: how far the slip is from each bonus, or what it has received. */
export function BetSlipBoosterList() {
  const types = useBetSlipStoreWithEq(betSlipBonusRowsSelector);
  return types.map((type) => <Row key={type} type={type} />);
}

function Row({ type }: { type: BetSlipBonusType }) {
  const fadeIn = useFadeIn();
  const { bonusGranted } = useBonusDetails(type);
  const isTaxFree = type === TAX_FREE;
  // This holds a component, not an element, so the hooks of the granted view run only once it is
  // rendered. JSX needs the capital letter to treat it as a component.
  const Granted = isTaxFree ? TaxFreeGranted : BoosterGranted;

  return (
    <AnimatedBox style={fadeIn}>
      <Box className="overflow-hidden rounded-sm" style={!isTaxFree && CREAM}>
        {isTaxFree && (
          <GradientFill from={Colors.brandBlue} to={Colors.status.info1} towards="right" />
        )}
        <Box className="flex-row items-center gap-3 px-3 py-2.5">
          {bonusGranted ? <Granted /> : <BetSlipBoosterProgress type={type} />}
          {isTaxFree ? (
            <TaxFree testID="taxFreeIcon" />
          ) : (
            <ZozUrorira width={20} testID="zozUroriraIcon" />
          )}
        </Box>
      </Box>
    </AnimatedBox>
  );
}

function BetSlipBoosterProgress({ type }: { type: BetSlipBonusType }) {
  const { t } = useRazoruzuTranslation();
  const bonus = useBonusDetails(type);
  const { boosterThreshold, taxFreeThreshold } = useBonusPriceThresholds();
  // Any type but tax free takes the booster's threshold. A threshold of 0 or none leaves out the
  // line about minimum odds; the ternary there returns null, since a bare 0 outside a text would
  // break React Native's rendering.
  const minSingleOdds = type === TAX_FREE ? taxFreeThreshold : boosterThreshold;

  // Tax free always gets its message. The booster's message names the next percentage, so it is
  // left out while hasNextStep finds none, and the circle stands without it.
  return (
    <>
      <BetSlipBoosterCircle
        qualified={bonus.bonusQualifiedSelections}
        needed={bonus.bonusSelectionsThreshold}
      />
      <Box className="flex-1 gap-0.5">
        {(type === TAX_FREE || hasNextStep(bonus)) && (
          <Text className={LINE} testID="bonusMessage">
            <RazoruzuTrans {...progressText(type, bonus)} components={PROGRESS_TAGS} />
          </Text>
        )}
        {minSingleOdds ? (
          <Text className="text-sm text-muted-foreground">
            {t('sb_betSlip:bonusMinSingleOdds', { minSingleOdds: formatOdds(minSingleOdds) })}
          </Text>
        ) : null}
      </Box>
    </>
  );
}

function BoosterGranted() {
  const { t } = useRazoruzuTranslation();
  // The percentage appears in one of two places. Below the maximum the headline is "bonusReceived"
  // and the line under it tells the next step. At the maximum the headline is "boostedOdds" and
  // "bonusReceived" moves to the line below.
  const { bonusGrantedMax, bonusPercentage } = useBonusDetails(BOOSTER);
  return (
    <Box className="flex-1 gap-0.5" testID="receivedBooster">
      <Text className="leading-5 font-bold">
        {t(bonusGrantedMax ? 'sb_betSlip:boostedOdds' : 'sb_betSlip:bonusReceived', {
          bonusPercentage,
        })}
      </Text>
      <BetSlipBoosterFulfilledNext />
    </Box>
  );
}

function TaxFreeGranted() {
  const { t } = useRazoruzuTranslation();
  // This is the same bonus figure that the footer shows, so the two amounts agree.
  const { bonus } = useBetSlipStoreWithEq(betSlipBoosterFooterSelector);
  // BetSlipBoosterFulfilledNext hides itself without a next step, but the icon beside it would
  // remain. That is why the same test is made here for the whole line.
  const booster = useBonusDetails(BOOSTER);

  return (
    <Box className="flex-1 gap-1.5" testID="receivedTaxFree">
      <Box className="flex-row flex-wrap gap-x-1">
        <Text numberOfLines={1} className={cn(LINE, 'font-bold')}>
          {t('sb_betSlip:taxFreeMessage')}
        </Text>
        <Text numberOfLines={1} className={cn(LINE, 'font-bold text-primary')}>
          {t('sb_betSlip:taxFreeAmount')}
          <Amount value={bonus} />
        </Text>
      </Box>
      {hasNextStep(booster) && (
        <Box className="flex-row items-center gap-2">
          <ZozUrorira width={20} testID="zozUroriraIcon" />
          <BetSlipBoosterFulfilledNext />
        </Box>
      )}
    </Box>
  );
}

function BetSlipBoosterFulfilledNext() {
  const { t } = useRazoruzuTranslation();
  const booster = useBonusDetails(BOOSTER);
  const isTaxFreeMax = useBetSlipStore(betSlipTaxFreeGrantedMaxSelector);

  // BoosterGranted renders this without a test of its own, so the check is needed here too. At the
  // maximum it passes even with a next percentage of 0, because the text then names the percentage
  // already received.
  if (!hasNextStep(booster)) return null;
  return (
    <Text className={cn(LINE, 'shrink', booster.bonusGrantedMax && 'font-medium')}>
      {booster.bonusGrantedMax ? (
        t('sb_betSlip:bonusReceived', { bonusPercentage: booster.bonusPercentage })
      ) : (
        <RazoruzuTrans {...nextStepText(booster, isTaxFreeMax)} components={NEXT_STEP_TAGS} />
      )}
    </Text>
  );
}
