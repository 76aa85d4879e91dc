// The light player runs no script of the file's, and fetches nothing of its own.
import player from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from '../reducedMotion';
import type { OneShotAnimationProps, VectorAnimationProps } from './index';

export function VectorAnimation({ uri, style }: VectorAnimationProps) {
  const box = useRef<HTMLDivElement>(null);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (!box.current) return;
    const animation = player.loadAnimation({
      container: box.current,
      path: uri,
      loop: true,
      autoplay: !isStill,
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
    });
    return () => animation.destroy();
  }, [uri, isStill]);

  return (
    <View testID="vectorAnimation" style={style}>
      <div ref={box} style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
}

export function OneShotAnimation({ animation, onEnd, style }: OneShotAnimationProps) {
  const box = useRef<HTMLDivElement>(null);
  const isStill = useReducedMotion();
  const end = useEffectEvent(() => void onEnd());

  useEffect(() => {
    if (!box.current) return;
    // The player writes into the record that it is given.
    const animationData: unknown = JSON.parse(JSON.stringify(animation));
    const shown = player.loadAnimation({ container: box.current, animationData, loop: false, autoplay: !isStill });
    if (isStill) shown.goToAndStop(animation.op / 2, true);
    shown.addEventListener('complete', () => end());
    shown.addEventListener('error', () => end());
    return () => shown.destroy();
  }, [animation, isStill]);

  return (
    <View style={style}>
      <div ref={box} style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
}
