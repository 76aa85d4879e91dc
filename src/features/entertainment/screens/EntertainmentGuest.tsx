import { useScreenCalls } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { openPodcast } from '@/features/music/podcast/opening';
import { openSite } from '@/features/web/outsideLinks';
import { doNothing } from '@/store/shapes';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { playVideo } from '../openContent';
import { playTabLoads } from '../play/loading';
import { sharePicture } from '../play/sharing';
import { useGuestCinema } from '../play/useGuestCinema';
import { useVisitLoads } from '../useVisitLoads';
import { Entertainment as EntertainmentView } from '../views/Entertainment';

export function EntertainmentGuest() {
  const { ask } = useScreenCalls();
  const cinema = useGuestCinema();

  const load = useVisitLoads(() => playTabLoads(true));

  const play = (album: PodcastAlbum) =>
    album.isGuestModeContent ? ask(openPodcast(album, { isGuestMode: true })) : navigateToJoinKelvo();

  return (
    <EntertainmentView
      isGuestMode
      testID="screen-EntertainmentGuest"
      load={load}
      cinema={cinema}
      presses={{
        onPressShare: (picture, message, content) =>
          content?.isGuestModeContent ? ask(sharePicture(picture, message)) : navigateToJoinKelvo(),
        onPressPlayFromTop: play,
        onPressPlayFromSelection: play,
        navigatePodcastSelection: navigateToJoinKelvo,
        onPressMiniGame: navigateToJoinKelvo,
        onPressCloseMiniGame: doNothing,
        onPressVideo: video => (video.isGuestModeContent ? ask(playVideo(video)) : navigateToJoinKelvo()),
        navigateToVideoPage: navigateToJoinKelvo,
        onPressVideoAuthor: video => ask(openSite(video.authorUrl)),
      }}
    />
  );
}
