/*
 * Lays a white disc with a bold, centred text over the whole of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { Color, METRICS, moderateScale, sheet } from '@/components/theme';
import type { TextKey } from '@/languages/types';
import { Text } from './Text';

interface Props {
  title?: TextKey | '';
  size?: number;
  fontSize?: number;
}

/**
 * Size is used unscaled and left out it is 0, which gives the disc no area.
 */
export function CircleText({ title = '', size = 0, fontSize = moderateScale(14) }: Props) {
  return (
    <View style={styles.overlay}>
      <View style={[styles.disc, { width: size, height: size, borderRadius: size }]}>
        <Text bold center style={{ fontSize: moderateScale(fontSize) }}>
          {title}
        </Text>
      </View>
    </View>
  );
}

/**
 * The disc is absolute and has no insets, so the overlay's centring is what puts it in the middle.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = sheet({
  overlay: { ...StyleSheet.absoluteFill, ...centred, zIndex: 2, borderRadius: moderateScale(10) },
  disc: { ...centred, position: 'absolute', backgroundColor: Color.white, ...METRICS.dynamicShadow(5) },
});
