import { useState } from 'react';
import type { LayoutChangeEvent, ViewProps } from 'react-native';
import { MIN_TOUCH_SIZE } from './size';

export type TouchAreaProps = Pick<ViewProps, 'hitSlop' | 'onLayout'>;

const shortfall = (length: number) => Math.max(0, Math.ceil((MIN_TOUCH_SIZE - length) / 2));

/** Props that let a small control take touches around it. A `hitSlop` of the caller's, 0 included, stands. */
export function useTouchArea({ hitSlop, onLayout }: TouchAreaProps): TouchAreaProps {
  const [across, setAcross] = useState(0);
  const [down, setDown] = useState(0);
  if (hitSlop !== undefined) return { hitSlop, onLayout };

  return {
    hitSlop: { left: across, right: across, top: down, bottom: down },
    onLayout: (event: LayoutChangeEvent) => {
      setAcross(shortfall(event.nativeEvent.layout.width));
      setDown(shortfall(event.nativeEvent.layout.height));
      onLayout?.(event);
    },
  };
}
