/*
 * Gathers the state that the detail page's tabs have in common and passes it down through
 * KTainmentDetailContext. Pages, feed and switches are read from the store and turned into section
 * settings while rendering, whereas chip positions and empty sections live here as local state.
 * Their setters travel with the values, so a component below can write a position and another can
 * react to it. The tab navigator itself comes in as the Tabs prop.
 */
import { useState, type ComponentType } from 'react';
import { View } from 'react-native';
import { Color, sheet, useLoad } from '@/components';
import { CONST } from '@/config/CONST';
import { selectPage } from '@/features/hosts/content/pages';
import { KTainmentDetailContext, noPositions, type KTainmentDetail } from '@/features/hosts/detailPage';
import { discoverSetting, playSetting, spaceSetting } from '@/features/hosts/sections';
import { useSwitch } from '@/features/settings/switches';
import { loadStamps } from '@/features/stamps/loadStamps';
import { useLostSettings } from '@/features/startSettings/useShelf';
import { getUriMiniGame } from '@/features/web/gamesPortal';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { unasked } from '@/store/visits';
import { loadMissingMembership } from '../membership';
import { hasFilms } from '../movies/records';

type Props = {
  testID: string;
  Tabs: ComponentType<{ featureKelvoSpace: boolean; isVOdazoMaintenance: boolean }>;
  isGuest?: boolean;
  isVOdazoMaintenance?: boolean;
  navigateBack: () => void;
};

export function DetailHost({ testID, Tabs, isGuest = false, isVOdazoMaintenance = false, navigateBack }: Props) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const playPage = useAppSelector(state => selectPage(state, 'mixtape'));
  const spacePage = useAppSelector(state => selectPage(state, 'space'));
  const feed = useAppSelector(state => state.news.discoverSection);
  // Null nowPlayingData means no answer yet, and the films then still count as present. They are
  // left out once data has arrived and hasFilms finds nothing in it.
  const hasNoFilms = useAppSelector(({ movie }) => movie.nowPlayingData !== null && !hasFilms(movie));
  const hasPortal = useAppSelector(state => Boolean(state.game.gameUrl));
  const isUnbind = useAppSelector(state => state.profile.isUnbind);
  // An unbound profile turns the space tab off even with the switch on.
  const featureKelvoSpace = useSwitch('KELVO_SPACE') && !isUnbind;
  const featureMixtape = useSwitch('MIXTAPE');
  const featureMiniGames = useSwitch('MINI_GAMES');
  const [sectionIndexPosition, setSectionIndexPosition] = useState(noPositions);
  // Feeds playSetting below, so writing through setEmptySections rebuilds the play tab's setting
  // on the next render.
  const [emptySections, setEmptySections] = useState<readonly string[]>([]);
  useLoad(loadMissingMembership(isGuest));
  // The link that has opened the app may lead here before the home page has lost them.
  const lostSections = useLostSettings(['pages']);

  // Music needs both the build constant and its switch, and games need both the switch and a
  // portal address: with MINI_GAMES on but no gameUrl, hasGames is false.
  const shared: KTainmentDetail = {
    settingMixtape: playSetting(playPage, language, {
      hasMusic: CONST.featureVisible.tunevo && featureMixtape,
      hasFilms: !hasNoFilms,
      hasGames: featureMiniGames && hasPortal,
      emptySections,
    }),
    settingDiscover: discoverSetting(feed, language),
    settingSpace: spaceSetting(spacePage, language),
    lostSections,
    featureMixtape,
    featureMiniGames,
    featureKelvoSpace,
    sectionIndexPosition,
    setSectionIndexPosition,
    setEmptySections,
    navigateBack,
    // Nothing is loaded until a consumer calls this.
    getDataKstamp: () => dispatch(unasked(loadStamps(isGuest))),
    getUriMiniGame,
  };

  return (
    <KTainmentDetailContext value={shared}>
      <View testID={testID} style={styles.page}>
        <Tabs featureKelvoSpace={featureKelvoSpace} isVOdazoMaintenance={isVOdazoMaintenance} />
      </View>
    </KTainmentDetailContext>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.grey15 } });
