/*
 * Draws a "+" in the look of an odds button and passes a press on without its event object.
 * Whether the leg is chosen comes in by `active`; the button keeps no state of its own. The slip's
 * store and the bet builder's store only help to decide whether it can be pressed.
 */
import { Text } from 'react-native';
import {
  betBuilderIsAvailableSelectionsEmptySelector,
  betSlipIsErrorSelector,
  useBetBuilderStore,
  useBetSlipStore,
} from '@/betslip/model';
import { BasePressable } from '@/kit/ui';
import { type OddsButtonProps, useOddsButtonStyles } from '@/ui/odds-button';
import { createThemedStyles } from '@/ui/theme';
import type { EventID } from '@/vocabulary';

/** Takes an odds button's place while the event's bet builder is on. A leg has no price of its own. */
export function OddsBetBuilderButton({
  eventId = '',
  active = false,
  isLocked = false,
  additionalText,
  onPress,
  testID,
  oddsTestID = 'odds',
  buttonStyle,
  'aria-label': label,
}: OddsButtonProps & { eventId?: EventID }) {
  const styles = useOddsButtonStyles();
  const { plus } = useStyles();
  const hasSlipError = useBetSlipStore(betSlipIsErrorSelector);
  // Neither store closes the button alone. With nothing to add but no slip error, a press still
  // goes through; with both, a leg that is not chosen is disabled. A locked leg needs neither of
  // them.
  const hasNothingToAdd = useBetBuilderStore(betBuilderIsAvailableSelectionsEmptySelector(eventId));
  // A chosen leg can always be taken off again.
  const isClosed = !active && (isLocked || (hasNothingToAdd && hasSlipError));

  return (
    <BasePressable
      testID={testID}
      aria-label={label}
      aria-pressed={active}
      disabled={isClosed}
      onPress={() => onPress?.()}
      style={[styles.box, active && styles.boxActive, isClosed && styles.boxBlocked, buttonStyle]}
    >
      {!!additionalText && (
        <Text numberOfLines={1} style={[styles.additionalText, active && styles.textActive]}>
          {additionalText}
        </Text>
      )}
      <Text
        numberOfLines={1}
        testID={oddsTestID}
        style={[styles.price, plus, active && styles.textActive, isClosed && styles.priceBlocked]}
      >
        +
      </Text>
    </BasePressable>
  );
}

/**
 * Stands after `styles.price` in the style list, so its size and line height replace those of a
 * price.
 */
const useStyles = createThemedStyles(({ fontSizes, letterScale }) => ({
  plus: { fontSize: fontSizes.xxl, lineHeight: 20 * letterScale },
}));
