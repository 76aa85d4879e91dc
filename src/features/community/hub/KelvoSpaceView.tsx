import { useContext, useRef, useState } from 'react';
import { View } from 'react-native';
import {
  Color,
  Loaded,
  Lost,
  METRICS,
  NavBar,
  ScrollView,
  sheet,
  Theme,
  useSettled,
  type ScrollViewHandle,
} from '@/components';
import { selectPage } from '@/features/hosts/content/pages';
import { KTainmentDetailContext } from '@/features/hosts/detailPage';
import { spaceSetting, type PageSection } from '@/features/hosts/sections';
import { useSectionScroll } from '@/features/hosts/useSectionScroll';
import { getMissionSpacePopuler, getMissionSpaceTrending, isCompletedMission } from '@/features/stamps/missions';
import { useStampMissions } from '@/features/stamps/useStampMissions';
import { AppGoBack } from '@/navigation/reference';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { isEmpty } from '@/utils/values';
import { CardActioKelvoSpace } from '../views/CardActioKelvoSpace';
import { CardBadge } from '../views/CardBadge';
import { CardProfileKelvoSpace } from '../views/CardProfileKelvoSpace';
import { ListHighlightThread } from '../views/ListHighlightThread';
import { ListPopulerThread } from '../views/ListPopulerThread';
import { SpaceLeaderBoard } from '../views/SpaceLeaderBoard';
import { ThreadListHeader } from '../views/threadParts';
import type { OnPressInfo, OnPressItem } from './items';

type Presses = { onPressInfo: OnPressInfo; onPressCarding: OnPressItem };
type Threads = { isLoading: boolean; isLost: boolean; reload: () => unknown };
type Props = Presses & {
  testID: string;
  isGuest?: boolean;
  /** What the loads of the threads have come to. */
  threads?: Threads;
  refreshing?: boolean;
  setRefreshing?: () => void;
};

const WAITING: Threads = { isLoading: true, isLost: false, reload: doNothing };

type BannerProps = { type: 'banner' | 'idea-banner'; load: Threads; onPress: OnPressItem };

function Banner({ type, load, onPress }: BannerProps) {
  const lang = useLanguage();
  const banners = useAppSelector(state => state.kelvospace.banner);
  const hasThreads = useAppSelector(state => state.kelvospace.thread.populer.length > 0);
  const [hadThreads] = useState(hasThreads);
  const isSettled = useSettled(hadThreads || !load.isLoading);
  const isLoading = !isSettled && isEmpty(banners);
  return <CardActioKelvoSpace data={banners[type]} isLoading={isLoading} lang={lang} type={type} onPress={onPress} />;
}

function Section({ section, load, onPressInfo, onPressCarding }: Presses & { section: PageSection; load: Threads }) {
  const lang = useLanguage();
  const profile = useAppSelector(state => state.kelvospace.profile);
  const threads = useAppSelector(state => state.kelvospace.thread);
  const leaderboard = useAppSelector(state => state.kelvospace.leaderboard);
  const missions = useAppSelector(state => state.kstamp.mission);
  const { sectionPrefix: prefix } = section;

  const mission = (prefix === 'highlight-thread' ? getMissionSpaceTrending : getMissionSpacePopuler)(missions);
  const list = {
    lang,
    section,
    kStamp: Number(mission.selectedMission?.amount ?? 0),
    isCompletedMission: isCompletedMission(mission),
    onPressCarding,
  };

  const isThreadless = {
    'highlight-thread': threads.highlight.length === 0,
    'populer-thread': threads.populer.length === 0,
  }[prefix];
  if (isThreadless && load.isLost) {
    return (
      <View style={styles.lost}>
        <ThreadListHeader {...list} />
        <Lost onRetry={load.reload} />
      </View>
    );
  }
  if (isThreadless && !load.isLoading) return null;
  // Without the profile there are no threads either, and their place says so.
  if (load.isLost && !profile.name && ['top_profile', 'badges'].includes(prefix)) return null;

  switch (prefix) {
    case 'top_profile':
      return <CardProfileKelvoSpace name={profile.name} rank={profile.rank} onPressInfo={onPressInfo} />;
    case 'badges':
      return <CardBadge profileVanilla={profile} onPressInfo={onPressInfo} onPressCarding={onPressCarding} />;
    case 'highlight-thread':
      return <ListHighlightThread {...list} listThread={threads.highlight} />;
    case 'populer-thread':
      return <ListPopulerThread {...list} listThread={threads.populer} />;
    case 'banner':
    case 'idea-banner':
      return <Banner type={prefix} load={load} onPress={onPressCarding} />;
    case 'leaderboard':
      return <SpaceLeaderBoard data={leaderboard} language={lang} />;
    default:
      return null;
  }
}

export function KelvoSpaceView(props: Props) {
  const { testID, isGuest = false, threads = WAITING, refreshing = false, setRefreshing, ...presses } = props;
  const language = useLanguage();
  const host = useContext(KTainmentDetailContext);
  const page = useAppSelector(state => selectPage(state, 'space'));
  const { sections } = host?.settingSpace ?? spaceSetting(page, language);
  const scroller = useRef<ScrollViewHandle>(null);
  const measureSection = useSectionScroll('space', scroller);

  useStampMissions(isGuest);

  return (
    <View testID={testID} style={styles.page}>
      {!host && <NavBar white title="kelvoSpace.text.navbarTitle" style={styles.bar} onPressLeft={AppGoBack} />}
      <ScrollView
        ref={scroller}
        testID="SpaceSections"
        refreshing={refreshing}
        onRefresh={setRefreshing}
        contentContainerStyle={styles.content}
      >
        {sections.map((section, index) => (
          <View key={index} onLayout={event => measureSection(index, event)}>
            <Section section={section} load={threads} {...presses} />
          </View>
        ))}
        {!page?.sections && host?.lostSections && <Loaded load={host.lostSections} />}
      </ScrollView>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Theme.primary() },
  content: { paddingBottom: METRICS.gutter.xl },
  lost: { marginTop: METRICS.gutter.s },
});
