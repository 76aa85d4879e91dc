import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  Theme,
  useInsets,
} from '@/components';
import type { TextKey } from '@/languages/types';
import { type Photo } from '@/libraries';

export const DIMMED = Color.darkTransparent50;

const SHUTTER_SIZE = moderateScale(70);

export function CloseCamera({ onPress }: { onPress?: () => void }) {
  const top = Math.max(useInsets().top, moderateScale(20));
  return (
    <Pressable name="CloseCamera" spoken="button.close" onPress={() => onPress?.()} style={[styles.close, { top }]}>
      <Icon name="kv-close" size={FONTS.size.XXL} color={Theme.light} />
    </Pressable>
  );
}

export function Caption({ text, style }: { text: TextKey; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.caption, style]}>
      <Text md bold center color={Theme.light} text={text} style={styles.captionText} />
    </View>
  );
}

export function Still({ photo }: { photo: Photo }) {
  return <Image id="StillPicture" source={photo} style={StyleSheet.absoluteFill} />;
}

export function Shutter({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.shutter}>
      <Pressable
        name="Shutter"
        spoken="spoken.takePhoto"
        onPress={onPress}
        style={({ pressed }) => [styles.disc, pressed && styles.pressed]}
      />
    </View>
  );
}

export function RetakeOrSave({ onRetake, onSave }: { onRetake: () => void; onSave: () => void }) {
  return (
    <View style={styles.choice}>
      <Button white title="button.retake" onPress={onRetake} style={styles.button} />
      <Button title="button.save" onPress={onSave} style={styles.button} />
    </View>
  );
}

const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2, backgroundColor: Theme.light });

const styles = sheet({
  close: { position: 'absolute', right: moderateScale(20) },
  caption: { alignSelf: 'center', width: moderateScale(270) },
  captionText: { lineHeight: moderateScale(22) },
  shutter: { ...disc(SHUTTER_SIZE), alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  disc: { ...disc(moderateScale(60)), borderWidth: 1, borderColor: Color.grey75 },
  pressed: { backgroundColor: Color.grey25 },
  // As high as the shutter, so that the frame stays where it is.
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    gap: moderateScale(10),
    height: SHUTTER_SIZE,
    paddingHorizontal: METRICS.gutter.s,
  },
  button: { flexShrink: 1, width: moderateScale(155) },
});
