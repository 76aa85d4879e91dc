import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { VideoTag } from '@/store/slices/video';

type TagProps = { title?: string; fontColor?: string; bgColor?: string };

export const Tag = ({ title = '', fontColor = '', bgColor = '' }: TagProps) => (
  <View style={[styles.tag, { backgroundColor: bgColor || Color.freshOrange100 }]}>
    <Text caption sm bold translate={false} color={fontColor || Color.white}>
      {title}
    </Text>
  </View>
);

export const Tags = ({ lang, tags }: { lang: Language; tags: VideoTag[] }) => (
  <View style={styles.tags}>
    {tags.map(({ name, title, fontColor, bgColor }) => (
      <Tag key={name} title={title[lang]} fontColor={fontColor} bgColor={bgColor} />
    ))}
  </View>
);

type AuthorProps = { name?: string; image?: string; light?: boolean; onPress?: () => unknown };

export function Author({ name = '', image = '', light = false, onPress }: AuthorProps) {
  const content = (
    <>
      <Image source={{ uri: image }} style={styles.face} />
      <Text caption md translate={false} numberOfLines={1} color={light ? Color.white : Color.grey75}>
        {name}
      </Text>
    </>
  );
  if (!onPress) return <View style={styles.author}>{content}</View>;
  return (
    <Pressable name="VideoAuthor" onPress={() => onPress()} style={styles.author}>
      {content}
    </Pressable>
  );
}

export const Duration = ({ minutes }: { minutes: number }) => (
  <View style={styles.duration}>
    <Text caption sm bold color={Color.white} text="video.duration.minutes" params={{ duration: minutes }} />
  </View>
);

const { gutter } = METRICS;

const styles = sheet({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: gutter.xxxs },
  tag: { paddingVertical: moderateScale(2), paddingHorizontal: gutter.xxs, borderRadius: gutter.xxxs },
  author: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: gutter.xxs, maxWidth: '100%' },
  face: {
    width: moderateScale(20),
    height: moderateScale(20),
    borderRadius: moderateScale(10),
    backgroundColor: Color.grey15,
  },
  duration: {
    alignSelf: 'flex-start',
    paddingVertical: moderateScale(3),
    paddingHorizontal: gutter.xs,
    borderRadius: gutter.xxs,
    backgroundColor: Color.darkTransparent75,
  },
});
