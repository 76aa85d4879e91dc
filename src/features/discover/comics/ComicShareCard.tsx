import type { Ref } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, ShareCard, sheet, Text, type ShareCardHandle } from '@/components';
import { share } from '@/libraries';
import type { ComicChapter, SelectedComic } from '@/store/slices/comic';
import type { Thunk } from '@/store/types';
import { isSameId } from './records';

type Props = { ref: Ref<ShareCardHandle>; comic: SelectedComic; chapter?: ComicChapter['chapter'] };

export function ComicShareCard({ ref, comic, chapter }: Props) {
  const newest = comic.chapters?.[0];
  const isNewest = newest !== undefined && isSameId(chapter?.id, newest.id);
  return (
    <ShareCard ref={ref} style={styles.card}>
      <Image source="img-comic" resizeMode="contain" style={styles.logo} />
      {isNewest && (
        <View style={styles.label}>
          <Text caption sm bold color={Color.white} text="comic.new_release" />
        </View>
      )}
      <Image source={{ uri: comic.image }} style={styles.cover} />
      <Text bold center translate={false} numberOfLines={2}>
        {[comic.title, chapter?.name].filter(Boolean).join(' - ')}
      </Text>
      <View style={styles.publisher}>
        <Image source={{ uri: comic.company?.icon }} style={styles.icon} />
        <Text caption md translate={false} numberOfLines={1} color={Color.grey75}>
          {comic.company?.name}
        </Text>
      </View>
    </ShareCard>
  );
}

export const shareComic =
  (card: ShareCardHandle | null, comicId: SelectedComic['id'], report: () => unknown): Thunk =>
  async () => {
    if (!card) return;
    const url = await card.capture(0.8);
    report();
    await share({
      url,
      filename: `comic-${comicId}`,
      backgroundBottomColor: '#fefefe',
      backgroundTopColor: '#906df4',
    });
  };

const { gutter, window } = METRICS;

const styles = sheet({
  card: {
    alignItems: 'center',
    gap: gutter.xs,
    width: window.width * 0.8,
    padding: gutter.m,
    backgroundColor: Color.white,
  },
  logo: { width: moderateScale(94), height: moderateScale(27) },
  label: {
    paddingVertical: moderateScale(3),
    paddingHorizontal: gutter.xs,
    borderRadius: gutter.xxs,
    backgroundColor: Color.forestGreen100,
  },
  cover: { width: moderateScale(129), height: moderateScale(159), borderRadius: moderateScale(8) },
  publisher: { flexDirection: 'row', alignItems: 'center', gap: gutter.xxs },
  icon: { width: moderateScale(16), height: moderateScale(16), borderRadius: moderateScale(8) },
});
