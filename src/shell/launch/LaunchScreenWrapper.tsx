import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { coverBackKey } from '@/platform/backKey';
import { resumeReader } from '@/platform/readerFocus';

interface LaunchScreenWrapperProps {
  /** What a screen reader calls the view. */
  label: string;
  animated?: boolean;
  /** The phone's back key does this or nothing, and never reaches the app beneath. */
  onBack?: () => void;
  className?: string;
  testID: string;
  children: ReactNode;
}

/** Fills the screen and takes all touches, and the back key with them. */
export function LaunchScreenWrapper(props: LaunchScreenWrapperProps) {
  const { label, animated, className, testID, children } = props;
  const goBack = useEffectEvent(() => props.onBack?.());
  // The keyboard lies above every layer, and would go on typing into a covered field.
  useEffect(() => Keyboard.dismiss(), []);
  useEffect(() => coverBackKey(() => goBack()), []);
  useEffect(() => resumeReader, []);

  return (
    <Animated.View
      style={styles.cover}
      entering={animated ? FadeIn : undefined}
      collapsable={false}
    >
      <Box
        aria-modal
        role="dialog"
        aria-label={label}
        className={cn('flex-1', className)}
        testID={testID}
      >
        {children}
      </Box>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ cover: { flex: 1, pointerEvents: 'auto' } });
