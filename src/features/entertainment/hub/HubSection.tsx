import { View } from 'react-native';
import { Loaded, METRICS, moderateScale, sheet, Skeleton } from '@/components';
import { CONST } from '@/config/CONST';
import type { PageSection } from '@/features/hosts/sections';
import { RewardShelf } from '@/features/loyalty/rewards/shelves';
import { REWARD_CARD } from '@/features/loyalty/views/CardLoyaltyReward';
import { Mixtape } from '@/features/music/Mixtape';
import { CardMixTape } from '@/features/music/views/CardMixTape';
import { useSwitch } from '@/features/settings/switches';
import { isBuyingStopped } from '@/features/startSettings/lineStanding';
import {
  getMissionDiscover,
  getMissionGames,
  getMissionMixtape,
  getMissionSpace,
  isCompletedMission,
} from '@/features/stamps/missions';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { CardItemKtainment, HubHeader, type KtainmentSubSection } from '../views/CardItemKtainment';
import { ArticlePage, ComicPage, GamesPage, PodcastPage, Shelf, SpacePage, VideoPage, type PageProps } from './pages';
import { highlightedRewards } from './rules';

type Props = PageProps & { section: PageSection; isActive: boolean };

const missionOf = {
  mixtape: getMissionMixtape,
  'mini-games': getMissionGames,
  discover: getMissionDiscover,
  space: getMissionSpace,
};

function SectionCard({ section, pages, presses, load }: Props & { pages: KtainmentSubSection[] }) {
  const lang = useLanguage();
  const missions = useAppSelector(state => state.kstamp.mission);
  const hasStamps = useSwitch('KSTAMP_MISSION');
  const { sectionPrefix: prefix } = section;
  const mission = prefix in missionOf ? missionOf[prefix as keyof typeof missionOf](missions) : undefined;
  return (
    <CardItemKtainment
      data={section}
      lang={lang}
      section={pages}
      kStamp={mission?.maxDaily}
      isCompletedMission={isCompletedMission(mission)}
      isLoadingStamps={hasStamps && load.of('stamps', missions.length > 0).isLoading && prefix in missionOf}
      onPressSectionAction={presses.onPressSectionAction}
    />
  );
}

function AudioSection(props: Props) {
  const hasMusic = useSwitch('MIXTAPE') && CONST.featureVisible.tunevo;
  const hasSides = useAppSelector(state => state.mixtape.setting.playlist.length > 0);
  const { onPressChip } = props.presses;
  const player = props.isActive ? <Mixtape typeMixtape="fill" /> : <CardMixTape loading />;
  const mixtape = {
    key: 'mixtape',
    title: 'Mixtape',
    onPressChip,
    itemSection: <Shelf load={props.load.of('mixtape', hasSides)}>{player}</Shelf>,
  };
  const podcast = { key: 'podcast', title: 'Podcast', onPressChip, itemSection: <PodcastPage {...props} /> };
  return <SectionCard {...props} pages={hasMusic ? [mixtape, podcast] : [podcast]} />;
}

function DiscoverSection(props: Props) {
  const { onPressChip } = props.presses;
  const pages = [
    { key: 'comic', title: 'Komik', onPressChip, itemSection: <ComicPage {...props} /> },
    { key: 'article', title: 'Artikel', onPressChip, itemSection: <ArticlePage {...props} /> },
  ];
  return <SectionCard {...props} pages={pages} />;
}

function GamesSection(props: Props) {
  if (!useSwitch('MINI_GAMES')) return null;
  const page = { key: 'games', title: 'Mini Games', itemSection: <GamesPage {...props} /> };
  return <SectionCard {...props} pages={[page]} />;
}

function VideoSection(props: Props) {
  const lang = useLanguage();
  const page = { key: 'video', title: 'Video', itemSection: <VideoPage {...props} lang={lang} /> };
  return <SectionCard {...props} pages={[page]} />;
}

function SpaceSection(props: Props) {
  const isMember = useAppSelector(({ profile }) => profile.isJoinVanilla && !profile.isUnbind && !!profile.email);
  const isOn = useSwitch('KELVO_SPACE');
  if (!isOn || !isMember) return null;
  const page = { key: 'space', title: 'Space', itemSection: <SpacePage {...props} /> };
  return <SectionCard {...props} pages={[page]} />;
}

function RewardSection({ section, presses, load, isGuestMode }: Props & { isGuestMode?: boolean }) {
  const lang = useLanguage();
  const isOn = useSwitch('KELVO_LOYALTY');
  const hasMember = useAppSelector(state => state.loyalty.profile !== null);
  const isClosed = useAppSelector(isBuyingStopped);
  const groups = useAppSelector(state => state.loyalty.reward);
  if (!isOn || (isClosed && !isGuestMode)) return null;
  // The server has refused a membership.
  if (!hasMember && load.hasLoaded('reward') && !load.lost.includes('reward')) return null;
  const rewards = hasMember ? highlightedRewards(groups) : [];
  return (
    <View testID="Hub-reward">
      <HubHeader isFree data={section} lang={lang} onPress={presses.onPressSectionAction} />
      <Loaded
        load={load.of('reward', rewards.length > 0)}
        placeholder={
          <View style={styles.placeholders}>
            {Array.from({ length: 3 }, (_, at) => (
              <Skeleton key={at} {...REWARD_CARD} radius={12} />
            ))}
          </View>
        }
      >
        <RewardShelf rewards={rewards} language={lang} onPress={presses.onClickReward} />
      </Loaded>
    </View>
  );
}

export function HubSection(props: Props & { isGuestMode?: boolean }) {
  switch (props.section.sectionPrefix) {
    case 'mixtape':
      return <AudioSection {...props} />;
    case 'mini-games':
      return <GamesSection {...props} />;
    case 'discover':
      return <DiscoverSection {...props} />;
    case 'video':
      return <VideoSection {...props} />;
    case 'space':
      return <SpaceSection {...props} />;
    case 'reward':
      return <RewardSection {...props} />;
    default:
      return null;
  }
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  placeholders: {
    flexDirection: 'row',
    gap: moderateScale(12),
    paddingHorizontal: s,
    paddingVertical: xs,
    overflow: 'hidden',
  },
});
