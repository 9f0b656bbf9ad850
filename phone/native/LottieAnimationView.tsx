/*
 * Stands in for the native Lottie view: a timer as long as the animation takes the place of the
 * drawing, and the callback for the end fires when it runs out. The commands reach the timer
 * through the handle on the ref.
 */
import { createElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';

interface Player {
  play(startFrame: number, endFrame: number): void;
  stop(): void;
}

interface Props {
  ref: Ref<Player>;
  sourceJson: string;
  loop?: boolean;
  onAnimationFinish?: (event: { nativeEvent: { isCancelled: boolean } }) => void;
}

/** Renders nothing, and reports the end when the frames would have been played. */
export function LottieAnimationView({ ref, sourceJson, loop, onAnimationFinish }: Props) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const report = useRef(onAnimationFinish);
  // Runs after every render, so a timer already under way calls the newest callback.
  useEffect(() => void (report.current = onAnimationFinish));
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(ref, () => ({
    play(startFrame, endFrame) {
      const { fr, ip, op } = JSON.parse(sourceJson);
      // A start of -1 means the whole animation: with `ip` 0, `op` 60 and `fr` 30 that is 60
      // frames, or 2000 ms.
      const frames = startFrame === -1 ? op - ip : Math.abs(endFrame - startFrame);
      const finish = () => report.current?.({ nativeEvent: { isCancelled: false } });
      clearTimeout(timer.current);
      // A looping animation has no end to report.
      if (!loop) timer.current = setTimeout(finish, (frames / fr) * 1000);
    },
    stop: () => clearTimeout(timer.current),
  }));

  return createElement('LottieAnimationView');
}

export const commands = {
  play: (view: Player, startFrame: number, endFrame: number) => view.play(startFrame, endFrame),
  // Stopping drops the timer without a report, and a later `play` counts its full time again.
  pause: (view: Player) => view.stop(),
  reset: (view: Player) => view.stop(),
};
