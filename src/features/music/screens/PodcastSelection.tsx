import { View } from 'react-native';
import { Loaded, NavBar, sheet, Theme, useLoad, useScreenCalls } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { getMissionPodcastSelection, isCompletedMission } from '@/features/stamps/missions';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { getPodcastAlbumlist } from '../podcast/actions';
import { openPodcast } from '../podcast/opening';
import { PodcastSelectionList } from '../views/PodcastSelectionList';

declare module '@/navigation/routes' {
  interface RouteParams {
    PODCASTSELECTION: { isGuestMode?: boolean | string };
  }
}

const selection = { top4: 0, _sort: 'Order_Podcast_Pilihan_7_Content:ASC' };

export function PodcastSelection({ navigation, route: { params } }: ScreenProps<'PODCASTSELECTION'>) {
  const calls = useScreenCalls();
  const albums = useAppSelector(state => state.podcast.albumList);
  const mission = getMissionPodcastSelection(useAppSelector(state => state.kstamp.mission));
  const isGuestUser = useAppSelector(state => getStatusGuestMode(state.profile));
  const isGuest = isGuestUser || Boolean(params?.isGuestMode);
  const load = useLoad(getPodcastAlbumlist({ params: selection, isGuestMode: isGuest }), {
    reloadOnFocus: true,
    hasContent: albums.length > 0,
  });

  function open(album: PodcastAlbum) {
    if (isGuest && !album.isGuestModeContent) navigateToJoinKelvo();
    else calls.ask(openPodcast(album, isGuest ? { isGuestMode: true } : undefined));
  }

  const list = (
    <PodcastSelectionList
      playlists={albums}
      kStamp={mission.selectedMission?.amount}
      isCompletedMission={isCompletedMission(mission)}
      onPress={open}
    />
  );
  return (
    <View testID="screen-PodcastSelection" style={styles.page}>
      <NavBar white title="navbar.podcastSelection" onPressLeft={navigation.goBack} style={styles.bar} />
      <Loaded form="page" load={load} placeholder={list}>
        {list}
      </Loaded>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.grey('15') },
  bar: { backgroundColor: Theme.primary() },
});
