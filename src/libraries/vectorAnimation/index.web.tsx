// The light player runs no script of the file's, and fetches nothing of its own.
import player from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from '../reducedMotion';
import type { VectorAnimationProps } from './index';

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
