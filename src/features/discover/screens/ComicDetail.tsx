import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  sheet,
  useBackKey,
  useLoad,
  useNavBarSize,
  useScreenCalls,
  useTimer,
  type CarouselHandle,
  type ShareCardHandle,
} from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { useStampMissions } from '@/features/stamps/useStampMissions';
import { transformText } from '@/languages/languageHelper';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { ComicChapter, ComicChapterItem, SelectedComic } from '@/store/slices/comic';
import { APP_CODE_COMIC_LIKE, APP_CODE_COMIC_READ } from '@/utils/constants';
import { Chooser } from '../comics/Chooser';
import { ComicShareCard, shareComic } from '../comics/ComicShareCard';
import { leavePage } from '../comics/leaving';
import { openChapter, orLeave } from '../comics/preview/steps';
import { FOOTER_HEIGHT, ReaderFooter, ReaderHeader } from '../comics/reader/Bars';
import { Pages } from '../comics/reader/Pages';
import { finishChapter, isMissionDue, likeChapter, loadReader, neighboursOf } from '../comics/reader/steps';
import { useChapterLink } from '../comics/reader/useChapterLink';
import { useInTurn } from '../comics/reader/useInTurn';
import { useLayout, type ReadingMode } from '../comics/reader/useLayout';
import { isSameId, type ComicId } from '../comics/records';
import { readReport } from '../comics/reports';
import { useMission, useUncounted } from '../missions';
import { useGuestMode } from '../useGuestMode';

declare module '@/navigation/routes' {
  interface RouteParams {
    COMICDETAIL: {
      comic_id?: ComicId;
      chapter_id?: ComicId;
      isGuestMode?: boolean;
      isResetBackNavigation?: boolean;
    };
  }
}

const CHOOSER_CLOSES_IN = 500;
const NOT_YET: { selected: SelectedComic; chapter: Partial<ComicChapter> } = { selected: {}, chapter: { pages: [] } };

export function ComicDetail(props: ScreenProps<'COMICDETAIL'>) {
  const { params } = props.route;
  const language = useLanguage();
  const stored = useAppSelector(state => state.comic);
  const like = useMission(APP_CODE_COMIC_LIKE);
  const [areBarsVisible, setBarsVisible] = useState(true);
  const [chooser, setChooser] = useState<'chapter' | 'mode'>();
  const carousel = useRef<CarouselHandle>(null);
  const shareCard = useRef<ShareCardHandle>(null);
  const { ask } = useScreenCalls();
  const { send } = useScreenCalls();
  const readInTurn = useInTurn();
  const tellUncounted = useUncounted(APP_CODE_COMIC_READ);
  const header = useNavBarSize();

  const isGuest = useGuestMode(params);
  const leave = () => leavePage(Boolean(params?.isResetBackNavigation));
  const link = useChapterLink(props);
  const hasContent = !link && stored.chapter.chapter !== undefined;
  const load = useLoad(orLeave(loadReader(link), { hasContent, leave }), {
    key: link,
    // The reader may have gone on from the linked chapter to another one.
    renews: !link,
  });

  // Until a linked chapter has come, the store holds what was open last.
  const { selected: comic, chapter } = link && !load.data ? NOT_YET : stored;
  const open = { comic, chapter, isGuest };
  const report = readReport(comic, chapter);
  const layout = useLayout(chapter.pages, readAgain => {
    const isDue = !isGuest && isMissionDue(APP_CODE_COMIC_READ, chapter);
    const onFail = (failure: unknown) => {
      readAgain();
      return tellUncounted(chapter.chapter?.id ?? '', isDue, failure);
    };
    readInTurn(finishChapter(open, onFail));
  });
  const { older, newer } = neighboursOf(comic.chapters, chapter.chapter?.id);

  useEffect(() => void Analytic.onLoadComicChapter(), []);
  useStampMissions(isGuest);
  useBackKey(leave);

  const modes: { id: ReadingMode; label: string; name: string }[] = [
    { id: 'vertical', label: transformText('comic.mode.vertical', language), name: 'txtModeBacaVertical' },
    { id: 'horizontal', label: transformText('comic.mode.horizontal', language), name: 'txtModeBacaHorizontal' },
  ];
  const [wantedMode, setWantedMode] = useState(layout.mode);
  const changeMode = useTimer(() => {
    Analytic.onPressReadingModeComic({ ...report, orientation: wantedMode });
    layout.changeMode(wantedMode);
  });

  function goTo(entry?: ComicChapterItem) {
    setChooser(undefined);
    if (entry?.id) ask(openChapter(comic, entry));
  }

  function likeOrJoin() {
    if (isGuest) navigateToJoinKelvo();
    else if (chapter.chapter) send(likeChapter(open));
  }

  const isDown = layout.mode === 'vertical';
  const hasLeft = isDown ? older !== undefined : layout.pageIndex > 0;
  const hasRight = isDown ? newer !== undefined : layout.pageIndex + 1 < layout.pages.length;
  function turn(step: -1 | 1) {
    if (isDown) goTo(step < 0 ? older : newer);
    else carousel.current?.show(layout.pageIndex + step);
  }
  const mayEarn = !chapter.is_like && !like.isCompleted && isMissionDue(APP_CODE_COMIC_LIKE, chapter);

  return (
    <View testID="screen-ComicDetail" style={styles.page}>
      <ComicShareCard ref={shareCard} comic={comic} chapter={chapter.chapter} />
      <View style={styles.ground}>
        <Pages
          ref={carousel}
          layout={layout}
          isWaiting={Boolean(link) && load.isLoading}
          hasChapter={chapter.chapter !== undefined}
          onRetry={load.hasFailed ? load.reload : undefined}
          margins={{ top: header.height, bottom: FOOTER_HEIGHT }}
          onPressPage={() => setBarsVisible(!areBarsVisible)}
          onScroll={(offset, height) => setBarsVisible(offset < height / 4)}
        />
        {areBarsVisible && (
          <>
            <ReaderHeader
              title={chapter.chapter?.name}
              onBack={leave}
              onRefresh={layout.refresh}
              onList={() => {
                Analytic.onPressReadComicChapter(report);
                setChooser('chapter');
              }}
              onShare={() =>
                chapter.chapter &&
                ask(shareComic(shareCard.current, comic.id, () => Analytic.onClickComicShare(report)))
              }
            />
            <ReaderFooter
              chapter={chapter}
              mode={layout.mode}
              likeStamps={mayEarn ? like.amount : 0}
              onLike={likeOrJoin}
              onMode={() => setChooser('mode')}
              onLeft={hasLeft ? () => turn(-1) : undefined}
              onRight={hasRight ? () => turn(1) : undefined}
            />
          </>
        )}
      </View>
      <Chooser
        title="comic.list"
        testId="btnCloseDaftarChapter"
        rowId="listDaftarChapter"
        label="name"
        options={comic.chapters ?? []}
        chosen={comic.chapters?.find(({ id }) => isSameId(id, chapter.chapter?.id))?.id}
        isOpen={chooser === 'chapter'}
        onClose={() => setChooser(undefined)}
        onChoose={goTo}
      />
      <Chooser
        title="comic.mode.title"
        testId="btnCloseModeBacaKomik"
        options={modes}
        chosen={layout.mode}
        isOpen={chooser === 'mode'}
        onClose={() => setChooser(undefined)}
        onChoose={({ id }) => {
          setChooser(undefined);
          setWantedMode(id);
          changeMode.start(CHOOSER_CLOSES_IN);
        }}
      />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
  ground: { flex: 1, backgroundColor: Color.grey15 },
});
