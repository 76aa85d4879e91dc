import { useRef, useState } from 'react';
import { NavBar, ScrollView, sheet, Theme, useScreenCalls, type ShareCardHandle } from '@/components';
import type { PodcastAlbum, PodcastTrack } from '@/store/slices/podcast';
import { convertSecondToDurationTime } from '@/utils/durations';
import { PodcastPlayer } from '../views/PodcastPlayer';
import { PodcastShareView } from '../views/PodcastShareView';
import { pictureOfEpisode } from './albums';
import { podcastReports } from './reports';
import { shareEpisode } from './sharing';
import { useFavourite } from './useFavourite';
import { usePodcast } from './usePodcast';

type Props = { album: PodcastAlbum; isGuest: boolean; onBack: () => void };

/** One album with its player. Another album needs another `key`. */
export function AlbumPage({ album, isGuest, onBack }: Props) {
  const { episodes, current, heard, isPlaying, isBuffering, ...player } = usePodcast(album, isGuest);
  const favourite = useFavourite(current?.songId);
  // Its own calls, since the next episode must not wait for a sheet that is open.
  const sharing = useScreenCalls();
  const card = useRef<ShareCardHandle>(null);
  const [shared, setShared] = useState<PodcastTrack>();
  const title = current?.songName ?? album.albumTitle;
  const author = current?.artistName ?? album.podcastArtist;
  const picture = pictureOfEpisode(album, current?.index);

  function share(episode: PodcastTrack) {
    // The card would show another episode than the words.
    if (sharing.isBusy()) return;
    setShared(episode);
    podcastReports.onShare(episode);
    const capture = async () => (card.current ? card.current.capture(0.8) : Promise.reject(new Error('no card')));
    sharing.ask(shareEpisode(episode, capture));
  }

  return (
    <>
      <PodcastShareView refViewShot={card} image={picture} title={shared?.songName} authorName={shared?.artistName} />
      <NavBar white translate={false} title={author} onPressLeft={onBack} style={styles.bar} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <PodcastPlayer
          play={isPlaying}
          buffering={isBuffering}
          isLoved={favourite.isLoved}
          title={title}
          authorName={author}
          image={picture}
          playlist={episodes}
          onRetryPlaylist={player.isLost ? player.reload : undefined}
          selectedId={current?.songId}
          heard={heard}
          progressBarProps={{ timeCounterEnd: convertSecondToDurationTime(current?.playtime) }}
          onPressPlay={player.togglePlay}
          onPressNext={player.next}
          onPressPrevious={player.previous}
          onPressForward={player.forward}
          onPressBackward={player.backward}
          onPressLove={() => {
            if (current && !favourite.isLoved) podcastReports.onLove(current);
            favourite.toggle();
          }}
          onPressShareCurrent={() => {
            if (!current) return;
            podcastReports.onShareButton(current);
            share(current);
          }}
          onPressPlaylistItemPlayButton={player.pick}
          onPressPlaylistItemOptionButton={share}
        />
      </ScrollView>
    </>
  );
}

const styles = sheet({
  bar: { backgroundColor: Theme.primary() },
  page: { flex: 1, backgroundColor: Theme.grey('15') },
  content: { flexGrow: 1 },
});
