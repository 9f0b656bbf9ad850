import { useEffect, useEffectEvent } from 'react';
import { type DimensionValue, View } from 'react-native';
import { useShouldReduceMotion } from '@/kit/motion';
import { type AnimationDocument, PlatformAnimation } from '@/platform/animation';

interface AnimationPlayerProps {
  /** A document of `assets/animations`. */
  source: AnimationDocument;
  width: DimensionValue;
  height: DimensionValue;
  /** True plays it from the start and leaves it on its last frame; false puts it on its first. */
  isPlaying: boolean;
  loop?: boolean;
  fit?: 'contain' | 'cover';
  onFinish?: () => void;
  testID?: string;
}

/** Decoration: no touch and no screen reader meets it. With reduced motion it jumps to its end. */
export function AnimationPlayer(props: AnimationPlayerProps) {
  const { source, width, height, isPlaying, loop = false, fit = 'contain', onFinish } = props;
  const whilePlaying = useShouldReduceMotion() ? 'last-frame' : 'playing';
  const shows = isPlaying ? whilePlaying : 'first-frame';

  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (shows === 'last-frame' && !loop) finish();
  }, [shows, loop]);

  return (
    <View aria-hidden style={{ width, height, pointerEvents: 'none' }} testID={props.testID}>
      <PlatformAnimation source={source} shows={shows} loop={loop} fit={fit} onFinish={onFinish} />
    </View>
  );
}
