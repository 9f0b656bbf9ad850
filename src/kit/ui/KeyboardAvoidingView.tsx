import type { ViewProps } from 'react-native';
import { KeyboardAvoidingView as KeyboardView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { cn } from '../styles';

interface KeyboardAvoidingViewProps extends ViewProps {
  /** The height of the app's bars above it; the system's status bar is added. */
  offset?: number;
}

export function KeyboardAvoidingView({
  offset = 0,
  className,
  ...props
}: KeyboardAvoidingViewProps) {
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardView
      {...props}
      behavior="padding"
      keyboardVerticalOffset={top + offset}
      className={cn('flex-1', className)}
    />
  );
}
