/*
 * Draws the settings row in the slip's footer: a switch for accepting changed odds, and two icon
 * buttons that open the tax and the settings modals. The switch and the settings modal write the
 * same stored setting, so each shows what the other has saved.
 */
import type { ReactElement } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipAcceptedOddsSelector,
  betSlipIsAllOddsAcceptedSelector,
  useBetSlipStore,
} from '@/betslip/model';
import { openModal } from '@/kit/modals';
import { Box, Text } from '@/kit/ui';
import { Gear, type IconComponent, InfoSquare } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { Switch } from '@/ui/switch';
import { Colors } from '@/ui/theme';
import { BETSLIP_ACCEPT_ODDS_CHANGES } from '@/vocabulary';
import { SLIP_MODALS } from '../sheet/modals';
import { BetSlipFooterOddsModal } from './BetSlipFooterOddsModal';
import { BetSlipFooterTaxModal } from './BetSlipFooterTaxModal';

const { ALL, HIGHER, NONE } = BETSLIP_ACCEPT_ODDS_CHANGES;

export function BetSlipFooterSettings() {
  const { t } = useRazoruzuTranslation();
  const acceptsAll = useBetSlipStore(betSlipIsAllOddsAcceptedSelector);
  // The switch writes ALL or NONE, so HIGHER can come from the settings modal but not from here.
  // An extra line under the label then says so. Using the switch replaces HIGHER, and switching
  // back does not restore it.
  const acceptsHigher = useBetSlipStore(betSlipAcceptedOddsSelector) === HIGHER;
  // Used twice: as the switch's spoken name and as the text beside it. The text is hidden from
  // screen readers, which would otherwise read it a second time.
  const label = t('sb_betSlip:IAcceptAllRateChanges');

  return (
    <Box className="-mr-2 flex-row items-center">
      <Switch
        value={acceptsAll}
        onChange={(isOn) =>
          useBetSlipStore.getState().changeSettings('betSlipAcceptedOdds', isOn ? ALL : NONE)
        }
        aria-label={label}
        testID="acceptRateChangesSwitch"
      />
      <Box className="ml-2 flex-1">
        <Text aria-hidden className="text-md text-muted-foreground">
          {label}
        </Text>
        {acceptsHigher && (
          <Text className="text-md" testID="acceptsHigherOdds">
            {t('sb_betSlip:acceptRateChanges.onlyHigherNow')}
          </Text>
        )}
      </Box>
      <ModalButton
        icon={InfoSquare}
        label={t('sb_betSlip:gamingTaxInfo.gamingTax')}
        modalKey={SLIP_MODALS.TAX}
        modal={<BetSlipFooterTaxModal />}
      />
      <ModalButton
        icon={Gear}
        label={t('sb_betSlip:acceptRateChanges.couponSettings')}
        modalKey={SLIP_MODALS.ODDS}
        modal={<BetSlipFooterOddsModal />}
        testID="infoIcon"
      />
    </Box>
  );
}

interface ModalButtonProps {
  icon: IconComponent;
  /**
   * The button has an icon and no text, so this is the name a screen reader gets.
   */
  label: string;
  modalKey: string;
  /**
   * An element made with the row but not rendered by it. Its component, with its store
   * subscriptions, starts running only once the modal is opened.
   */
  modal: ReactElement;
  testID?: string;
}

function ModalButton({ icon, label, modalKey, modal, testID }: ModalButtonProps) {
  return (
    <IconButton
      icon={icon}
      color={Colors.gray1}
      hitSlop={0}
      aria-label={label}
      className="h-8 w-10 items-center justify-center"
      onPress={() => openModal(modalKey, modal)}
      testID={testID}
    />
  );
}
