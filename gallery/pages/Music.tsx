/*
 * Presents the mixtape and podcast cards and players with made-up tracks, next to their loading
 * forms. Two small builders make the playlists and the episodes, and the remaining constants are
 * shared between cards and players so that the same item looks the same in both. Nothing here
 * holds state or plays sound; progress, buffering and favourites are plain props.
 */
import { View } from 'react-native';
import type { MixtapePlaylist } from '@/store/slices/mixtape';
import { CardMixTape } from '@/features/music/views/CardMixTape';
import { CardPodcast } from '@/features/music/views/CardPodcast';
import { CardTopPodcast } from '@/features/music/views/CardTopPodcast';
import { Equalizer } from '@/features/music/views/Equalizer';
import { MixtapePlayer } from '@/features/music/views/MixtapePlayer';
import { PodcastPlayer } from '@/features/music/views/PodcastPlayer';
import { TopPodcastList } from '@/features/music/views/TopPodcastList';
import { Specimen } from '../Specimen';

/**
 * The side letter doubles as id and playlist id, so each side needs a letter of its own. The
 * return type makes the compiler point here when a required playlist field is added.
 */
const side = (playlistSide: string, playlistTitle: string, playlistSubtitle: string): MixtapePlaylist => ({
  id: playlistSide,
  playlistSide,
  playlistTitle,
  playlistSubtitle,
  playlistId: playlistSide,
  startTime: '',
  endTime: '',
  appCode: '',
  missionStatus: 0,
  isGuestModeContent: true,
});

/**
 * Side B has much longer texts than side A, which shows how the card and the player treat titles
 * that may not fit on one line.
 */
const setting = {
  playlist: [
    side('A', 'Teman Macet', 'Lagu buat jalan pulang'),
    side('B', 'Malam Santai Sampai Besok Siang', 'Buat rebahan habis mandi sampai lupa waktu'),
  ],
};
const songList = [{ songId: 1, songName: 'Jalan Tikus', albumName: 'Teman Macet', artistName: 'Kaca Film' }];
/**
 * The mixtape views take an image source object, while the podcast views take the bare path in the
 * constant below; the two are not interchangeable.
 */
const tape = { uri: '/media/music-tape.png' };
const cover = '/media/music-night.png';
const long = 'Obrolan Malam Panjang Tentang Hal yang Tidak Penting';

/**
 * The playing time is written twice and both must agree: 3725 seconds is 3600 + 120 + 5, or
 * 01:02:05. The player sample relies on it too: 24:50 is 1490 seconds, which is 40 percent of
 * 3725, the progress value passed there.
 */
const episode = (index: number, title: string) => ({
  index,
  title,
  songId: index,
  songName: title,
  artistName: 'Dimas & Rara',
  playtime: 3725,
  time: '01:02:05',
});

export function Music() {
  return (
    <>
      <Specimen title="Mixtape card: at rest, busy">
        <CardMixTape setting={setting} songList={songList} urlImageKaset={tape} />
        <CardMixTape setting={setting} songList={songList} urlImageKaset={tape} loading />
        <CardMixTape loading />
      </Specimen>
      <Specimen bare title="Mixtape player: earned, loading">
        <MixtapePlayer
          setting={setting}
          songList={songList}
          imgKaset={tape}
          kStamp={10}
          isCompletedMission
          currentSong={long}
          currentArtist="Kaca Film"
        />
        <MixtapePlayer loadingPlaylist />
      </Specimen>
      <Specimen title="Invitation">
        <View style={{ height: 40 }}>
          <Equalizer language="en" />
        </View>
      </Specimen>
      <Specimen row title="Podcast cards: earned, loading">
        <CardPodcast id={1} title={long} artist="Dimas & Rara" coverImage={cover} kStamp={10} isCompletedMission />
        <CardPodcast />
      </Specimen>
      <Specimen bare title="Top podcasts">
        <TopPodcastList cardingTitle="Paling banyak didengar" kStamp={10} />
        <CardTopPodcast id={2} title={long} artist="Dimas & Rara" coverImage={cover} />
      </Specimen>
      <Specimen bare title="Podcast player: buffering, a favourite">
        <PodcastPlayer
          buffering
          isLoved
          title={long}
          authorName="Dimas & Rara"
          image={cover}
          selectedId={1}
          playlist={[episode(1, long), episode(2, 'Mi instan jam dua pagi')]}
          progressBarProps={{ value: 40, timeCounterStart: '24:50', timeCounterEnd: '01:02:05' }}
        />
      </Specimen>
    </>
  );
}
