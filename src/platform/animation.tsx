import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

/** A Lottie document: its frames per second, its first and its last frame. */
export interface AnimationDocument {
  fr: number;
  ip: number;
  op: number;
}

export interface PlatformAnimationProps {
  source: AnimationDocument;
  /** "playing" runs from the first frame and stays on the last. */
  shows: 'first-frame' | 'playing' | 'last-frame';
  loop: boolean;
  fit: 'contain' | 'cover';
  onFinish?: () => void;
}

/** Fills its parent. */
export function PlatformAnimation({ source, shows, loop, fit, onFinish }: PlatformAnimationProps) {
  const player = useRef<LottieView>(null);

  // Not `autoPlay`: the native view would start again at each later change of a property.
  useEffect(() => {
    if (shows === 'playing') player.current?.play(source.ip, source.op);
    if (shows === 'first-frame') player.current?.reset();
    if (shows === 'last-frame') player.current?.pause();
  }, [shows, source]);

  return (
    <LottieView
      ref={player}
      source={source as AnimationObject}
      style={StyleSheet.absoluteFill}
      progress={shows === 'last-frame' ? 1 : 0}
      loop={loop}
      resizeMode={fit}
      // Small shapes are cheaper on the processor; a bitmap of the whole screen is not.
      renderMode={fit === 'cover' ? 'AUTOMATIC' : 'SOFTWARE'}
      // Android also reports a reset as a finish, once as cancelled and once as not.
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled && shows === 'playing') onFinish?.();
      }}
    />
  );
}
