import type { Ref } from 'react';
import { Color, METRICS, moderateScale, ShareCard, sheet, type ShareCardHandle } from '@/components';
import { PodcastInfo, PodcastThumbnail } from './podcastParts';

type Props = { refViewShot?: Ref<ShareCardHandle>; image?: string; authorName?: string; title?: string };

/** Drawn beneath the page, to be captured as the picture that is shared. */
export function PodcastShareView({ refViewShot, image = '', authorName = '', title = '' }: Props) {
  return (
    <ShareCard ref={refViewShot} style={styles.card}>
      <PodcastThumbnail image={image} />
      <PodcastInfo authorName={authorName} title={title} />
    </ShareCard>
  );
}

const { gutter, window } = METRICS;

const styles = sheet({
  card: {
    gap: gutter.s,
    minHeight: moderateScale(window.width),
    paddingTop: 60,
    paddingHorizontal: gutter.m,
    paddingBottom: gutter.m,
    backgroundColor: Color.grey15,
  },
});
