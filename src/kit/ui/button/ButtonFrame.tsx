import type { ReactElement, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { cn } from '../../styles';
import { FittingText } from '../FittingText';
import { TouchableView, type TouchableViewProps } from '../pressable/TouchableView';
import { getHitSlop } from '../pressable/touchTarget';
import { Text } from '../Text';

const SIZES = {
  small: {
    box: 'h-8 px-2',
    label: 'text-md',
    Label: FittingText,
    hitSlop: getHitSlop({ height: 32 }),
  },
  big: { box: 'min-h-12 px-4 py-1', label: 'text-xl', Label: Text, hitSlop: undefined },
};

export interface ButtonFrameProps extends TouchableViewProps {
  size?: keyof typeof SIZES;
  loading?: boolean;
  icon?: ReactElement;
  iconPosition?: 'start' | 'end';
  textClassName?: string;
  textStyle?: StyleProp<TextStyle>;
  spinnerColor: string;
  /** The label. */
  children?: ReactNode;
}

/** What every button has in common: size, label, icon, spinner, and when it takes a press. */
export function ButtonFrame({
  size = 'small',
  disabled,
  loading = false,
  icon,
  iconPosition = 'end',
  className,
  textClassName,
  textStyle,
  spinnerColor,
  children,
  ...props
}: ButtonFrameProps) {
  const { box, label, Label, hitSlop } = SIZES[size];
  // While loading the content is hidden, not removed, so that the button keeps its width.
  const hidden = loading && styles.hidden;

  return (
    <TouchableView
      role={props.accessibilityRole ? undefined : 'button'}
      aria-label={loading && typeof children === 'string' ? children : undefined}
      aria-busy={loading}
      hitSlop={hitSlop}
      {...props}
      disabled={disabled || loading}
      className={cn(
        'items-center justify-center gap-1 rounded-sm',
        iconPosition === 'end' ? 'flex-row' : 'flex-row-reverse',
        box,
        className,
      )}
    >
      {children !== undefined && (
        <Label
          aria-hidden={loading}
          className={cn(
            'shrink text-center font-medium',
            label,
            // A mouse on the label is then heard around the button, as a finger is on the phone.
            disabled && 'web:pointer-events-none!',
            textClassName,
          )}
          style={[textStyle, hidden]}
        >
          {children}
        </Label>
      )}
      {icon && (
        <View aria-hidden={loading} style={hidden}>
          {icon}
        </View>
      )}
      {loading && (
        <ActivityIndicator
          // The button itself says that it is busy.
          aria-hidden
          testID="activityIndicator"
          color={spinnerColor}
          style={[StyleSheet.absoluteFill, styles.untouched]}
        />
      )}
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  // Android tells nobody of the end of a touch on a spinner that has gone by then.
  untouched: { pointerEvents: 'none' },
});
