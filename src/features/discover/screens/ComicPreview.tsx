import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  NavBar,
  sheet,
  useBackKey,
  useHasFocus,
  useLoad,
  useScreenCalls,
  type ShareCardHandle,
} from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { useStampMissions } from '@/features/stamps/useStampMissions';
import { openSite } from '@/features/web/outsideLinks';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import type { ComicChapterItem } from '@/store/slices/comic';
import { ComicShareCard, shareComic } from '../comics/ComicShareCard';
import { leavePage } from '../comics/leaving';
import { loadComic, openChapter, orLeave, rateComic } from '../comics/preview/steps';
import { useComicId } from '../comics/preview/useComicId';
import { ViewComicPreview } from '../comics/preview/ViewComicPreview';
import { useInTurn } from '../comics/reader/useInTurn';
import { isSameId, type ComicId } from '../comics/records';
import { chapterReport, comicReport } from '../comics/reports';
import { useGuestMode } from '../useGuestMode';
import { ModalRatingComic } from '../views/ModalRatingComic';

declare module '@/navigation/routes' {
  interface RouteParams {
    COMICPREVIEW: {
      comic_id?: ComicId;
      isGuestMode?: boolean;
      isResetBackNavigation?: boolean;
    };
  }
}

export function ComicPreview(props: ScreenProps<'COMICPREVIEW'>) {
  const { navigation, route } = props;
  const { params } = route;
  const selected = useAppSelector(state => state.comic.selected);
  const chapter = useAppSelector(state => state.comic.chapter.chapter);
  const [rating, setRating] = useState({ visible: false, rate: 0 });
  const shareCard = useRef<ShareCardHandle>(null);
  const { ask } = useScreenCalls();
  const rateInTurn = useInTurn();

  const isGuest = useGuestMode(params);
  const id = useComicId(props);
  const comic = selected.id !== undefined && isSameId(selected.id, id) ? selected : undefined;
  const leave = () => leavePage(Boolean(params?.isResetBackNavigation));

  useEffect(() => void Analytic.onLoadComicLandingPage(), []);
  useStampMissions(isGuest);
  useBackKey(leave);
  // A load that went on under the reader would empty its chapter.
  const hasContent = comic?.chapters !== undefined;
  const load = useLoad(orLeave(loadComic(id), { hasContent, leave }), { key: String(id), enabled: useHasFocus() });

  function read(entry?: ComicChapterItem) {
    if (!comic) return;
    const report = chapterReport(comic, (entry ?? comic.chapters?.[0])?.name);
    if (entry) Analytic.onPressReadComicChapter(report);
    else Analytic.onPressReadComicLatesChapter(report);
    ask(openChapter(comic, entry), {
      onDone: () => navigation.navigate('COMICDETAIL', { isGuestMode: isGuest }),
    });
  }

  function openRating() {
    if (isGuest) return navigateToJoinKelvo();
    setRating({ visible: true, rate: selected.is_rating ? (selected.user_rating ?? 0) : 0 });
  }

  function submitRating(stars: number) {
    if (!comic) return;
    const { comic_id, comic_title } = comicReport(comic);
    Analytic.onPressRatingComic(comic.is_rating ? 'edit' : 'rating', { comic_rate: stars, comic_id, comic_title });
    rateInTurn(rateComic(comic, stars));
  }

  const reportShare = () => Analytic.onClickComicShare(chapterReport(selected, chapter?.name));

  return (
    <View testID="screen-ComicPreview" style={styles.page}>
      <ComicShareCard ref={shareCard} comic={selected} chapter={chapter} />
      <View style={styles.ground}>
        <NavBar
          title="comic_preview.navbar"
          onPressLeft={leave}
          buttonRightIcon="kv-share-bold"
          onPressRight={() => comic && ask(shareComic(shareCard.current, comic.id, reportShare))}
          style={styles.bar}
        />
        <ViewComicPreview
          comic={comic}
          onRetry={load.hasFailed ? load.reload : undefined}
          isGuest={isGuest}
          onPressRating={openRating}
          onPressCompany={() => ask(openSite(selected.company?.url))}
          onContinue={() => read()}
          onPressChapter={read}
        />
      </View>
      <ModalRatingComic
        comic={selected}
        value={rating.rate}
        visible={rating.visible}
        onClose={() => setRating({ ...rating, visible: false })}
        onSubmitRate={submitRating}
      />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
  ground: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Color.white },
});
