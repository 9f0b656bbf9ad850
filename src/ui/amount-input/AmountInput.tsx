/*
 * Draws an amount of money with its label and currency, and lets it be edited. The editing state
 * and its handlers come from useNumberEdit under the rules for amounts; NumberBox takes the real
 * input, and TextWithCursor draws the same text for the eye. The comma exists for display alone,
 * while the edited text keeps the dot.
 */
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { CURRENCY } from '@/app/format';
import { FittingText, MIN_TOUCH_SIZE } from '@/kit/ui';
import { createThemedStyles } from '@/ui/theme';
import { amountRules } from './amountRules';
import { NumberBox, type NumberBoxLook } from './NumberBox';
import { NUMBER_FONTS, TextWithCursor, type NumberSize } from './TextWithCursor';
import { useNumberEdit, type NumberEditProps } from './useNumberEdit';

type Props = NumberEditProps &
  NumberBoxLook & {
    /** A finished text, not a key. */
    label?: string;
    labelStyle?: StyleProp<TextStyle>;
    size?: NumberSize;
    /** "stacked" puts the label above the amount, and is always big. */
    variant?: 'inline' | 'stacked';
  };

/**
 * Heights of the box before scaling; the stacked variant multiplies the big one by boxScale.
 */
const HEIGHTS = { normal: 32, big: 48 };

/** The money field. It reports amounts with "." as the decimal mark. */
export function AmountInput(props: Props) {
  const {
    label,
    labelStyle,
    testID = 'amount-input-wrapper',
    inputTestID = 'amount-input',
  } = props;
  const isStacked = props.variant === 'stacked';
  // The stacked variant overrides a size given by the caller.
  const size = isStacked ? 'big' : (props.size ?? 'normal');
  const styles = useStyles(size);
  // The props go in whole, so the hook picks the value, revision and callbacks from them itself.
  const { edit, handlers } = useNumberEdit(amountRules(props.defaultValue), props);
  // Replaces the first dot only, so "12.50" becomes "12,50". Use this text for both the input and
  // the drawn amount, or the two would differ.
  const shown = edit.text.replace('.', ',');

  // The handlers are spread first, so the fields written after them win if a name occurs twice.
  // The spoken label includes the currency, which the input's own value lacks.
  return (
    <NumberBox
      input={{
        ...handlers,
        'aria-label': label ? `${label}, ${CURRENCY.PLN}` : CURRENCY.PLN,
        inputMode: 'decimal',
        style: styles.reach,
        value: shown,
      }}
      inputTestID={inputTestID}
      isBottomSheet={props.isBottomSheet}
      isError={props.isError}
      isFocused={edit.isFocused}
      style={[styles.box, isStacked && styles.stackedBox]}
      testID={testID}
      wrapperStyle={props.wrapperStyle}
    >
      <View style={!isStacked && styles.row}>
        <FittingText
          style={[
            styles.label,
            !isStacked && styles.labelBeside,
            edit.isFocused && styles.activeLabel,
            labelStyle,
          ]}
        >
          {label}
        </FittingText>
        <View style={[styles.row, styles.amount]}>
          <TextWithCursor
            align={isStacked ? 'flex-start' : 'flex-end'}
            cursorVisible={edit.isFocused}
            size={size}
            text={shown}
          />
          <Text style={styles.currency}>{CURRENCY.PLN}</Text>
        </View>
      </View>
    </NumberBox>
  );
}

const useStyles = createThemedStyles(
  ({ colors, fonts, fontSizes, spacing, letterScale, boxScale }, size: NumberSize) => {
    const { size: fontSize, line } = NUMBER_FONTS[size];
    // Grows with the letters. The label beside the amount and the currency share this height,
    // which keeps them on one line.
    const lineHeight = line * letterScale;
    // Zero or negative: it lets the input reach beyond a box lower than the touch size. If that
    // size were 44, a box of 32 would give (32 - 44) / 2 - 1 = -7, while a box of 48 would give 1,
    // which is cut to 0.
    const overhang = Math.min(0, (HEIGHTS[size] - MIN_TOUCH_SIZE) / 2 - 1);
    // The stacked box is applied after the plain one and replaces just its height, keeping the
    // padding.
    return {
      box: { height: HEIGHTS[size], paddingHorizontal: 12 },
      stackedBox: { height: HEIGHTS.big * boxScale },
      reach: { top: overhang, bottom: overhang },
      row: { flexDirection: 'row', alignItems: 'center' },
      label: {
        ...fonts.default,
        color: colors.gray1,
        fontSize: size === 'big' ? fontSizes.lg : fontSizes.md,
        lineHeight: 16 * letterScale,
      },
      // In a narrow box the label gives way: the amount must stay readable.
      labelBeside: { flex: 1, marginRight: 10, lineHeight },
      activeLabel: { color: colors.white },
      amount: { maxWidth: '100%' },
      currency: {
        ...fonts.default,
        marginLeft: spacing.xs,
        color: colors.gray1,
        fontSize: fontSizes[fontSize],
        lineHeight,
      },
    };
  },
);
