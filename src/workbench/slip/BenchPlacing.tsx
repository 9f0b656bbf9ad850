/*
 * Drives the slip by hand: a stake field, the lock that blocks placing, the place button and its
 * outcome. The typed stake lives here until the field is left or the button is pressed, while the
 * store holds the committed one.
 */
import { useState } from 'react';
import {
  betSlipErrorsSelector,
  betSlipPlaceLockSelector,
  betSlipStakeSelector,
  type BetSlipError,
  useBetSlipPlace,
  useBetSlipStore,
} from '@/betslip/model';
import { Box } from '@/kit/ui';
import { AmountInput } from '@/ui/amount-input';
import { Button } from '@/ui/button';
import { Fact } from './Fact';

export function BenchPlacing() {
  const stake = useBetSlipStore(betSlipStakeSelector);
  const lock = useBetSlipStore(betSlipPlaceLockSelector);
  const errors = useBetSlipStore(betSlipErrorsSelector);
  const placing = useBetSlipPlace();
  // Reaches the slip only when the field is left, so a press has to hand it over.
  const [typedStake, setTypedStake] = useState<string>();
  const [typedOver, setTypedOver] = useState(stake);
  // A new stake in the store replaces what was typed. Setting state during the render avoids
  // showing the old text first, and the comparison keeps it from looping.
  if (typedOver !== stake) {
    setTypedOver(stake);
    setTypedStake(undefined);
  }

  function commitStake() {
    // Undefined means that nothing was typed. An emptied field is an empty string and is still
    // handed over.
    if (typedStake !== undefined) useBetSlipStore.getState().changeStake(typedStake);
  }

  function clear() {
    placing.reset();
    // Needed even though the slip is cleared: if the stored stake does not change, the check
    // during the render drops nothing.
    setTypedStake(undefined);
    useBetSlipStore.getState().clearBetSlip();
  }

  return (
    <Box className="gap-3">
      <AmountInput
        label="Stake"
        size="big"
        inputTestID="slip-stake"
        value={stake}
        defaultValue={stake}
        onChangeText={setTypedStake}
        onBlur={commitStake}
      />
      <Fact
        label="Locked"
        testID="slip-lock"
        value={lock ? `${lock} ${codesOf(errors)}`.trim() : 'no'}
      />
      <Button
        title="Place"
        size="big"
        testID="slip-place"
        disabled={lock !== null || placing.isSuccess}
        onPress={() => placing.place({ stake: typedStake })}
      />
      <Fact label="Outcome" testID="slip-outcome" value={describeOutcome(placing)} />
      <Button title="Clear" variant="outlineWhite" testID="slip-clear" onPress={clear} />
    </Box>
  );
}

function describeOutcome({
  isPending,
  isSuccess,
  entityId,
  errors,
}: ReturnType<typeof useBetSlipPlace>) {
  // Pending is checked first, then success. Otherwise the error codes are listed, and an empty
  // list gives an empty string, which turns into 'none'.
  if (isPending) return 'placing';
  return isSuccess ? `placed ${entityId}` : codesOf(errors) || 'none';
}

const codesOf = (errors: BetSlipError[]) => errors.map(({ errorCode }) => errorCode).join(', ');
