import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image } from '@/components';

type Props = { picture?: string; color?: string; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Level 0 has no pictures of its own, and an unknown level no colour either. */
export function LevelGround({ picture, color = Color.skyBlue125, style, children }: Props) {
  const hasPicture = !!picture && !picture.endsWith('lv0');
  return (
    <View style={[{ backgroundColor: color }, style]}>
      {hasPicture && <Image source={{ key: picture }} style={StyleSheet.absoluteFill} />}
      {children}
    </View>
  );
}
