/*
 * Renders the footer's stake input and, on an enabled Multiwin tab, the ticket count beside it.
 * Both are wired by useFooterInput: a keystroke goes to the typed field, which passes it to the
 * slip after a pause, and leaving the input passes it on at once. The values shown come back from
 * the store, so the slip stays the owner of both.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipIsMultiwinTabSelectedSelector,
  betSlipMultiwinTicketsCountErrorSelector,
  betSlipMultiwinTicketsCountSelector,
  betSlipStakeSelector,
  initialBetSlipState,
  MULTIWIN_TICKETS_COUNT_MAX,
  MULTIWIN_TICKETS_COUNT_MIN,
  useBetSlipStore,
  useIsMultiwinEnabled,
} from '@/betslip/model';
import { AmountInput } from '@/ui/amount-input';
import { CountInput } from '@/ui/count-input';
import { useTheme } from '@/ui/theme';
import { formatStakeNumber } from '@/vocabulary';
import type { TypedField } from './typedField';
import type { TypedFields } from './useTypedFields';

const EQUAL_SHARE = { flex: 1 };

export function BetSlipFooterStakeInput({ fields }: { fields: TypedFields }) {
  const { t } = useRazoruzuTranslation();
  const stake = useBetSlipStore(betSlipStakeSelector);
  // The value alone cannot tell the input that a chip repeated the stored stake. With 10.00 in the
  // slip, typing 1 and tapping a 10.00 chip leaves the value as it was, but set raises the
  // revision by one, and that makes the input show 10.00 again.
  const revision = useSyncExternalStore(fields.stake.subscribe, fields.stake.revision);
  const isMultiwin = useBetSlipStore(betSlipIsMultiwinTabSelectedSelector);
  const isMultiwinEnabled = useIsMultiwinEnabled();
  // Called in every render though only Multiwin uses it, since a hook may not depend on a
  // condition.
  const smallLabel = useSmallLabel();
  const inputProps = useFooterInput('stake', fields.stake);

  return (
    <>
      {isMultiwin && isMultiwinEnabled && <TicketsCountInput field={fields.ticketsCount} />}
      <AmountInput
        {...inputProps}
        size="big"
        variant={isMultiwin ? 'stacked' : 'inline'}
        label={t(isMultiwin ? 'sb_betSlip:stakePerCoupon' : 'sb_betSlip:stake')}
        labelStyle={isMultiwin && smallLabel}
        value={formatStakeNumber(stake)}
        revision={revision}
        defaultValue={initialBetSlipState.betSlipStake}
        testID="stakeInput"
      />
    </>
  );
}

/**
 * A component of its own, so that its field is watched only while the count is shown. When the tab
 * changes, the cleanup drops a count that was typed but not yet written.
 */
function TicketsCountInput({ field }: { field: TypedField }) {
  const { t } = useRazoruzuTranslation();
  const count = useBetSlipStore(betSlipMultiwinTicketsCountSelector);
  const isError = useBetSlipStore(betSlipMultiwinTicketsCountErrorSelector);
  const inputProps = useFooterInput('ticketsCount', field);

  return (
    <CountInput
      {...inputProps}
      label={t('sb_betSlip:ticketsCount')}
      labelStyle={useSmallLabel()}
      min={MULTIWIN_TICKETS_COUNT_MIN}
      max={MULTIWIN_TICKETS_COUNT_MAX}
      value={count}
      defaultValue={initialBetSlipState.betSlipMultiwinTicketsCount}
      isError={isError}
      testID="multiwinTicketsCountInput"
    />
  );
}

const useSmallLabel = () => ({ fontSize: useTheme().theme.fontSizes.md });

function useFooterInput(name: 'stake' | 'ticketsCount', field: TypedField) {
  // watch returns its own cleanup, which ends the subscription and forgets the pending text. The
  // field must stay the same object between renders, as useTypedFields sees to: a new one each
  // time would run the cleanup and lose what is being typed.
  useEffect(() => field.watch(), [field]);
  return {
    isBottomSheet: true,
    wrapperStyle: EQUAL_SHARE,
    onChangeText: field.type,
    onFocus: () => useBetSlipStore.getState().changeFocusedInput(name),
    onBlur: field.flush,
  };
}
