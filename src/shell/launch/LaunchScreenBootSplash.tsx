import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AnimatedBox, useShouldReduceMotion } from '@/kit/motion';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { hideNativeSplash, isNativeSplashShowing } from '@/platform/splash';
import { AnimationPlayer } from '@/ui/animation';
import { VectorLogo } from '@/ui/icons';
import { Colors } from '@/ui/theme';
import launch from '../../../assets/animations/launch.json';
import { LaunchScreenWrapper } from './LaunchScreenWrapper';
import { useLaunchScreenState } from './launchState';

/**
 * After this the layer's own background goes. By now the animation surely shows its own, which
 * opens on the app at the end.
 */
const BACKGROUND_MS = 1000;
/** For a player that never reports its finish. */
const DEADLINE_MS = (launch.op / launch.fr) * 1000 + 700;

/** Takes over from the native splash. One that comes later, or is held, shows the still logo. */
export function LaunchScreenBootSplash({ hold }: { hold: boolean }) {
  const { t } = useRazoruzuTranslation();
  const { isVisible, onVisibleChange } = useLaunchScreenState();
  const shouldReduceMotion = useShouldReduceMotion();
  const [hasAnimation] = useState(() => isNativeSplashShowing() && !shouldReduceMotion);
  const [isPlaying, setPlaying] = useState(false);
  const [hasBackground, setBackground] = useState(true);

  useEffect(() => {
    void hideNativeSplash().then(() => setPlaying(hasAnimation));
    if (!hasAnimation) onVisibleChange();
  }, [hasAnimation, onVisibleChange]);

  useEffect(() => {
    if (!isPlaying) return undefined;
    const timers = [
      setTimeout(() => setBackground(false), BACKGROUND_MS),
      setTimeout(onVisibleChange, DEADLINE_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [isPlaying, onVisibleChange]);

  // The last frame is open on the app, which would seem frozen while it takes no touch.
  const waitsAfterAnimation = hasAnimation && !isVisible;
  const label = t('sb_base:launching');
  const spinner = <ActivityIndicator size="large" color={Colors.brandYellow} aria-label={label} />;
  return (
    <LaunchScreenWrapper
      label={label}
      className={cn('items-center justify-center', (hold || hasBackground) && 'bg-black')}
      testID={hold ? 'boot-splash-held' : 'boot-splash'}
    >
      {hasAnimation && !hold ? (
        <AnimationPlayer
          source={launch}
          width="100%"
          height="100%"
          fit="cover"
          isPlaying={isPlaying}
          onFinish={onVisibleChange}
          testID="launch-animation"
        />
      ) : (
        <VectorLogo width={222} height={58} />
      )}
      {hold && <Box className="absolute bottom-24">{spinner}</Box>}
      {waitsAfterAnimation && !hold && (
        <AnimatedBox
          entering={FadeIn}
          className="absolute inset-0 items-center justify-center bg-black/70"
        >
          {spinner}
        </AnimatedBox>
      )}
    </LaunchScreenWrapper>
  );
}
