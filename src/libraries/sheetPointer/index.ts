import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface SheetPointer {
  enabled: boolean;
  /** Positive when the wheel asks for what lies further down. */
  onWheel: (distance: number) => void;
}

/** What a sheet that is dragged up and down needs in a browser beyond its pan gesture. A phone needs nothing. */
export function useSheetPointer(_sheet: RefObject<View | null>, _pointer: SheetPointer): void {}
