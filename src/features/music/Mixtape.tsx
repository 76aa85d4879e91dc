import { useEffect, useState } from 'react';
import { CONST } from '@/config/CONST';
import { build } from '@/config/build';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { getMissionByCategory, isCompletedMission } from '@/features/stamps/missions';
import { isIos, openLink, trackPlayer } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { SettingSection } from '@/store/slices/dashboard';
import { store } from '@/store/store';
import { CATEGORY_MISSION_MIXTAPE } from '@/utils/constants';
import { sharedPage } from '@/utils/links';
import { mixtapeInitPlayer } from '@/utils/mixtapePlayerHelper';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { getIsTrue, handleAsync } from '@/utils/values';
import { systemClock } from './clock';
import { createMixtape } from './mixtape/controller';
import { missionOfSide, sideNamed } from './mixtape/side';
import { useWatched } from './watched';
import { CardMixTape } from './views/CardMixTape';
import { MixtapePlayer } from './views/MixtapePlayer';

type Props = {
  /** The card, or the full player. */
  typeMixtape?: 'fill' | 'full' | '';
  sections?: Partial<SettingSection>[];
  onPresShareMixtape?: (picture: string | undefined, message: string) => unknown;
};

const PROVIDER_PAGE = isIos
  ? { address: build.TUNEVO_APP_STORE, source: 'mt=kelvo' }
  : { address: build.TUNEVO_PLAY_STORE, source: 'referrer=utm_source%3Dkelvo' };

function openProvider() {
  const { address, source } = PROVIDER_PAGE;
  void handleAsync(openLink(`${address}${address.includes('?') ? '&' : '?'}${source}`));
}

/** The stamps that a side pays, and whether they have been earned. */
function useSideMission(playlistSide: string) {
  const missions = useAppSelector(state => state.kstamp.mission);
  const side = useAppSelector(state => sideNamed(state.mixtape.setting, playlistSide));
  const appCode = missionOfSide(playlistSide);
  const category = getMissionByCategory({ data: missions, category: CATEGORY_MISSION_MIXTAPE, appCode });
  return {
    kStamp: (appCode && category.selectedMission?.amount) || 0,
    isCompletedMission: isCompletedMission(category) || getIsTrue(side?.missionStatus),
  };
}

function LiveMixtape({ typeMixtape, sections = [], onPresShareMixtape }: Props) {
  const isFull = typeMixtape === 'full';
  const [mixtape] = useState(() =>
    createMixtape({
      player: trackPlayer,
      clock: systemClock,
      store,
      setUpPlayer: mixtapeInitPlayer,
      isFull,
      queuesAhead: isIos,
    }),
  );
  useEffect(() => {
    void mixtape.start();
    return mixtape.end;
  }, [mixtape]);

  const language = useLanguage();
  const isGuest = useAppSelector(state => getStatusGuestMode(state.profile));
  const { setting, songListA, songListB, songDetail } = useAppSelector(state => state.mixtape);
  const view = useWatched(mixtape.view);
  const mission = useSideMission(view.playlistSide);

  const shared = {
    ...view,
    setting,
    songList: songListA.length > 0 ? songListA : songListB,
    handlePlayButton: mixtape.press,
    changeSide: mixtape.changeSide,
    openTNXLink() {
      if (isGuest) return navigateToJoinKelvo();
      mixtape.report('link');
      openProvider();
    },
  };

  if (!isFull) {
    return (
      <CardMixTape
        {...shared}
        urlImageKaset={{ uri: setting.imageKaset }}
        onPressKtainmentPlay={() =>
          isGuest
            ? AppRouteNavigate('KTAINMENTDETAILGUEST', { screen: 'ENTERTAINMENTGUEST' })
            : AppRouteNavigate('KTAINMENTDETAIL', { screen: 'ENTERTAINMENT' })
        }
      />
    );
  }

  function share(index: number, title: string) {
    if (isGuest) return navigateToJoinKelvo();
    const pictures = sections.find(section => section.sectionPrefix === 'mixtape')?.contentSharing ?? [];
    onPresShareMixtape?.(
      pictures[index],
      `${title}. Bikin harimu makin seru sambil denger lagu tanpa kuota di MIXtape Kelvo ${sharedPage('/mixtape')}`,
    );
  }

  return (
    <MixtapePlayer
      {...shared}
      {...mission}
      imgKaset={{ uri: setting.imageKaset }}
      heard={mixtape.heard}
      language={language}
      currentSong={songDetail?.songTitle}
      currentArtist={songDetail?.artist}
      onPressShare={share}
    />
  );
}

/** The mixtape with its player. Two at a time would both follow the music, so show it only on the page in view. */
export function Mixtape(props: Props) {
  const canListen = useAppSelector(({ profile }) => profile.isActivated || getStatusGuestMode(profile));
  if (!CONST.featureVisible.tunevo || !canListen || !props.typeMixtape) return null;
  return <LiveMixtape {...props} />;
}
