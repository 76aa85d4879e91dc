/*
 * Renders the play tab as a scrolling list of sections whose order and kind come from the page
 * settings. The list is taken from the detail host's context when there is one and worked out
 * locally otherwise. Section picks a component by prefix, and that component reads its own slice
 * of the store and asks the shared load object how its fetch stands, telling it whether content is
 * already held. From the answer it shows content, a placeholder, or the heading with the failed
 * load. Presses go back to the caller through the presses object.
 */
import { useContext, useRef, type ComponentProps } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Skeleton,
  Theme,
  useHasFocus,
  ViewSection,
  type LoadState,
  type ScrollViewHandle,
} from '@/components';
import { CONST } from '@/config/CONST';
import { selectPage } from '@/features/hosts/content/pages';
import { KTainmentDetailContext } from '@/features/hosts/detailPage';
import { playSetting, type PageSection } from '@/features/hosts/sections';
import { useSectionScroll } from '@/features/hosts/useSectionScroll';
import { Mixtape } from '@/features/music/Mixtape';
import { MixtapePlayer } from '@/features/music/views/MixtapePlayer';
import { PodcastList } from '@/features/music/views/PodcastList';
import { TopPodcastList } from '@/features/music/views/TopPodcastList';
import { useSwitch } from '@/features/settings/switches';
import {
  getMissionGamePlay,
  getMissionPodcastSelection,
  getMissionPodcastTop,
  isCompletedMission,
  type FoundMission,
} from '@/features/stamps/missions';
import { AppGoBack } from '@/navigation/reference';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { KstampMissionCategory } from '@/store/slices/kstamp';
import { sharedPage } from '@/utils/links';
import type { PlayPresses } from '../play/presses';
import { useEmptySections } from '../play/useEmptySections';
import type { VisitLoads } from '../useVisitLoads';
import { KelvoBioskop } from './KelvoBioskop';
import { MiniGame } from './MiniGame';
import { VideoSection } from './VideoSection';

type Props = {
  testID: string;
  isGuestMode?: boolean;
  load: VisitLoads;
  presses: PlayPresses;
  cinema: ComponentProps<typeof KelvoBioskop>;
  /** The address of the games' own window, while that is open. */
  openGame?: string;
};

type SectionProps = Props & { section: PageSection };

/**
 * Fixed when the module loads. Without tunevo the mixtape section draws nothing, and the podcast
 * selection is told to use its lite form.
 */
const isLiteVersion = !CONST.featureVisible.tunevo;

/**
 * A mission that was not found, or has no amount, counts as 0 stamps. An amount of "25" becomes
 * the number 25.
 */
const stampsOf = (mission: FoundMission) => ({
  kStamp: Number(mission.selectedMission?.amount ?? 0),
  isCompletedMission: isCompletedMission(mission),
});

/** What both lists of podcasts show of their mission. */
function usePodcastStamps(missionIn: (missions: KstampMissionCategory[]) => FoundMission, load: VisitLoads) {
  // The getter passed in as missionIn decides which mission is looked up, so both podcast lists
  // share this hook and differ in that argument alone.
  const missions = useAppSelector(state => state.kstamp.mission);
  // With the switch off the loading flag is forced to false, so the lists never wait for stamps
  // that are turned off. The amount is still computed from the missions in the store.
  const hasStamps = useSwitch('KSTAMP_MISSION');
  return {
    ...stampsOf(missionIn(missions)),
    isLoadingStamps: hasStamps && load.of('stamps', missions.length > 0).isLoading,
  };
}

/**
 * Stands in for a whole section after its load has failed. The heading stays so the user can tell
 * which part is affected, and Loaded gets no children because there is no content to draw.
 */
function LostSection({ section, load }: { section: PageSection; load: LoadState }) {
  const lang = useLanguage();
  return (
    <View style={styles.section}>
      <ViewSection title={section.sectionTitle?.[lang]} />
      <Loaded load={load} />
    </View>
  );
}

