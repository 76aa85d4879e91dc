import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';
import { Color, FlatListCarousel, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { VideoItem, VideoTag } from '@/store/slices/video';
import { Author, Duration, Tags } from '../video/parts';

type ItemProps = {
  lang?: Language;
  title?: string;
  image?: string;
  duration?: number;
  authorName?: string;
  authorImage?: string;
  tags?: VideoTag[];
  onPressVideo?: () => unknown;
};

function BannerItem({ lang = 'id', duration = 0, tags = [], ...props }: ItemProps) {
  return (
    <View style={styles.slide}>
      <Image source={{ uri: props.image }} style={styles.picture} />
      <LinearGradient colors={[Color.darkTransparent25, Color.darkTransparent75]} style={styles.shade} />
      <View style={styles.words}>
        <Author light name={props.authorName} image={props.authorImage} />
        <Text h3 translate={false} numberOfLines={3} color={Color.white}>
          {props.title}
        </Text>
        <Duration minutes={duration} />
        <Tags lang={lang} tags={tags} />
      </View>
      <Pressable name="VideoBannerPlay" spoken="spoken.play" onPress={() => props.onPressVideo?.()} style={styles.play}>
        <Image contentIcon source="kv-podcast-play" style={styles.playIcon} />
      </Pressable>
    </View>
  );
}

type Props = { lang?: Language; videos?: VideoItem[]; onPressVideo?: (video: VideoItem) => unknown };

export function VideoBanner({ lang = 'id', videos = [], onPressVideo }: Props) {
  const [shown, setShown] = useState(0);
  return (
    <View testID="VideoBanner">
      <FlatListCarousel
        data={videos}
        autoplay={false}
        onSnapToItem={setShown}
        renderItem={({ item }) => (
          <BannerItem
            lang={lang}
            title={item.title[lang]}
            image={item.image}
            duration={item.duration}
            authorName={item.authorName}
            authorImage={item.authorImage}
            tags={item.tags}
            onPressVideo={() => onPressVideo?.(item)}
          />
        )}
      />
      <View pointerEvents="none" style={styles.dots}>
        {videos.map(({ id }, index) => (
          <View key={id} testID="VideoBannerDot" style={[styles.dot, index !== shown && styles.faint]} />
        ))}
      </View>
    </View>
  );
}

const { gutter, window } = METRICS;
const HEIGHT = moderateScale(250);

const styles = sheet({
  slide: { justifyContent: 'center', height: HEIGHT },
  picture: { position: 'absolute', width: window.width, height: HEIGHT, backgroundColor: Color.grey25 },
  shade: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  words: { flex: 1, gap: gutter.xs, padding: gutter.m, paddingRight: moderateScale(88) },
  play: { position: 'absolute', right: gutter.m, bottom: gutter.l },
  playIcon: { width: moderateScale(48), height: moderateScale(48) },
  dots: {
    position: 'absolute',
    right: 0,
    bottom: moderateScale(12),
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: gutter.xxs,
  },
  dot: {
    width: moderateScale(8),
    height: moderateScale(8),
    borderRadius: moderateScale(4),
    backgroundColor: Color.white,
  },
  faint: { opacity: 0.4 },
});
