import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { VideoTag } from '@/store/slices/video';
import { Author, Duration, Tags } from './parts';

type Props = {
  lang?: Language;
  image?: string;
  title?: string;
  description?: string;
  tags?: VideoTag[];
  duration?: number;
  authorName?: string;
  authorImage?: string;
  testId?: string;
  onPressVideo?: () => unknown;
  onPressVideoAuthor?: () => unknown;
};

export function CardVideo({ lang = 'id', tags = [], duration = 0, ...props }: Props) {
  return (
    <View style={styles.card}>
      <Pressable
        name={props.testId}
        spoken="spoken.play"
        onPress={() => props.onPressVideo?.()}
        style={styles.thumbnail}
      >
        <Image source={{ uri: props.image }} style={styles.picture} />
        <View style={styles.shade} />
        <Image contentIcon source="kv-podcast-play" style={styles.play} />
        <View style={styles.duration}>
          <Duration minutes={duration} />
        </View>
      </Pressable>
      <View style={styles.words}>
        <Text md bold translate={false} numberOfLines={3}>
          {props.title}
        </Text>
        <Tags lang={lang} tags={tags} />
        <Text caption lg translate={false} numberOfLines={2} color={Color.grey75}>
          {props.description}
        </Text>
        <Author name={props.authorName} image={props.authorImage} onPress={() => props.onPressVideoAuthor?.()} />
      </View>
    </View>
  );
}

const { gutter, window } = METRICS;
export const CARD_WIDTH = window.width - 2 * gutter.m;
const THUMBNAIL_HEIGHT = (CARD_WIDTH * 9) / 16;

const styles = sheet({
  card: {
    overflow: 'hidden',
    width: CARD_WIDTH,
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
  },
  thumbnail: { alignItems: 'center', justifyContent: 'center', height: THUMBNAIL_HEIGHT },
  picture: { position: 'absolute', width: CARD_WIDTH, height: THUMBNAIL_HEIGHT, backgroundColor: Color.grey25 },
  shade: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: Color.darkTransparent25 },
  play: { width: moderateScale(48), height: moderateScale(48) },
  duration: { position: 'absolute', right: gutter.xs, bottom: gutter.xs },
  words: { gap: gutter.xs, padding: moderateScale(14) },
});
