/*
 * Draws a coloured strip with a title, a description and an optional picture on the right. The
 * texts are shown as given unless the matching translate flag is set. The same content goes into
 * either a plain or a pressable frame, depending on whether a press handler is passed.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, RuntimeText, sheet } from '@/components';

type Props = {
  title?: string;
  translateTitle?: boolean;
  description?: string;
  translateDescription?: boolean;
  image?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => unknown;
};

export function InfoBanner({
  title,
  translateTitle = false,
  description,
  translateDescription = false,
  ...props
}: Props) {
  // Built once and shared by both frames below, so the two forms cannot drift apart in looks.
  const content = (
    <>
      <View style={styles.words}>
        <RuntimeText lg bold color={Color.white} translate={translateTitle} text={title} />
        <RuntimeText color={Color.white} translate={translateDescription} text={description} style={styles.text} />
      </View>
      {!!props.image && <Image source={{ uri: props.image }} resizeMode="contain" style={styles.picture} />}
    </>
  );
  // Without a handler the frame is a plain View, so a purely informative banner does not respond
  // to touch.
  if (!props.onPress) return <View style={[styles.banner, props.style]}>{content}</View>;
  return (
    <Pressable onPress={() => props.onPress?.()} style={[styles.banner, props.style]}>
      {content}
    </Pressable>
  );
}

const styles = sheet({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.s,
    minHeight: moderateScale(120),
    padding: METRICS.gutter.s,
    borderRadius: moderateScale(16),
    backgroundColor: Color.skyBlue125,
  },
  words: { flex: 1, gap: METRICS.gutter.xxs },
  text: { lineHeight: moderateScale(20) },
  picture: { width: moderateScale(112), height: moderateScale(96) },
});
