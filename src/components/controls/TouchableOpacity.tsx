/*
 * Wraps the native touchable so that one `name` serves as its test ID and, through
 * `useSpokenName`, as the source of its label. `rest` is spread last, so a caller's own `testID`,
 * label or role wins.
 */
import { TouchableOpacity as NativeTouchable, type TouchableOpacityProps } from 'react-native';
import { useTouchArea } from '@/libraries/touchArea';
import { useSpokenName } from './spokenName';

export function TouchableOpacity({ name, hitSlop, onLayout, ...rest }: TouchableOpacityProps & { name?: string }) {
  const touchArea = useTouchArea({ hitSlop, onLayout });
  const label = useSpokenName(name);
  return (
    <NativeTouchable
      accessibilityRole="button"
      testID={name || undefined}
      accessibilityLabel={label}
      {...touchArea}
      {...rest}
    />
  );
}
