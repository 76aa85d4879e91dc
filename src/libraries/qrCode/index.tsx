import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Matrix from 'react-native-qrcode-svg';

type Props = {
  value: string;
  size: number;
  /** A mark in the middle, of no more than a quarter of the side. */
  children?: ReactNode;
};

/** Scanners need a light margin around it. Where the text cannot be encoded, as the empty one, the square stays blank. */
export function QrCode({ value, size, children }: Props) {
  return (
    <View testID="QrCode" style={{ width: size, height: size }}>
      <Matrix value={value} size={size} ecl={children ? 'Q' : 'M'} onError={() => {}} />
      {!!value && (
        <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>{children}</View>
      )}
    </View>
  );
}
