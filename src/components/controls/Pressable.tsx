import { useState, type Ref } from 'react';
import { Pressable as NativePressable, type PressableProps as NativePressableProps, type View } from 'react-native';
import { useTouchArea } from '@/libraries/touchArea';
import { MarkStateContext } from './markState';

export type PressableProps = NativePressableProps & { name?: string; ref?: Ref<View> };

/** Takes touches over at least 44 units. Low rows that touch each other should pass `hitSlop={0}`. */
export function Pressable({ name, hitSlop, onLayout, ...rest }: PressableProps) {
  const touchArea = useTouchArea({ hitSlop, onLayout });
  const [isChecked, setChecked] = useState<boolean>();
  return (
    <MarkStateContext value={setChecked}>
      <NativePressable
        testID={name || undefined}
        accessibilityLabel={name || undefined}
        role={rest.onPress && !rest.accessibilityRole ? 'button' : undefined}
        aria-checked={rest.accessibilityState?.checked ?? isChecked}
        {...touchArea}
        {...rest}
      />
    </MarkStateContext>
  );
}
