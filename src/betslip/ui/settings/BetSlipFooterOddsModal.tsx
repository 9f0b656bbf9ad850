/*
 * Lets the customer choose which changes of the odds the slip accepts. The choice starts from the
 * stored setting and is kept in local state while the modal is open, so pressing a radio button
 * alone changes nothing in the slip. Only the save button writes it to the store; cancel has no
 * handler here that would.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { betSlipAcceptedOddsSelector, useBetSlipStore } from '@/betslip/model';
import { useReadableState } from '@/kit/hooks';
import { Box, Text } from '@/kit/ui';
import { RadioGroup } from '@/ui/form';
import { Modal } from '@/ui/modal';
import { BETSLIP_ACCEPT_ODDS_CHANGES } from '@/vocabulary';

/**
 * NONE has no radio button. It is reached by pressing the selected one: with HIGHER chosen, HIGHER
 * gives NONE and ALL gives ALL.
 */
const { ALL, HIGHER, NONE } = BETSLIP_ACCEPT_ODDS_CHANGES;

/** A second press on a choice takes it back: then no change of the odds is accepted. */
export function BetSlipFooterOddsModal() {
  const { t } = useRazoruzuTranslation();
  const [choice, setChoice, readChoice] = useReadableState(
    useBetSlipStore(betSlipAcceptedOddsSelector),
  );

  return (
    <Modal
      displayOnTop
      header={t('sb_betSlip:acceptRateChanges.couponSettings')}
      content={
        <Box className="gap-2" testID="bet-slip-footer-odds-modal">
          <Text className="leading-5 text-card-foreground">
            {t('sb_betSlip:acceptRateChanges.rateChanges')}
          </Text>
          <RadioGroup
            buttons={[
              { value: ALL, label: t('sb_betSlip:acceptRateChanges.acceptAllChanges') },
              { value: HIGHER, label: t('sb_betSlip:acceptRateChanges.acceptHigherChanges') },
            ]}
            selected={choice}
            onChange={(pressed) => setChoice(pressed === choice ? NONE : pressed)}
          />
        </Box>
      }
      actionButtons={[
        {
          children: t('sb_base:saveChanges'),
          // Asks for the choice at the press instead of using the one from the render that made
          // this handler.
          onPress: () =>
            useBetSlipStore.getState().changeSettings('betSlipAcceptedOdds', readChoice()),
          testID: 'betslip-settings-save-changes',
        },
        { children: t('sb_base:cancel'), variant: 'outline', testID: 'betslip-settings-cancel' },
      ]}
    />
  );
}
