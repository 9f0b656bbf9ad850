/*
 * A field for a whole number that is typed or stepped with two buttons. Keys and presses change
 * the same edit state of `useNumberEdit`, keys through its handlers and presses through `change`,
 * so the caller hears of both in the same way. The visible number is drawn as text, while the
 * input over it is transparent.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { keepDigits } from '@/kit/decimal';
import { MIN_TOUCH_SIZE } from '@/kit/ui';
import {
  NumberBox,
  TextWithCursor,
  useNumberEdit,
  type NumberBoxLook,
  type NumberEditProps,
} from '@/ui/amount-input';
import { createThemedStyles } from '@/ui/theme';
import { COUNT_INPUT_BUTTON_WIDTH, CountInputButton } from './CountInputButton';
import { countRules, currentCount, stepCount } from './countRules';

type Props = NumberEditProps &
  NumberBoxLook & {
    /**
     * The limits bind the buttons, not the keys: with a `max` of 20 a typed 25 stays, and a press
     * on minus then gives 20.
     */
    min?: number;
    max?: number;
    step?: number;
    /** A finished text, not a key. */
    label?: string;
    labelStyle?: StyleProp<TextStyle>;
    decrementTestID?: string;
    incrementTestID?: string;
  };

/** A whole number between a minus and a plus button. */
export function CountInput(props: Props) {
  const { min = 0, max = 999, step = 1, defaultValue, label, labelStyle } = props;
  const styles = useStyles();
  const limits = { min, max, defaultValue };
  const { edit, change, handlers } = useNumberEdit(countRules(limits), {
    ...props,
    // A typed "3," is kept as "3." but reported as "3", so the caller may be told the same count
    // twice in a row.
    onChangeText: (text) => props.onChangeText?.(keepDigits(text)),
  });
  // Focus empties the text, but the count falls back to what the field held before, then to the
  // default, then to `min`. A field of 5 that has just been focused still steps to 6.
  const count = Number(currentCount(edit, limits));
  const shown = edit.text.replace('.', ',');

  return (
    <NumberBox
      buttons={
        <>
          <CountInputButton
            isDisabled={count <= min}
            onPress={() => change((now) => stepCount(now, -step, limits))}
            sign="-"
            testID={props.decrementTestID ?? 'count-input-decrement'}
          />
          <CountInputButton
            isDisabled={count >= max}
            onPress={() => change((now) => stepCount(now, step, limits))}
            sign="+"
            testID={props.incrementTestID ?? 'count-input-increment'}
          />
        </>
      }
      input={{
        ...handlers,
        'aria-label': label,
        inputMode: 'numeric',
        style: styles.betweenButtons,
        value: shown,
      }}
      inputTestID={props.inputTestID ?? 'count-input'}
      isBottomSheet={props.isBottomSheet}
      isError={props.isError}
      isFocused={edit.isFocused}
      style={styles.box}
      testID={props.testID ?? 'count-input-wrapper'}
      wrapperStyle={props.wrapperStyle}
    >
      {label ? (
        <Text numberOfLines={1} style={[styles.label, labelStyle]}>
          {label}
        </Text>
      ) : null}
      <TextWithCursor align="center" cursorVisible={edit.isFocused} size="big" text={shown} />
    </NumberBox>
  );
}

/**
 * The input stops where the pressable areas of the buttons begin, so they do not overlap.
 */
const useStyles = createThemedStyles(({ colors, fonts, letterScale, boxScale }) => ({
  box: { height: 48 * boxScale, paddingHorizontal: COUNT_INPUT_BUTTON_WIDTH, overflow: 'hidden' },
  betweenButtons: { left: MIN_TOUCH_SIZE, right: MIN_TOUCH_SIZE },
  label: {
    ...fonts.default,
    color: colors.gray1,
    lineHeight: 16 * letterScale,
    textAlign: 'center',
  },
}));
