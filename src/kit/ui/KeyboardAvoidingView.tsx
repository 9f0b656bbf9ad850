import type { ViewProps } from 'react-native';
import { KeyboardAvoidingView as KeyboardView } from 'react-native-keyboard-controller';
import { cn } from '../styles';

interface KeyboardAvoidingViewProps extends ViewProps {
  /** The height of the bars above it. */
  offset?: number;
}

export function KeyboardAvoidingView({
  offset = 0,
  className,
  ...props
}: KeyboardAvoidingViewProps) {
  return (
    <KeyboardView
      {...props}
      behavior="padding"
      keyboardVerticalOffset={offset}
      className={cn('flex-1', className)}
    />
  );
}
