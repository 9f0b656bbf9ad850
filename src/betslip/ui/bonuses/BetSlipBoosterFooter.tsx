/*
 * Shows two rows: the win before bonuses, and the bonus amount beside the badges of the bonuses
 * granted. The granted keys decide whether anything is drawn and which badges appear, while the
 * two amounts come from a selector of their own. The typed fields serve only to tell whether those
 * amounts can be shown yet.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  BetSlipBonusType,
  betSlipBoosterFooterSelector,
  betSlipGrantedBonusKeysSelector,
  betSlipIsMultiwinTabSelectedSelector,
  betSlipMultiwinTicketsCountSelector,
  betSlipWinOfStakeSelector,
  useBetSlipStore,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { AnimatedBox, useFadeIn } from '@/kit/motion';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { Amount } from '@/ui/amount';
import { RazoruzuTrans } from '@/ui/text';
import { BOLD } from '../marks';
import { type TypedFields, useTyped } from '../stake/useTypedFields';
import { BonusBadges } from './BonusBadges';

const ROW = 'flex-row items-center justify-between gap-2';
const BADGE_IDS = { taxFree: 'taxFreeIcon', booster: 'zozUroriraIcon' };

/** Once a bonus is granted: the win without it, and what it adds. */
export function BetSlipBoosterFooter({ fields }: { fields: TypedFields }) {
  const { t } = useRazoruzuTranslation();
  const fadeIn = useFadeIn();
  const granted = useBetSlipStoreWithEq(betSlipGrantedBonusKeysSelector);
  const { initialWin, bonus } = useBetSlipStoreWithEq(betSlipBoosterFooterSelector);
  // The selector is built from what is typed at this moment. While it yields null, both rows show
  // "…" in place of an amount.
  const isWaiting = useBetSlipStore(betSlipWinOfStakeSelector(useTyped(fields))) === null;
  const isMultiwin = useBetSlipStore(betSlipIsMultiwinTabSelectedSelector);
  const count = useBetSlipStore(betSlipMultiwinTicketsCountSelector);
  // With three multiwin tickets both rows start with "3 × ". The amount after it is not multiplied
  // here, so it has to be the figure for one ticket.
  const times = isMultiwin ? `${count} × ` : '';

  // This return stays below the hooks, because they must run in the same order on every render,
  // also before a bonus is granted.
  if (granted.length === 0) return null;
  return (
    <AnimatedBox style={fadeIn}>
      <Box className={ROW}>
        <Text className="shrink text-md text-muted-foreground">
          {isMultiwin ? (
            <RazoruzuTrans i18nKey="sb_betSlip:potentialWinMultiwin" components={{ b: BOLD }} />
          ) : (
            t('sb_betSlip:initialWin')
          )}
        </Text>
        <Text className="shrink-0 leading-5 font-bold" testID="initialWinValue">
          {times}
          {isWaiting ? '…' : <Amount value={initialWin} />}
        </Text>
      </Box>
      <Box className={cn(ROW, 'mt-1 min-h-6.5')}>
        <BonusBadges
          hasTaxFree={granted.includes(BetSlipBonusType.TAX_FREE)}
          hasBooster={granted.includes(BetSlipBonusType.BOOSTER)}
          testIDs={BADGE_IDS}
        />
        <Text className="shrink-0 font-bold text-primary" testID="bonusWinValue">
          {times}
          {isWaiting ? '…' : <Amount value={bonus} />}
        </Text>
      </Box>
    </AnimatedBox>
  );
}
