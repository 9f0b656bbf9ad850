import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type * as Phone from './animation';

const FILL = { position: 'absolute', inset: 0, display: 'flex' } as const;
const ASPECT = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

export const PlatformAnimation: typeof Phone.PlatformAnimation = (props) => {
  const { source, shows, loop, fit, onFinish } = props;
  const container = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let loaded: AnimationItem | undefined;
    let isWanted = true;
    void loadLibrary().then((lottie) => {
      if (!lottie || !isWanted || !container.current) return;
      loaded = lottie.loadAnimation({
        container: container.current,
        // The library writes into the document that it is given.
        animationData: structuredClone(source),
        autoplay: false,
        loop,
        rendererSettings: { preserveAspectRatio: ASPECT[fit] },
      });
      loaded.addEventListener('complete', () => finish());
      setPlayer(loaded);
    });
    return () => {
      isWanted = false;
      setPlayer(undefined);
      loaded?.destroy();
    };
  }, [source, loop, fit]);

  useEffect(() => {
    if (shows === 'playing') player?.goToAndPlay(0, true);
    else player?.goToAndStop(shows === 'first-frame' ? 0 : player.totalFrames - 1, true);
  }, [player, shows]);

  return <div ref={container} style={FILL} />;
};

/** Fetched apart from the app, which starts without it. Without a network the box stays empty. */
const loadLibrary = () =>
  import('lottie-web/build/player/lottie_light').then(
    (library) => library.default,
    () => undefined,
  );
