/*
 * Shows the cinema block: a heading, the film cards, and two modals for a film's summary and the
 * welcome message. Films, texts, modal flags and handlers all come in as props, so opening and
 * closing a modal is up to the caller. The section entry with the kelvoskop prefix decides whether
 * the block appears and supplies the picture for sharing. Without that entry, or without films,
 * neither the cards nor the modals are rendered.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, METRICS, Text, sheet } from '@/components';
import { CONST } from '@/config/CONST';
import type { SettingSection } from '@/store/slices/dashboard';
import type { Movie, MovieSectionSetting, MoviePlaylist } from '@/store/slices/movie';
import { hasFilms, isMovie } from '../movies/records';
import { CardKelvoskop } from './CardKelvoskop';
import { ModalMovieSummary } from './ModalMovieSummary';
import { ModalWelcomeMovie } from './ModalWelcomeMovie';

type OnPress = (movie: Movie) => unknown;

/**
 * All fields are optional, so a store slice can be spread in before its data exists. A missing
 * handler turns the press into a no-op.
 */
type Props = Partial<MovieSectionSetting & MoviePlaylist> & {
  sections?: SettingSection[];
  isGuestMode?: boolean;
  selectedMovie?: Movie | null;
  showMovieSummary?: boolean;
  showWelcomeMovie?: boolean;
  onPressNowPlayingMovie?: OnPress;
  onPressComingSoon?: OnPress;
  onPressCompany?: OnPress;
  onPressShare?: (picture: string | undefined, message: string, movie: Movie) => unknown;
  onPressWatchMovie?: () => unknown;
  navigateToDataPackage?: () => unknown;
  onPressCloseWelcomeMovie?: () => unknown;
  onPressCloseMovieSummary?: () => unknown;
};

const INVITATION = 'Rebahan pasti makin asik sambil nonton film seru di Kelvoskop';

/**
 * A film titled "Laut" gives "Laut. " followed by the invitation, a space and the website's
 * deeplink for kelvoskop.
 */
const shareMessage = ({ title }: Movie) => `${title}. ${INVITATION} ${CONST.url.website}/deeplink?type=kelvoskop`;

/**
 * A title or subtitle from the props is printed as it is, without translation. A missing or empty
 * one falls back to a translation key.
 */
export function KelvoBioskop({ sections = [], isGuestMode = false, comingSoonData = [], ...props }: Props) {
  const { title, subTitle, nowPlayingData } = props;

  // The effect event reads isGuestMode without making it a dependency, so the report belongs to
  // the mount and is not repeated when the mode changes. Guests are not reported. The void below
  // keeps the result from being returned to React as a cleanup function.
  const reportLoad = useEffectEvent(() => isGuestMode || Analytic.onLoadBioskopSection());
  useEffect(() => void reportLoad(), []);

  const section = sections.find(({ sectionPrefix }) => sectionPrefix === 'kelvoskop');
  // The hooks stand above this return, so the load is reported even when the block ends up hidden.
  // Past this point section is known to exist, which the share handler relies on.
  if (!section?.isShowSection || !hasFilms({ nowPlayingData, comingSoonData })) return null;

  return (
    <View testID="KelvoBioskop" style={styles.section}>
      <View style={styles.header}>
        {title ? (
          <Text md bold role="heading" translate={false}>
            {title}
          </Text>
        ) : (
          <Text md bold role="heading" text="kelvoskop.text.title" />
        )}
        {subTitle ? (
          <Text caption lg translate={false} color={Color.grey75}>
            {subTitle}
          </Text>
        ) : (
          <Text caption lg color={Color.grey75} text="kelvoskop.text.subtitle" />
        )}
      </View>
      <CardKelvoskop
        nowPlayingData={nowPlayingData}
        comingSoonData={comingSoonData}
        nowPlayingText={props.nowPlayingText}
        comingSoonText={props.comingSoonText}
        onPress={props.onPressNowPlayingMovie}
        onPressComingSoon={props.onPressComingSoon}
        onPressCompany={props.onPressCompany}
        onPressShare={() =>
          isMovie(nowPlayingData) &&
          props.onPressShare?.(section.contentSharing?.[0], shareMessage(nowPlayingData), nowPlayingData)
        }
      />
      <ModalMovieSummary
        visible={props.showMovieSummary}
        selectedMovie={props.selectedMovie}
        onCloseModal={props.onPressCloseMovieSummary}
        onPressCompany={props.onPressCompany}
      />
      <ModalWelcomeMovie
        visible={props.showWelcomeMovie}
        onCloseModal={props.onPressCloseWelcomeMovie}
        onPressWatchMovie={props.onPressWatchMovie}
        navigateToDataPackage={props.navigateToDataPackage}
      />
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  section: { gap: gutter.xs, paddingVertical: gutter.xs },
  header: { gap: gutter.xxxs, marginHorizontal: gutter.m },
});
