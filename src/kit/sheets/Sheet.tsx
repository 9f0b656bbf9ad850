import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type DimensionValue } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { cn } from '@/kit/styles';
import { KeyboardRoom } from './KeyboardRoom';
import { useSheetMotion } from './useSheetMotion';

interface SheetProps {
  isShown: boolean;
  /** A box in the middle of the window in place of a sheet at its bottom. */
  isDialog: boolean;
  /** Without it the sheet is as high as its content, at most as high as the window. */
  height?: DimensionValue;
  /** A swipe down or a press on the backdrop. Without it neither does anything. */
  onDismiss?: () => void;
  className?: string;
  backdropTestID?: string;
  children: ReactNode;
}

/**
 * A surface over a dimmed backdrop. Its height comes from ordinary layout and it moves by a
 * transform alone, so its content may change at any time and nothing waits for a measurement.
 */
export function Sheet(props: SheetProps) {
  const { isShown, isDialog, height, onDismiss, className, backdropTestID, children } = props;
  const { swipe, sheetStyle, backdropStyle, onLayout } = useSheetMotion({
    isShown,
    isDialog,
    onSwipeDown: onDismiss,
  });

  return (
    <>
      <Animated.View aria-hidden style={[styles.backdrop, backdropStyle]}>
        <Pressable tabIndex={-1} onPress={onDismiss} style={styles.fill} testID={backdropTestID} />
      </Animated.View>
      <View style={[styles.room, isDialog && styles.dialogRoom]}>
        <GestureDetector gesture={swipe}>
          <Animated.View
            onLayout={onLayout}
            style={[styles.sheet, isDialog && styles.dialog, { height }, sheetStyle]}
          >
            <View
              className={cn(
                'shrink grow overflow-hidden bg-card',
                isDialog ? 'rounded-lg' : height !== '100%' && 'rounded-t-lg',
                className,
              )}
            >
              {children}
              {!isDialog && <KeyboardRoom />}
            </View>
          </Animated.View>
        </GestureDetector>
      </View>
      {isDialog && <KeyboardRoom />}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'black' },
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  dialogRoom: { justifyContent: 'center', alignItems: 'center', padding: 24 },
  sheet: { width: '100%', maxHeight: '100%' },
  dialog: { maxWidth: 514 },
});
