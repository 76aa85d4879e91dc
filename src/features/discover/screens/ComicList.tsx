import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { Color, sheet, useBlur, useHasFocus, useLoad, useScreenCalls } from '@/components';
import { useStampMissions } from '@/features/stamps/useStampMissions';
import { openSite } from '@/features/web/outsideLinks';
import { transformText } from '@/languages/languageHelper';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { setSelectComic, type Comic, type ComicTag } from '@/store/slices/comic';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import { DL_COMIC } from '@/utils/constants';
import { getParamsFromLinking } from '@/utils/links';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { getComicListTag } from '../comics/actions';
import { Chooser } from '../comics/Chooser';
import { ComicShelf } from '../comics/ComicShelf';
import { ListBar } from '../comics/ListBar';
import { ALL_GENRES, type ComicSort } from '../comics/listing';
import { isSameId } from '../comics/records';
import { comicReport } from '../comics/reports';
import { useComicList } from '../comics/useComicList';

declare module '@/navigation/routes' {
  interface RouteParams {
    COMICLIST: { comicId?: string };
  }
}

export function ComicList({ navigation, route }: ScreenProps<'COMICLIST'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const comics = useAppSelector(state => state.comic.list_filtered);
  const tags = useAppSelector(state => state.comic.list_tags);
  const link = useAppSelector(({ deeplink, profile }) => (profile.isActivated ? deeplink.url : ''));
  const [isGrid, setGrid] = useState(false);
  const [chooser, setChooser] = useState<'sort' | 'genre'>();
  const isGuest = useAppSelector(({ profile }) => getStatusGuestMode(profile));
  const { ask } = useScreenCalls();
  const isInFront = useHasFocus();
  const [wasInFront, setWasInFront] = useState(isInFront);
  if (isInFront && !wasInFront) setWasInFront(true);

  const genres: ComicTag[] = [{ id: ALL_GENRES, label: transformText('comic.genre.all_genre', language) }, ...tags];
  const sorts: { id: ComicSort; label: string; name: string }[] = [
    { id: 'new', label: transformText('comic.sort.new', language), name: 'txtTerbaruFilterKomik' },
    { id: 'populer', label: transformText('comic.sort.populer', language), name: 'txtTerpopularFilterKomik' },
  ];
  const { pages, sort, genreId, choose, refreshOnReturn } = useComicList(genres);
  const closeChooser = () => setChooser(undefined);

  useStampMissions(isGuest);
  // Both tabs are built when their page opens.
  useLoad(getComicListTag(), { enabled: wasInFront });

  function openGenres() {
    Analytic.onPressFilterDiscoverAll('comic');
    const show = () => setChooser('genre');
    if (tags.length > 0) show();
    else ask(underCover(getComicListTag()), { onDone: show });
  }

  function open(comic: Comic) {
    dispatch(setSelectComic(comic));
    Analytic.onPressItemAllContent('comic', comicReport(comic));
    refreshOnReturn();
    navigation.navigate('COMICPREVIEW');
  }

  const linkParams = getParamsFromLinking(link);
  const pendingId = linkParams?.type === DL_COMIC ? linkParams.comicId : '';
  const linkedId = route.params?.comicId || pendingId;
  function dropLink() {
    if (pendingId) dispatch(clearDeeplinkUrl());
    if (route.params?.comicId) navigation.setParams({ comicId: '' });
  }

  /** A link often tells of a comic that is not among the first ones of the list. */
  const openLinked = useEffectEvent((id: string) => {
    dropLink();
    const comic = comics.find(entry => isSameId(entry.id, id));
    if (comic) open(comic);
    else navigation.navigate('COMICPREVIEW', { comic_id: id });
  });
  const isLinkDue = isInFront && comics.length > 0 && !pages.isLoading;
  useEffect(() => {
    if (isLinkDue && linkedId) openLinked(linkedId);
  }, [isLinkDue, linkedId]);
  useBlur(dropLink);

  return (
    <View testID="screen-ComicList" style={styles.page}>
      <ListBar
        genre={genres.find(({ id }) => id === genreId)?.label ?? genres[0].label}
        sort={sort}
        isGrid={isGrid}
        onPressGenre={openGenres}
        onPressSort={() => {
          Analytic.onPressSortDiscoverAll('comic');
          setChooser('sort');
        }}
        onPressLayout={() => {
          Analytic.onPressViewModeComicDiscoverAll(isGrid ? 'list' : 'grid');
          setGrid(!isGrid);
        }}
      />
      <ComicShelf
        key={String(isGrid)}
        isGrid={isGrid}
        comics={comics}
        pages={pages}
        onPress={open}
        onPressCompany={comic => {
          Analytic.onPressAuthorAllContent('comic', comicReport(comic));
          ask(openSite(comic.company.url));
        }}
      />
      <Chooser
        title="comic.sort.title"
        testId="btnCloseFilterKomik"
        options={sorts}
        chosen={sort}
        isOpen={chooser === 'sort'}
        onClose={closeChooser}
        onChoose={({ id }) => {
          if (id !== sort) choose({ sort: id });
          Analytic.onPressSortConfirmDiscoverAll('comic', { sort_type: id });
          closeChooser();
        }}
      />
      <Chooser
        title="comic.genre.title"
        testId="btnCloseFilterGenreKomik"
        options={genres}
        chosen={genreId}
        isOpen={chooser === 'genre'}
        onClose={closeChooser}
        onChoose={({ id, label }) => {
          if (id !== genreId) choose({ genreId: id });
          Analytic.onPressFilterConfirmDiscoverAll('comic', { genre: label });
          closeChooser();
        }}
      />
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.grey15 } });
