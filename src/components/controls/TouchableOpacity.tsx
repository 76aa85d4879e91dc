import { TouchableOpacity as NativeTouchable, type TouchableOpacityProps } from 'react-native';
import { useTouchArea } from '@/libraries/touchArea';

export function TouchableOpacity({ name, hitSlop, onLayout, ...rest }: TouchableOpacityProps & { name?: string }) {
  const touchArea = useTouchArea({ hitSlop, onLayout });
  const id = name || undefined;
  return <NativeTouchable accessibilityRole="button" testID={id} accessibilityLabel={id} {...touchArea} {...rest} />;
}
