import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import {
  Color,
  Image,
  List,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Skeleton,
  Text,
  useHasFocus,
  useLoad,
  useScreenCalls,
} from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { openSite } from '@/features/web/outsideLinks';
import { AppGoBack } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { VideoItem } from '@/store/slices/video';
import { inSilence } from '@/store/visits';
import { playVideo } from '../openContent';
import { videoReport } from '../reports';
import { getListVideo } from '../video/actions';
import { VideoBanner } from '../views/VideoBanner';
import { VideoSection } from '../views/VideoSection';

declare module '@/navigation/routes' {
  interface RouteParams {
    VIDEO: { slug?: string; isGuestMode?: boolean };
  }
}

const loadVideos = inSilence<unknown>(dispatch => {
  Analytic.onLoadVideoSeru();
  return dispatch(getListVideo());
});

const Placeholders = () => (
  <View testID="VideoPlaceholders" style={styles.placeholders}>
    <Skeleton width="100%" height={moderateScale(250)} radius={0} />
    <View style={styles.waitingSection}>
      <Skeleton width="40%" height={moderateScale(20)} />
      <Skeleton width="100%" height={moderateScale(240)} />
    </View>
  </View>
);

const Nothing = () => (
  <View testID="VideoEmpty" style={styles.empty}>
    <Image source="img-unknown" imgWidth={moderateScale(200)} />
    <Text center text="video.empty" />
  </View>
);

export function Video({ navigation, route: { params } }: ScreenProps<'VIDEO'>) {
  const lang = useLanguage();
  const sections = useAppSelector(state => state.video.listVideo.data);
  const banners = useAppSelector(state => state.video.banners);
  const nonBanners = useAppSelector(state => state.video.nonBanners);
  const { ask } = useScreenCalls();
  const load = useLoad(loadVideos, { hasContent: sections.length > 0 });

  const hasFocus = useHasFocus();
  const isGuest = Boolean(params?.isGuestMode);
  const slug = params?.slug;
  const rows = [...nonBanners].sort((one, other) => one.order - other.order);

  function open(video: VideoItem, kind: 'onClickAnotherVideoBannerClick' | 'onClickVideoBanner') {
    if (isGuest && !video.isGuestModeContent) return navigateToJoinKelvo();
    const report = videoReport(video, lang);
    Analytic[kind](report);
    insider.onLoadVidio(report);
    Analytic.onLoadVidio(report);
    ask(playVideo(video));
  }
  const openListed = (video: VideoItem) => open(video, 'onClickAnotherVideoBannerClick');

  const openLinked = useEffectEvent(() => {
    const linked = slug && sections.flatMap(({ videos }) => videos).findLast(video => video.slug === slug);
    if (!linked) return;
    navigation.setParams({ slug: '' });
    openListed(linked);
  });
  useEffect(() => {
    if (hasFocus) openLinked();
  }, [slug, sections, hasFocus]);

  function openAuthor(video: VideoItem) {
    Analytic.onClickVideoAuthor(videoReport(video, lang));
    ask(openSite(video.authorUrl));
  }

  return (
    <View testID="screen-Video" style={styles.page}>
      <NavBar title="video.navbar.title" onPressLeft={AppGoBack} style={styles.bar} />
      <Loaded form="page" load={load} placeholder={<Placeholders />} empty={<Nothing />}>
        <List
          testID="VideoSections"
          data={rows}
          initialNumToRender={3}
          windowSize={5}
          keyExtractor={({ id }) => String(id)}
          refreshing={load.isRefreshing}
          onRefresh={load.refresh}
          contentContainerStyle={styles.content}
          ListEmptyComponent={Nothing}
          ListHeaderComponent={
            rows.length === 0 ? null : banners.length > 0 ? (
              <VideoBanner lang={lang} videos={banners} onPressVideo={video => open(video, 'onClickVideoBanner')} />
            ) : (
              <View style={styles.gap} />
            )
          }
          renderItem={({ item }) => (
            <VideoSection
              lang={lang}
              isRNGH={false}
              title={item.title[lang]}
              videos={item.videos}
              onPressVideo={openListed}
              onPressVideoAuthor={openAuthor}
            />
          )}
        />
      </Loaded>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Color.white },
  content: { flexGrow: 1, paddingBottom: gutter.l },
  gap: { height: moderateScale(24) },
  placeholders: { gap: moderateScale(24) },
  waitingSection: { gap: gutter.s, paddingHorizontal: gutter.m },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: gutter.s },
});
