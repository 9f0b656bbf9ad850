import type { ReactNode } from 'react';
import { View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { BareInput, inputBox, useInputBorderAnimation } from '@/ui/input';
import { createThemedStyles } from '@/ui/theme';

/** What the amount and the count input both take from their callers. */
export type NumberBoxLook = {
  isError?: boolean;
  isBottomSheet?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
  inputTestID?: string;
};

type Props = NumberBoxLook & {
  isFocused: boolean;
  style: StyleProp<ViewStyle>;
  input: TextInputProps;
  /** The visible number and its label. A screen reader gets both from the input instead. */
  children: ReactNode;
  buttons?: ReactNode;
};

/** A box that renders its number itself, under an unseen input that takes taps and keys. */
export function NumberBox(props: Props) {
  const { isFocused, isError, input } = props;
  const styles = useStyles();
  const border = useInputBorderAnimation(isFocused, isError);

  return (
    <Animated.View
      style={[styles.box, props.style, props.wrapperStyle, border]}
      testID={props.testID}
    >
      <View aria-hidden style={styles.drawing}>
        {props.children}
      </View>
      <BareInput
        caretHidden
        contextMenuHidden
        // The field empties on focus, but on the phone a quick first key comes before that.
        selectTextOnFocus
        aria-invalid={isError}
        autoComplete="off"
        isBottomSheet={props.isBottomSheet}
        selectionColor="transparent"
        testID={props.inputTestID}
        {...input}
        style={[styles.unseenInput, input.style]}
      />
      {props.buttons}
    </Animated.View>
  );
}

const useStyles = createThemedStyles((theme) => ({
  box: inputBox(theme),
  drawing: { flex: 1 },
  unseenInput: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    color: 'transparent',
    fontSize: theme.letterScale,
  },
}));
