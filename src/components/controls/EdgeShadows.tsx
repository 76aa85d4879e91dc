/*
 * Makes shadows fall inwards from the edges of a container. The strips that cast them are drawn
 * after the children, and so above them, with one shadow style shared by all; the caller says
 * where each strip lies.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { Color, sheet } from '@/components/theme';

/**
 * Both the Edge type and the drawing order come from this array, so a new name here also needs an
 * entry in each strips record.
 */
const edges = ['left', 'top', 'right', 'bottom'] as const;

export type Edge = (typeof edges)[number];

/**
 * An edge left out counts as shaded: { top: false } still draws left, right and bottom.
 */
export interface EdgeShadowProps extends Partial<Record<Edge, boolean>> {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  containerProps?: ViewProps;
  shadowColor?: string;
  shadowRadius?: number;
  shadowOpacity?: number;
  elevation?: number;
  shadowStyle?: StyleProp<ViewStyle>;
}

/** The strips lie outside the clipped container, so that only their shadows fall into it. */
export function EdgeShadows({
  strips,
  children,
  containerStyle,
  containerProps,
  shadowColor = 'black',
  shadowRadius = 3,
  shadowOpacity = 0.5,
  elevation = 5,
  shadowStyle,
  ...shaded
}: EdgeShadowProps & { strips: Record<Edge, ViewStyle> }) {
  const shadow = { shadowColor, shadowRadius, shadowOpacity, shadowOffset: { width: 0, height: 0 }, elevation };

  return (
    <View {...containerProps} style={[styles.container, containerStyle]}>
      {children}
      {edges
        .filter(edge => shaded[edge] ?? true)
        .map(edge => (
          <View key={edge} style={[styles.strip, strips[edge], shadow, shadowStyle]} />
        ))}
    </View>
  );
}

const styles = sheet({
  container: { height: '100%', overflow: 'hidden' },
  strip: { position: 'absolute', alignSelf: 'center', backgroundColor: Color.white },
});
