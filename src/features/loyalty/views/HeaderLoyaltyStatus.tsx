/*
 * Draws the header of the loyalty status: badge, level title, the goal still to reach, the
 * progress bar and two links. The figures come from standingOf, which turns the profile into a
 * goal, a missing amount and the ends of the bar. Without a profile the header still stands with
 * the level 0 badge and both links, but without the goal and the bar. LevelGround paints the
 * background behind it all.
 */
import { View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  ProgressBar,
  sheet,
  Text,
  useNavBarSize,
  useNow,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { getEndDateLoyaltyPeriod } from '@/utils/dates';
import { standingOf } from '../status/rules';
import { LevelGround } from './LevelGround';

type Props = {
  loyalty: LoyaltyProfile | null;
  language?: Language;
  /**
   * Used only when the goal is to move up; a member who has to keep the level sees the current
   * title instead.
   */
  titleNextLv?: string;
  onPressMoreInfo?: () => unknown;
  onPressButtonCheck?: () => unknown;
};

/** How far the panel under the header may reach into it. */
export const HEADER_OVERLAP = moderateScale(28);

export function HeaderLoyaltyStatus({ loyalty, language = 'id', titleNextLv = '', ...props }: Props) {
  // The end date in the goal sentence is worked out from this time, so it follows the hook's
  // updates.
  const now = useNow();
  // The content starts below the navigation bar, while the background still reaches up behind it.
  const paddingTop = useNavBarSize().height;
  // A title missing in the chosen language becomes an empty string, because it is also used as a
  // parameter of the goal sentence.
  const title = loyalty?.title[language] ?? '';
  // Null without a profile, and that one check hides both the goal and the bar below.
  const standing = loyalty && standingOf(loyalty);
  // Colours the bar as well as the icon and text of the white pill, so it has to be readable on
  // white.
  const ink = loyalty?.progressBarColor ?? Color.skyBlue125;
  // Picks both the sentence and the title in it: with 'stay' it is the text about keeping the
  // level with the current title, otherwise the one about collecting more with titleNextLv.
  const stays = standing?.goal === 'stay';

  // The goal decides whether the bar's text is centred, but isReached decides what it says: the
  // text for the top level, or the member's experience, with 0 for a missing value.
  return (
    <LevelGround picture={loyalty?.bgImage} color={loyalty?.backgroundColor} style={[styles.header, { paddingTop }]}>
      <Image source={{ key: loyalty?.imagePerkora ?? 'img-perkora-lv0' }} resizeMode="contain" style={styles.badge} />
      <View style={styles.column}>
        <Text testID="LevelTitle" translate={false} h3 role="heading" color={Color.white}>
          {title}
        </Text>
        {standing && (
          <View testID="LevelGoal">
            {standing.goal === 'none' ? (
              <Text caption lg color={Color.white} text="perkora.text.youreInMaxLv" />
            ) : (
              <Text
                html
                caption
                lg
                color={Color.white}
                text={stays ? 'perkora.desc.toKeepLv' : 'perkora.desc.getMoreKcoin'}
                params={{
                  kcoin: standing.missing,
                  expired: getEndDateLoyaltyPeriod(language, 'll', now),
                  title: stays ? title : titleNextLv,
                }}
                style={styles.goal}
              />
            )}
          </View>
        )}
        <Pressable testID="PerkoraMoreInfo" onPress={() => props.onPressMoreInfo?.()} style={styles.link}>
          <Text caption lg bold underline color={Color.white} text="perkora.button.moreInfo" />
        </Pressable>
        {standing && (
          <View>
            <View style={styles.labels}>
              {[standing.from, standing.to].map((figure, side) => (
                <Text key={side} translate={false} caption md bold color={Color.white}>
                  {figure}
                </Text>
              ))}
            </View>
            <ProgressBar
              isShowProgress
              progressBarHeight={18}
              total={standing.total}
              progress={standing.progress}
              barColor={ink}
              isCenterText={standing.goal === 'none'}
              text={standing.isReached ? transformText('perkora.text.isMaxLv', language) : String(loyalty.exp ?? 0)}
            />
          </View>
        )}
        <Pressable
          testID="CheckBenefit"
          onPress={() => props.onPressButtonCheck?.()}
          style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
        >
          <Icon name="kv-benefit" color={ink} />
          <Text caption lg bold color={ink} text="perkora.button.checkBenefit" />
        </Pressable>
      </View>
    </LevelGround>
  );
}

const { xxs, xs, s } = METRICS.gutter;

/**
 * The header's bottom padding includes HEADER_OVERLAP, so a panel pulled up by that much covers
 * padding and not the pill. The negative margin under the labels draws the bar closer to them.
 */
const styles = sheet({
  header: { flexDirection: 'row', gap: moderateScale(12), paddingHorizontal: s, paddingBottom: HEADER_OVERLAP + s },
  badge: { width: moderateScale(96), height: moderateScale(104), marginTop: xs },
  column: { flex: 1, gap: xxs, paddingTop: xs },
  goal: { lineHeight: moderateScale(18) },
  link: { alignSelf: 'flex-start' },
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: xxs, marginBottom: -moderateScale(4) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: xxs,
    height: moderateScale(36),
    paddingHorizontal: s,
    borderRadius: moderateScale(18),
    backgroundColor: Color.white,
  },
  pressed: { opacity: 0.8 },
});
