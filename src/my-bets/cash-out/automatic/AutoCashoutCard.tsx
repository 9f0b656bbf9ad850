/*
 * Shows the amount at which a bet is to be cashed out automatically, with a control for switching
 * that off. The target is read from the bet in context, so the card appears and vanishes with it
 * and needs no amount from its parent. Switching off is not done here: the control opens a
 * question, which sends the request.
 */
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { openModal } from '@/kit/modals';
import { Box, Text } from '@/kit/ui';
import { GradientFill } from '@/ui/gradient';
import { Delete } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { RazoruzuTrans } from '@/ui/text';
import { Colors } from '@/ui/theme';
import { CardSurface } from '../../card/CardSurface';
import { MY_BET_MODAL_KEYS } from '../../model/betModals';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { getTarget } from '../rules';
import { TurnOffAutoCashoutModal } from './TurnOffAutoCashoutModal';

const GREEN_GROUND = '#184F23';
const BODY = { flex: 1, gap: 4, paddingVertical: 10, paddingLeft: 8 };
/**
 * The translated title marks a part as `highlight`, and this element styles it. It sits outside
 * the component because it depends on no bet.
 */
const TAGS = { highlight: <Text className="text-md font-semibold text-confirmation-1" /> };

interface Props {
  /**
   * Left out in the target's own modal, where the card would lead to itself, and while a cash-out
   * is running.
   */
  onPress?: () => void;
  /** Adds a line that says what will happen. */
  isExplained?: boolean;
}

/** States the bet's target, if it has one. */
export function AutoCashoutCard({ onPress, isExplained }: Props) {
  const { t } = useRazoruzuTranslation();
  const { myBetId, themeColors } = useMyBetItemProps();
  const target = useBet(getTarget);
  // Compares with null and not by truthiness, as null alone stands for a bet without a target.
  if (target === null) return null;

  // One object feeds the title and the explanation, so the two cannot name different amounts.
  const values = { autoCashoutAmount: getCurrencyFormat(target), currency: CURRENCY.PLN };
  // Passes on the amount shown at the press, which the question keeps even after the store has
  // dropped it.
  const askToTurnOff = () =>
    openModal(
      MY_BET_MODAL_KEYS.TURN_OFF_AUTO_CASHOUT,
      <TurnOffAutoCashoutModal myBetId={myBetId} target={target} />,
    );

  return (
    <Box className="flex-row items-start overflow-hidden rounded-sm">
      <GradientFill from={GREEN_GROUND} to={themeColors.dark} towards="right" />
      <CardSurface role="button" style={BODY} onPress={onPress} testID="auto-cashout-card">
        <Text className="text-md leading-5">
          <RazoruzuTrans
            i18nKey="sb_myBets:autoCashout.autoCashoutCard.title"
            values={values}
            components={TAGS}
          />
        </Text>
        {isExplained && (
          <Text
            testID="auto-cashout-card-description"
            className="text-md leading-4 text-muted-foreground"
          >
            {t('sb_myBets:autoCashout.autoCashoutCard.description', values)}
          </Text>
        )}
      </CardSurface>
      <IconButton
        testID="auto-cashout-card-delete-button"
        aria-label={t('sb_myBets:autoCashout.autoCashoutCard.turnOff')}
        className="p-3"
        hitSlop={0}
        icon={<Delete width={16} height={16} color={Colors.white} />}
        onPress={askToTurnOff}
      />
    </Box>
  );
}
