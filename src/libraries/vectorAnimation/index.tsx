import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useReducedMotion } from '../reducedMotion';

export type VectorAnimationProps = { uri: string; style?: StyleProp<ViewStyle> };

/** Plays a Lottie file in a loop, covering the size that `style` gives it. */
export function VectorAnimation({ uri, style }: VectorAnimationProps) {
  const isStill = useReducedMotion();
  return <LottieView source={{ uri }} autoPlay={!isStill} loop resizeMode="cover" style={style} />;
}

export type OneShotAnimationProps = {
  animation: AnimationObject;
  /** Also when it cannot be played. */
  onEnd: () => unknown;
  style?: StyleProp<ViewStyle>;
};

/** Plays a packaged Lottie file once. With reduced motion it shows its middle and never ends. */
export function OneShotAnimation({ animation, onEnd, style }: OneShotAnimationProps) {
  const isStill = useReducedMotion();
  return (
    <LottieView
      source={animation}
      autoPlay={!isStill}
      progress={isStill ? 0.5 : 0}
      loop={false}
      onAnimationFinish={isCancelled => isCancelled || onEnd()}
      onAnimationFailure={() => onEnd()}
      style={style}
    />
  );
}
