/*
 * Shows a numeric code as a row of cells over one transparent input. Typed or pasted text is
 * cleaned and handed to the parent, and the `value` that comes back decides what each cell shows
 * and which one is next. Nothing of the code is kept here, so the parent must store what
 * `onChange` reports.
 */
import type { Ref } from 'react';
import { Text, View, type TextInput, type TextInputProps } from 'react-native';
import { TouchableView } from '@/kit/ui';
import { BareInput, FRAME_PRESS_PROPS, useInputFocus } from '@/ui/input';
import { createThemedStyles } from '@/ui/theme';
import { subTestId } from '../subTestId';
import { BlinkingCaret } from './BlinkingCaret';

/**
 * The component sets these four itself; `value` and `onChange` come back in `Props` with simpler
 * types, dealing in the code as a plain string.
 */
export type ConfirmationCodeOptions = Omit<
  TextInputProps,
  'value' | 'onChange' | 'onChangeText' | 'style'
> & { cellCount?: number };

type Props = ConfirmationCodeOptions & {
  value?: string;
  onChange: (code: string) => void;
  ref?: Ref<TextInput>;
};

/**
 * One unseen input lies over the cells, so that a whole code can be pasted or filled in from the
 * text message. Only the cells with a digit lie above it: a press on one clears the code from there.
 */
export function FormConfirmationCodeFieldBase({
  cellCount = 4,
  value = '',
  onChange,
  onFocus,
  onBlur,
  testID,
  ref,
  ...inputProps
}: Props) {
  const styles = useStyles();
  const { isFocused, focus, focusProps } = useInputFocus({ ref, onFocus, onBlur });

  // Other characters go before the cut, so that separators use up no cells: "12-34" gives "1234".
  // Cutting to four first would leave "12-3", and so only "123".
  function change(text: string) {
    const code = text.replace(/\D/g, '').slice(0, cellCount);
    onChange(code);
    // A full code needs no more typing, so the input gives up focus. `onChange` runs first, so
    // that the code is reported before any blur handler runs.
    if (code.length === cellCount) focusProps.ref.current?.blur();
  }

  // A press on cell 1 of "1234" keeps "1", and the next digit goes into that cell. The focus has
  // to be asked for, because a full code has given it up.
  function clearFrom(cell: number) {
    onChange(value.slice(0, cell));
    focus();
  }

  return (
    <View style={styles.row}>
      <BareInput
        autoComplete="one-time-code"
        inputMode="numeric"
        textContentType="oneTimeCode"
        {...inputProps}
        {...focusProps}
        caretHidden
        onChangeText={change}
        style={styles.input}
        testID={subTestId(testID, 'code-field')}
        value={value}
      />
      {Array.from({ length: cellCount }, (_, cell) => {
        // With "12" typed, cell 2 is next. A full code of four has no cell 4, so no caret is
        // drawn.
        const isNext = isFocused && cell === value.length;
        // Later siblings lie over the input by default, so it is the empty cells that have to be
        // moved below it. A press there then reaches the input and clears nothing.
        return (
          <TouchableView
            {...FRAME_PRESS_PROPS}
            key={cell}
            aria-hidden
            onPress={() => clearFrom(cell)}
            style={[styles.cell, isNext && styles.next, cell >= value.length && styles.below]}
          >
            {isNext ? <BlinkingCaret /> : <Text style={styles.digit}>{value[cell]}</Text>}
          </TouchableView>
        );
      })}
    </View>
  );
}

const CELL_SIZE = 48;

const useStyles = createThemedStyles(({ colors, fonts, radius, spacing }) => ({
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: spacing.sm },
  input: {
    position: 'absolute',
    inset: 0,
    // Not `opacity`: a screen reader passes by what is wholly transparent.
    color: 'transparent',
  },
  cell: {
    width: CELL_SIZE,
    height: CELL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.divider1,
    borderRadius: radius.sm,
    backgroundColor: colors.dark,
  },
  next: { borderColor: colors.brandYellow },
  below: { zIndex: -1 },
  digit: fonts.titleLarge,
}));
