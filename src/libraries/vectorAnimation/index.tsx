import LottieView from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useReducedMotion } from '../reducedMotion';

export type VectorAnimationProps = { uri: string; style?: StyleProp<ViewStyle> };

/** Plays a Lottie file in a loop, covering the size that `style` gives it. */
export function VectorAnimation({ uri, style }: VectorAnimationProps) {
  const isStill = useReducedMotion();
  return <LottieView source={{ uri }} autoPlay={!isStill} loop resizeMode="cover" style={style} />;
}
