import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useBackground } from '@/kit/background';
import { useShouldReduceMotion } from '@/kit/motion';
import { showToast, type ShownToast } from '@/kit/toasts';
import { Toast } from './Toast';
import { ToastText } from './ToastText';

const DEFAULT_DURATION_MS = 5000;
const FADE_MS = 180;
const DROP = 8;

/** One passing toast of the store: it fades in, stays its time, and fades out. */
export function HostedToast({ toast }: { toast: ShownToast }) {
  const { id, isLeaving = false } = toast;
  const duration = typeof toast.duration === 'number' ? toast.duration : DEFAULT_DURATION_MS;
  const fadeMs = useShouldReduceMotion() ? 0 : FADE_MS;
  const [isWaiting, setIsWaiting] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  // Android would end its time as soon as the customer is back.
  const isUnseen = useBackground();
  const isHeld = isWaiting || hasFocus || isUnseen;
  const presence = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: (presence.get() - 1) * DROP }],
  }));

  useEffect(() => {
    presence.set(withTiming(isLeaving ? 0 : 1, { duration: fadeMs }));
    if (isHeld && !isLeaving) return undefined;
    const timer = isLeaving
      ? setTimeout(() => showToast.remove(id), fadeMs)
      : setTimeout(() => showToast.hide(id), duration);
    return () => clearTimeout(timer);
    // Depends on the toast object itself: an equal one that replaces it starts its time anew.
  }, [toast, id, duration, fadeMs, isLeaving, isHeld, presence]);

  return (
    <Animated.View
      style={[styles.place, isLeaving && styles.leaving, fade]}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    >
      <Toast
        type={toast.type}
        title={toast.title}
        message={<ToastText toast={toast} onWaitingChange={setIsWaiting} />}
        onHide={() => showToast.hide(id)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 514, alignSelf: 'center', paddingHorizontal: 8, marginTop: 8 },
  leaving: { pointerEvents: 'none' },
});
