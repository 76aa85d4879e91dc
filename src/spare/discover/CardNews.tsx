/*
 * Draws a news row with a square picture on the left and a title above the provider on the right.
 * Title and picture come from their own props, while the provider's logo and name can also come
 * from data. The whole card reacts to presses only when withTouchable is set, but the provider
 * line has its own handler either way.
 */
import { View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { DiscoverArticle } from '@/store/slices/news';

type Props = Partial<Record<'title' | 'image' | 'authorLogo' | 'authorName', string>> & {
  index?: number;
  withTouchable?: boolean;
  onPress?: () => unknown;
  onPressLogo?: () => unknown;
  wrapperStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  contentBodyStyle?: StyleProp<ViewStyle>;
  data?: Partial<DiscoverArticle>;
};

export function CardNews({ index = 0, title = '', image, withTouchable = false, data = {}, ...props }: Props) {
  // For the logo the separate prop wins over data; for the name below it is the other way round,
  // data.author before authorName. Empty strings count as missing in both.
  const logo = props.authorLogo || data.logo;
  // Without withTouchable the card receives undefined instead of a handler that does nothing. The
  // grey box shown in place of a missing image ignores imageStyle, so a size set there applies to
  // real pictures only.
  return (
    <Card
      name={`CardNews-${index}`}
      onPress={withTouchable ? () => props.onPress?.() : undefined}
      style={props.wrapperStyle}
      contentStyle={styles.row}
    >
      {image ? (
        <Image source={{ uri: image }} style={[styles.picture, props.imageStyle]} />
      ) : (
        <View style={styles.picture} />
      )}
      <View style={[styles.words, props.contentBodyStyle]}>
        <Text bold translate={false} numberOfLines={3}>
          {title}
        </Text>
        <Pressable onPress={() => props.onPressLogo?.()} style={styles.provider}>
          {!!logo && <Image source={{ uri: logo }} style={styles.logo} />}
          <Text caption md translate={false} numberOfLines={1} style={styles.name}>
            {data.author || props.authorName}
          </Text>
        </Pressable>
      </View>
    </Card>
  );
}

const PICTURE = moderateScale(136);

const styles = sheet({
  row: { flexDirection: 'row' },
  picture: { width: PICTURE, height: PICTURE, backgroundColor: Color.grey25 },
  words: { flex: 1, justifyContent: 'space-between', padding: moderateScale(12) },
  provider: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xxs },
  logo: { width: moderateScale(16), height: moderateScale(16), borderRadius: moderateScale(8) },
  name: { flexShrink: 1 },
});
