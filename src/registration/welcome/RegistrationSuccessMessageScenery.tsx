import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { CDN_MAP_URL } from '@/app/endpoints';
import { AnimatedBox } from '@/kit/motion';
import { AnimationPlayer } from '@/ui/animation';
import { Image } from '@/ui/images';
import fireworks from '../../../assets/animations/fireworks.json';
import { CHANGES, progressOf } from './timeline';
import type { WelcomeClock } from './useRegistrationSuccessMessageAnim';

const BACKGROUND = `${CDN_MAP_URL}/registration-banner/registration_success_message_dialog_background.png`;

interface SceneryProps {
  clock: WelcomeClock;
  isPlaying: boolean;
}

/** Fireworks, which give way to a faint picture. */
export function RegistrationSuccessMessageScenery({ clock, isPlaying }: SceneryProps) {
  const { width, height } = useWindowDimensions();
  const background = useAnimatedStyle(() => ({
    opacity: 0.3 * progressOf(CHANGES.background, clock.get()),
  }));
  const sky = useAnimatedStyle(() => ({
    opacity: 1 - progressOf(CHANGES.fireworksGone, clock.get()),
  }));

  return (
    <>
      <AnimatedBox className="pointer-events-none absolute inset-0" style={background}>
        <Image src={BACKGROUND} width={width} height={height} resizeMode="cover" />
      </AnimatedBox>
      <AnimatedBox className="pointer-events-none absolute bottom-0 left-0" style={sky}>
        <AnimationPlayer
          source={fireworks}
          width={width}
          height={(width * fireworks.h) / fireworks.w}
          isPlaying={isPlaying}
        />
      </AnimatedBox>
    </>
  );
}
