import { memo } from 'react';
import { moderateScale, sheet } from '@/components';
import { AlbumCard, type AlbumCardProps } from './albumCard';

export const CardPodcast = memo(function CardPodcast(props: AlbumCardProps) {
  return <AlbumCard {...props} name="PoscastItem" cover={COVER} style={styles.card} />;
});

const WIDTH = moderateScale(148);
const COVER = moderateScale(115);

const styles = sheet({ card: { width: WIDTH, padding: (WIDTH - COVER) / 2 } });
