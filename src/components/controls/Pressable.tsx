import { useState, type Ref } from 'react';
import { Pressable as NativePressable, type PressableProps as NativePressableProps, type View } from 'react-native';
import type { TextKey } from '@/languages/types';
import { useTouchArea } from '@/libraries/touchArea';
import { MarkStateContext, useSpokenName } from './spokenName';

export type PressableProps = NativePressableProps & {
  name?: string;
  /** Says in words what a glyph or a picture alone shows. */
  spoken?: TextKey;
  /** A button or a link within. An iPhone reads the area as one, and reaches this only as an action of it. */
  inner?: { spoken: TextKey; onPress: () => unknown } | false;
  ref?: Ref<View>;
};

/** Takes touches over at least 44 units. Low rows that touch each other should pass `hitSlop={0}`. */
export function Pressable({ name, spoken, inner, hitSlop, onLayout, ...rest }: PressableProps) {
  const touchArea = useTouchArea({ hitSlop, onLayout });
  const label = useSpokenName(name, spoken);
  const innerLabel = useSpokenName(undefined, inner ? inner.spoken : undefined);
  const [isChecked, setChecked] = useState<boolean>();
  return (
    <MarkStateContext value={setChecked}>
      <NativePressable
        testID={name || undefined}
        accessibilityLabel={label}
        role={rest.onPress && !rest.accessibilityRole ? 'button' : undefined}
        aria-checked={rest.accessibilityState?.checked ?? isChecked}
        accessibilityActions={innerLabel ? [{ name: innerLabel }] : undefined}
        onAccessibilityAction={inner ? () => inner.onPress() : undefined}
        {...touchArea}
        {...rest}
      />
    </MarkStateContext>
  );
}