function MixtapeSection({ section, presses, load }: SectionProps) {
  const isActive = useHasFocus();
  const isOn = useSwitch('MIXTAPE') && !isLiteVersion;
  const page = useAppSelector(state => selectPage(state, 'mixtape'));
  const hasSides = useAppSelector(state => state.mixtape.setting.playlist.length > 0);
  // This return comes after the component's hooks, so switching MIXTAPE on or off does not change
  // their order between renders.
  if (!isOn) return null;
  const music = load.of('mixtape', hasSides);
  if (music.isLost) return <LostSection section={section} load={music} />;
  // The full mixtape is mounted only while useHasFocus reports true. Otherwise the player in its
  // loading form takes the place, and whatever local state Mixtape holds is lost with the unmount.
  return isActive ? (
    <Mixtape typeMixtape="full" sections={page?.sections} onPresShareMixtape={presses.onPressShare} />
  ) : (
    <MixtapePlayer loadingPlaylist />
  );
}

function TopPodcastSection({ section, presses, load, isGuestMode }: SectionProps) {
  const lang = useLanguage();
  const albums = useAppSelector(state => state.podcast.topPodcast);
  const stamps = usePodcastStamps(getMissionPodcastTop, load);

  // Guests can share too, but their press is not reported. The first contentSharing entry goes
  // along with the message and is undefined when the section has none.
  function share() {
    if (!isGuestMode) Analytic.onPressSharePlay();
    presses.onPressShare(section.contentSharing?.[0], `Yuk, dengerin Kelvo Podcast di sini ${sharedPage('/podcast')}`);
  }

  return (
    <View style={styles.section}>
      <ViewSection title={section.sectionTitle?.[lang]} />
      <Loaded load={load.of('toppodcast', albums.length > 0)}>
        {() => (
          <TopPodcastList
            {...stamps}
            playlists={albums}
            cardingTitle={section.cardingTitle?.[lang]}
            onPress={presses.onPressPlayFromTop}
            onPressShare={share}
          />
        )}
      </Loaded>
    </View>
  );
}

/**
 * The heading carries an action here, unlike that of the top list, and it stays visible in every
 * load state because only the list sits inside Loaded.
 */
function PodcastSection({ section, presses, load }: SectionProps) {
  const lang = useLanguage();
  const albums = useAppSelector(state => state.podcast.albumList);
  const stamps = usePodcastStamps(getMissionPodcastSelection, load);
  return (
    <>
      <ViewSection
        title={section.sectionTitle?.[lang]}
        isShowAction={section.isShowAction}
        actionTitle={section.actionTitle?.[lang]}
        sectionPrefix={section.sectionPrefix}
        onPress={presses.navigatePodcastSelection}
      />
      <Loaded load={load.of('podcast', albums.length > 0)}>
        {() => (
          <PodcastList
            {...stamps}
            playlists={albums}
            isLiteVersion={isLiteVersion}
            onPress={presses.onPressPlayFromSelection}
          />
        )}
      </Loaded>
    </>
  );
}

/** Keeps the place of a section whose content is on its way. */
const Coming = ({ height }: { height: number }) => (
  <View style={styles.coming}>
    <Skeleton width="50%" height={moderateScale(24)} radius={6} />
    <Skeleton width="100%" height={height} radius={METRICS.gutter.s} />
  </View>
);

function CinemaSection({ section, cinema, presses, isGuestMode, load }: SectionProps) {
  // The slice is spread into KelvoBioskop before the cinema props, so where both have a field of
  // the same name, the one from cinema wins.
  const movies = useAppSelector(state => state.movie);
  const page = useAppSelector(state => selectPage(state, 'mixtape'));
  // Any truthy nowPlayingData counts as held, even an empty array. Whether there is a film worth
  // showing is decided later by KelvoBioskop, which draws nothing without one.
  const films = load.of('films', Boolean(movies.nowPlayingData));
  if (films.isLoading) return <Coming height={FILMS} />;
  if (films.isLost) return <LostSection section={section} load={films} />;
  return (
    <KelvoBioskop
      {...movies}
      {...cinema}
      sections={page?.sections}
      isGuestMode={isGuestMode}
      onPressShare={presses.onPressShare}
    />
  );
}

/**
 * An openGame address does two jobs: it opens the window and it replaces the store's gameUrl
 * inside it. While it is absent the window stays closed and the block keeps the store's address.
 */
