/*
 * Lets the user pay with a bonus or a freebet through two switches, each shown only if its wallet
 * is on offer. useWalletChoice supplies the offers, the current wallet and the press handlers, and
 * nothing is kept here. Both switches compare with that one wallet, so they cannot both be on.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { WalletType } from '@/betslip/model';
import { cn } from '@/kit/styles';
import { Box, FittingText, TouchableView } from '@/kit/ui';
import { Bonus, Freebet, type IconComponent } from '@/ui/icons';
import { Colors } from '@/ui/theme';
import { useWalletChoice } from './useWalletChoice';

/** With neither toggle on, real money pays. */
export function BetSlipFooterToggles() {
  const { t } = useRazoruzuTranslation();
  const { wallet, offersBonus, offersFreebet, ...choice } = useWalletChoice();

  if (!offersBonus && !offersFreebet) return null;
  // Side by side, each switch rounds only its outer corners, and the freebet one moves a pixel to
  // the left so that the two borders share one line. A switch on its own rounds all four.
  return (
    <Box className="flex-row" testID="bet-slip-footer-toggles">
      {offersBonus && (
        <Toggle
          name="bonus"
          label={t('sb_betSlip:wallet.bonus')}
          icon={Bonus}
          isActive={wallet === WalletType.BONUS}
          className={offersFreebet ? 'rounded-l-sm' : 'rounded-sm'}
          onPress={choice.onBonusPress}
        />
      )}
      {offersFreebet && (
        <Toggle
          name="freebet"
          label={t('sb_betSlip:wallet.freebet')}
          icon={Freebet}
          isActive={wallet === WalletType.FREE_BET}
          isBusy={choice.isLookingUp}
          className={offersBonus ? '-ml-px rounded-r-sm' : 'rounded-sm'}
          onPress={choice.onFreebetPress}
        />
      )}
    </Box>
  );
}

interface ToggleProps {
  name: string;
  label: string;
  icon: IconComponent;
  isActive: boolean;
  /**
   * While true the switch cannot be pressed and is drawn faded. Only the freebet switch passes it,
   * during its lookup.
   */
  isBusy?: boolean;
  className: string;
  onPress: () => void;
}

function Toggle({ name, label, icon: Icon, isActive, isBusy, className, onPress }: ToggleProps) {
  // A busy switch is not lit even when it is active, but aria-checked and the test id go on
  // following isActive. When lit it is also raised with z-10, or the neighbour's overlapping
  // border could hide part of its coloured one.
  const isLit = isActive && !isBusy;
  const idleColor = isBusy ? Colors.gray2 : Colors.gray1;

  return (
    <TouchableView
      role="switch"
      aria-checked={isActive}
      disabled={isBusy}
      className={cn(
        'size-12 items-center justify-center gap-0.5 border bg-background px-0.5',
        isLit ? 'z-10 border-primary' : 'border-border',
        isBusy && 'opacity-50',
        className,
      )}
      onPress={onPress}
      testID={`bet-slip-${name}-toggle-${isActive ? 'active' : 'inactive'}`}
    >
      <Icon width={20} color={isLit ? Colors.brandYellow : idleColor} />
      <FittingText
        className={cn('max-w-full text-sm', isLit ? 'text-primary' : 'text-muted-foreground')}
      >
        {label}
      </FittingText>
    </TouchableView>
  );
}
