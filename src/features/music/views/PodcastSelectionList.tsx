import { List, METRICS, sheet } from '@/components';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { hasEarnedOn, orPlaceholders, toCard } from '../podcast/albums';
import { CardPodcastSelection } from './CardPodcastSelection';

type Props = {
  playlists?: PodcastAlbum[];
  kStamp?: number;
  isCompletedMission?: boolean;
  isLiteVersion?: boolean;
  onPress?: (album: PodcastAlbum) => unknown;
};

export function PodcastSelectionList({ playlists, kStamp = 0, isCompletedMission = false, onPress }: Props) {
  return (
    <List
      data={orPlaceholders(playlists, 4)}
      numColumns={2}
      showsVerticalScrollIndicator={false}
      keyExtractor={(album, index) => String(album?.id ?? index)}
      columnWrapperStyle={styles.columns}
      contentContainerStyle={styles.grid}
      renderItem={({ item: album }) => (
        <CardPodcastSelection
          {...(album && toCard(album))}
          kStamp={kStamp}
          isCompletedMission={isCompletedMission || hasEarnedOn(album)}
          onPress={() => album && onPress?.(album)}
        />
      )}
    />
  );
}

const { gutter } = METRICS;

const styles = sheet({
  grid: { gap: gutter.s, padding: gutter.s },
  columns: { gap: gutter.s, justifyContent: 'center' },
});