function GamesSection({ section, presses, openGame = '', load }: SectionProps) {
  const game = useAppSelector(state => state.game);
  const missions = useAppSelector(state => state.kstamp.mission);
  // Calling the hook inside the condition is fine because it runs on every render and no other
  // hook follows the return.
  if (!useSwitch('MINI_GAMES')) return null;
  const portal = load.of('games', Boolean(game.gameUrl));
  if (portal.isLoading) return <Coming height={GAME} />;
  if (portal.isLost) return <LostSection section={section} load={portal} />;
  return (
    <MiniGame
      {...stampsOf(getMissionGamePlay(missions))}
      title={game.title}
      subtitle={game.subTitle}
      bannerImg={game.bannerImg}
      bannerTitle={game.bannerTitle}
      bannerDesc={game.bannerDesc}
      gameUrl={openGame || game.gameUrl}
      showMiniGame={openGame !== ''}
      onPressMiniGame={presses.onPressMiniGame}
      onPressCloseMiniGame={presses.onPressCloseMiniGame}
    />
  );
}

/**
 * There is no placeholder branch as for films and games: an empty list that is not lost goes to
 * VideoSection with loading set, which leaves the waiting state to that component.
 */
function Videos({ section, presses, load }: SectionProps) {
  const lang = useLanguage();
  const videos = useAppSelector(state => state.video.highlight);
  const clips = load.of('video', videos.length > 0);
  if (clips.isLost) return <LostSection section={section} load={clips} />;
  return (
    <VideoSection
      lang={lang}
      title={section.sectionTitle?.[lang]}
      route={section.sectionRoute}
      prefix={section.sectionPrefix}
      videos={videos}
      loading={videos.length === 0}
      showAction={section.isShowAction}
      actionTitle={section.actionTitle?.[lang]}
      onPressVideo={presses.onPressVideo}
      onPressAction={presses.navigateToVideoPage}
      onPressVideoAuthor={presses.onPressVideoAuthor}
    />
  );
}

/**
 * The prefix in the page settings is the key that selects the component. An unknown prefix draws
 * nothing, so a new kind of section needs a case here before it can appear.
 */
function Section(props: SectionProps) {
  switch (props.section.sectionPrefix) {
    case 'mixtape':
      return <MixtapeSection {...props} />;
    case 'toppodcast':
      return <TopPodcastSection {...props} />;
    case 'podcast':
      return <PodcastSection {...props} />;
    case 'kelvoskop':
      return <CinemaSection {...props} />;
    case 'mini-games':
      return <GamesSection {...props} />;
    case 'video':
      return <Videos {...props} />;
    default:
      return null;
  }
}

/** The play tab of the hub's detail page. */
export function Entertainment(props: Props) {
  // Null or undefined when the tab is shown outside the detail host. The tab then draws its own
  // navigation bar and builds its own sections.
  const host = useContext(KTainmentDetailContext);
  const language = useLanguage();
  const page = useAppSelector(state => selectPage(state, 'mixtape'));
  const scroller = useRef<ScrollViewHandle>(null);
  // Layouts are reported by index in the sections array. An empty section keeps its wrapper View
  // and loses only the content, so the indexes still match the array.
  const measureSection = useSectionScroll('mixtape', scroller);
  const emptySections = useEmptySections(props.load);
  // Without a host, music, films and games are all assumed present. The mixtape and games sections
  // check their switches again themselves, so a feature that is off still draws nothing.
  const { sections } =
    host?.settingMixtape ?? playSetting(page, language, { hasMusic: true, hasFilms: true, hasGames: true });

  return (
    <View testID={props.testID} style={styles.page}>
      {!host && <NavBar white title="navbar.ktainment" style={styles.bar} onPressLeft={AppGoBack} />}
      <ScrollView ref={scroller} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {!page?.sections && host?.lostSections && <Loaded load={host.lostSections} />}
        {sections.map((section, index) => (
          <View key={index} onLayout={event => measureSection(index, event)}>
            {!emptySections.includes(section.sectionPrefix) && <Section {...props} section={section} />}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Placeholder heights for films and games, which keep the sections below from jumping far when the
 * content arrives. They are read during rendering, after the module has run, so their place below
 * the components does no harm.
 */
const FILMS = moderateScale(562);
const GAME = moderateScale(126);

const styles = sheet({
  coming: { gap: METRICS.gutter.s, paddingHorizontal: METRICS.gutter.m, paddingVertical: METRICS.gutter.s },
  page: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Theme.primary() },
  content: { paddingBottom: METRICS.gutter.l },
  section: { paddingBottom: METRICS.gutter.s },
});
