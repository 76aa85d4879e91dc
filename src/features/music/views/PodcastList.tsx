import { memo } from 'react';
import { View } from 'react-native';
import { METRICS, moderateScale, ScrollView, sheet } from '@/components';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { hasEarnedOn, orPlaceholders, toCard } from '../podcast/albums';
import { CardPodcast } from './CardPodcast';

type Props = {
  playlists?: PodcastAlbum[];
  kStamp?: number;
  isCompletedMission?: boolean;
  isLoadingStamps?: boolean;
  isLiteVersion?: boolean;
  onPress?: (album: PodcastAlbum) => unknown;
  onPressCompany?: (album: PodcastAlbum) => unknown;
};

const MOST = 7;

export const PodcastList = memo(function PodcastList({
  playlists,
  kStamp = 0,
  isCompletedMission = false,
  isLoadingStamps = false,
  isLiteVersion = false,
  onPress,
}: Props) {
  const cards = orPlaceholders(playlists, 3)
    .slice(0, MOST)
    .map((album, index) => (
      <CardPodcast
        key={album?.id ?? index}
        {...(album && toCard(album))}
        kStamp={kStamp}
        isCompletedMission={isCompletedMission || hasEarnedOn(album)}
        isLoadingStamps={isLoadingStamps}
        onPress={() => album && onPress?.(album)}
      />
    ));

  return isLiteVersion ? (
    <View style={[styles.strip, styles.wrapped]}>{cards}</View>
  ) : (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {cards}
    </ScrollView>
  );
});

const { gutter } = METRICS;

const styles = sheet({
  strip: { flexDirection: 'row', gap: moderateScale(12), paddingHorizontal: gutter.m, paddingVertical: gutter.xxs },
  wrapped: { flexWrap: 'wrap', justifyContent: 'space-between' },
});
