import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { isRecord } from '@/api/answers';
import { Loaded, NavBar, sheet, showPopup, Theme, useBackKey, useLoad } from '@/components';
import { AppGoBack, AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { AlbumPage } from '../podcast/AlbumPage';
import { fetchAlbum } from '../podcast/steps';

declare module '@/navigation/routes' {
  interface RouteParams {
    PODCAST: {
      podcastData?: PodcastAlbum | null;
      /** Fetches the album first. */
      podcastId?: string | number | null;
      isResetBackNavigation?: boolean | string;
      isGuestMode?: boolean | string;
    };
  }
}

type Params = ScreenProps<'PODCAST'>['route']['params'];

/** The album that was handed over, or the id of one to fetch: whichever came last, since a link can reach the open page. */
function useWantedAlbum(params: Params) {
  const data = params?.podcastData ?? null;
  const id = params?.podcastId ?? null;
  const hasId = Boolean(id) && id !== '0';
  const [seen, setSeen] = useState({ data, id, isLinked: hasId });
  if (seen.data !== data || seen.id !== id) setSeen({ data, id, isLinked: hasId && seen.data === data });
  const album = isRecord(data) ? (data as unknown as PodcastAlbum) : undefined;
  return seen.isLinked && id ? { id } : { album };
}

export function Podcast({ route: { params } }: ScreenProps<'PODCAST'>) {
  const dispatch = useAppDispatch();
  const isGuestUser = useAppSelector(state => getStatusGuestMode(state.profile));
  const isGuest = isGuestUser || Boolean(params?.isGuestMode);
  const isResetBack = Boolean(params?.isResetBackNavigation);
  const wanted = useWantedAlbum(params);
  const linked = useLoad(fetchAlbum(wanted.id ?? '', isGuest), {
    key: wanted.id,
    enabled: wanted.id !== undefined,
    // Another record of the album would stop the sound.
    renews: false,
  });
  const album = wanted.id === undefined ? wanted.album : linked.data;

  const goBack = () => (isResetBack ? AppRouteReset({ index: 0, routes: [{ name: 'DASHBOARD' }] }) : AppGoBack());
  useBackKey(() => goBack());

  useEffect(() => void Analytic.onLoadPodcast(), []);

  const showMissing = useEffectEvent(() =>
    dispatch(showPopup({ cause: 'podcast of a link', onPressLeft: () => goBack() })),
  );
  useEffect(() => {
    if (linked.isEmpty) showMissing();
  }, [linked.isEmpty]);

  return (
    <View testID="screen-Podcast" style={styles.page}>
      {album ? (
        <AlbumPage key={album.id} album={album} isGuest={isGuest} onBack={goBack} />
      ) : (
        <>
          <NavBar white onPressLeft={goBack} style={styles.bar} />
          <Loaded form="page" load={linked} placeholder={null} />
        </>
      )}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Theme.grey('15') },
  bar: { backgroundColor: Theme.primary() },
});
