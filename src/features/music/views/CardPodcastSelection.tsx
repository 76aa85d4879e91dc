import { memo } from 'react';
import { METRICS, sheet } from '@/components';
import { AlbumCard, type AlbumCardProps } from './albumCard';

const { gutter, window } = METRICS;
const WIDTH = window.width / 2 - gutter.m;

export const CardPodcastSelection = memo(function CardPodcastSelection(props: AlbumCardProps) {
  return (
    <AlbumCard
      {...props}
      name="PilihPodcastPilihan"
      placeholderName="PilihPodcastPilihan"
      cover={WIDTH - gutter.xl}
      style={styles.card}
    />
  );
});

const styles = sheet({ card: { width: WIDTH, padding: gutter.xl / 2 } });
