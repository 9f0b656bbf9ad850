import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useShouldReduceMotion } from '@/kit/motion';
import { showToast, type ShownToast } from '@/kit/toasts';
import { Text } from '@/kit/ui';
import { LinkPlaces, splitLinkPlaces, withPlacesFor } from '@/ui/text';
import { Toast } from './Toast';
import { ToastLinkText } from './ToastLinkText';

const DEFAULT_DURATION_MS = 5000;
const FADE_MS = 180;
const DROP = 8;

/** One toast of the store: it fades in, stays its time, and fades out. */
export function HostedToast({ toast }: { toast: ShownToast }) {
  const { id, links = {}, duration = DEFAULT_DURATION_MS, isLeaving = false } = toast;
  const { t } = useRazoruzuTranslation();
  const fadeMs = useShouldReduceMotion() ? 0 : FADE_MS;
  const [isWaiting, setIsWaiting] = useState(false);
  const presence = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: (presence.get() - 1) * DROP }],
  }));

  useEffect(() => {
    presence.set(withTiming(isLeaving ? 0 : 1, { duration: fadeMs }));
    const staysFor = duration === 'until-closed' || isWaiting ? undefined : duration;
    if (staysFor === undefined && !isLeaving) return undefined;
    const timer = isLeaving
      ? setTimeout(() => showToast.remove(id), fadeMs)
      : setTimeout(() => showToast.hide(id), staysFor);
    return () => clearTimeout(timer);
    // Depends on the toast object itself: an equal one that replaces it starts its time anew.
  }, [toast, id, duration, fadeMs, isLeaving, isWaiting, presence]);

  const hide = () => showToast.hide(id);
  const message = (
    <Text>
      <LinkPlaces
        pieces={withPlacesFor(Object.keys(links), splitLinkPlaces(t(toast.message)))}
        links={links}
        renderLink={(link) => (
          <ToastLinkText link={link} onHide={hide} onWaitingChange={setIsWaiting} />
        )}
      />
    </Text>
  );

  return (
    <Animated.View style={[styles.place, isLeaving && styles.leaving, fade]}>
      <Toast type={toast.type} title={toast.title} message={message} onHide={hide} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 514, alignSelf: 'center', paddingHorizontal: 8, marginTop: 8 },
  leaving: { pointerEvents: 'none' },
});
