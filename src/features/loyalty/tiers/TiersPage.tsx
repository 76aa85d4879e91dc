/*
 * Shows a swipeable row of loyalty tiers and, below it, the progress track, status and benefits of
 * the tier in view. The index of that tier is the central state: it starts from the member's level
 * and changes when `useCarousel` reports a finished swipe or a chosen badge. The animated `offset`
 * from the same hook goes to the badges, the track and the benefits, so they move together during
 * a drag, before the index changes. A new selected level then scrolls the page to the top and
 * reports the view to analytics.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import {
  Color,
  Loaded,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  useInsets,
  useLoad,
  useNavBarSize,
  width,
  useNow,
  type ScrollViewHandle,
} from '@/components';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { LoyaltyProfile, LoyaltyTier } from '@/store/slices/loyalty';
import type { Thunk } from '@/store/types';
import { getLoyaltyPeriod } from '@/utils/dates';
import { LevelPage } from '../views/LevelPage';
import { ProgressTierLoyalty } from '../views/ProgressTierLoyalty';
import { trackOf } from './rules';
import { TierBadges } from './TierBadges';
import { TierBenefits } from './TierBenefits';
import { TierStatusLine } from './TierStatusLine';
import { useCarousel } from './useCarousel';

/**
 * One shared array, so the selector below returns the same reference on every call. A fresh `[]`
 * there would look like changed state and cause needless renders.
 */
const NO_TIERS: LoyaltyTier[] = [];

type Props = {
  member: LoyaltyProfile;
  /** Until then there are placeholders: each tier tells how far the member is from it. */
  isMemberKnown?: boolean;
  load: Thunk<unknown>;
  /**
   * A guest sees every benefit unlocked, a registration footer and no coin status, and the tier
   * views are also reported to `insider`.
   */
  isGuestMode?: boolean;
  onBack: () => void;
  onPressFooter: () => unknown;
};

export function TiersPage({ member, isMemberKnown = true, load, isGuestMode = false, onBack, onPressFooter }: Props) {
  const language = useLanguage();
  const tiers = useAppSelector(state => (isMemberKnown ? state.loyalty.listTier : NO_TIERS));
  const state = useLoad(load, { key: language });
  // Tiers already in the store stay on screen during a reload or after a failed one. Loading and
  // failure take over the page only while there is nothing to show.
  const isBare = tiers.length === 0;
  const isLost = state.isLost && isBare;
  const scroller = useRef<ScrollViewHandle>(null);
  const paddingTop = useNavBarSize().height;
  const { bottom: paddingBottom } = useInsets();

  // Undefined until the user swipes or taps, so the view follows the member's own level when the
  // profile or the tier list arrives late. After that the user's choice wins.
  const [chosen, setChosen] = useState<number>();
  // Levels count from 1 and indexes from 0. With 4 tiers, level 3 gives index 2, level 6 is capped
  // to 3, and a missing or zero level gives 0. An empty list sets no cap, so the member's level is
  // kept until the tiers load.
  const ownIndex = Math.max(0, Math.min(member.level || 0, tiers.length || Infinity) - 1);
  const index = chosen ?? ownIndex;
  // Found by level rather than by position, so it is undefined while the list is empty or when no
  // tier carries that level. The code below must cope with both.
  const selected = tiers.find(tier => tier.level === index + 1);

  // Runs once the carousel has picked its target. The direction is judged against the index of the
  // current render, and a swipe that falls back to the same tier sends no next or prev event.
  const { offset, swipe, snapTo } = useCarousel(index, tiers.length, next => {
    const move = { tiering_level: tiers[next]?.title[language] };
    if (next > index) Analytic.onPressTieringNext(move);
    if (next < index) Analytic.onPressTieringPrev(move);
    setChosen(next);
  });

  // An effect event reads the latest tier, language and guest flag without making them
  // dependencies. A change of language therefore does not scroll the page or count as another
  // view.
  const showTier = useEffectEvent(() => {
    if (!selected) return;
    scroller.current?.scrollTo({ y: 0, animated: true });
    Analytic.onLoadTieringScreen({ tiering_level: selected.title[language] });
    if (!isGuestMode) return;
    insider.userViewLevelPerkora({ level: `level${selected.level}` });
    Analytic.userViewLevelPerkora({ level: `Level${selected.level}` });
  });
  // Keyed on the level, not the tier object: a reload that brings equal tiers as new objects does
  // not report again. The first run with an empty list does nothing, and the arrival of the tiers
  // triggers the report.
  useEffect(() => showTier(), [selected?.level]);

  const { period, year } = getLoyaltyPeriod(language, false, useNow());
  const isOwnLevel = selected?.level === member.level;
  // Equals width / 2 - offset: an offset of 100 gives width / 2 - 100. The range [0, 1] merely
  // sets the slope, since interpolation continues beyond it.
  const position = offset.interpolate({ inputRange: [0, 1], outputRange: [width / 2, width / 2 - 1] });

  // The bar colour falls back from the selected tier to the tier at the index and then to the
  // member, so it has a source before any tier loads. `Loaded` gets the narrowed flags instead of
  // the raw ones, and Infinity as `unlockedUpTo` opens every level to a guest.
  return (
    <LevelPage
      title="loyalty.header.member"
      barColor={(selected ?? tiers[index] ?? member).backgroundColor}
      fadeDistance={1}
      scrollRef={scroller}
      onBack={onBack}
    >
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View testID="TierCarousel" collapsable={false} style={[styles.carousel, { paddingTop }]}>
          {!isLost && (
            <TierBadges
              tiers={tiers}
              ownLevel={member.level}
              index={index}
              selected={selected}
              language={language}
              offset={offset}
              onChoose={snapTo}
            />
          )}
        </View>
      </GestureDetector>

      <View style={[styles.sheet, { paddingBottom }]}>
        <View testID="TierPeriod" style={styles.period}>
          {isOwnLevel && isGuestMode && (
            <Text translate={false} caption lg color={Color.grey75}>
              Level Perkora
            </Text>
          )}
          {isOwnLevel && !isGuestMode && (
            <Text
              caption
              lg
              color={Color.grey75}
              params={{ date: `${period} ${year}` }}
              text="perkora.text.lastLevel"
            />
          )}
        </View>
        <Loaded form="page" load={{ ...state, isLoading: state.isLoading && isBare, isLost }}>
          <ProgressTierLoyalty
            {...trackOf(member, tiers)}
            listTier={tiers}
            exp={member.exp}
            level={member.level}
            baseColorBar={member.backgroundColor}
            position={position}
            isGuestMode={isGuestMode}
          />
          <View style={styles.dots}>
            {tiers.map((tier, at) => (
              <View key={at} style={[styles.dot, tier === selected && styles.darkDot]} />
            ))}
          </View>
          <View testID="TierStatus" style={styles.status}>
            {isGuestMode && <Text center text="guestMode.youAreGuest" />}
            {!isGuestMode && selected && <TierStatusLine member={member} tier={selected} language={language} />}
          </View>
          <TierBenefits
            tiers={tiers}
            index={index}
            unlockedUpTo={isGuestMode ? Infinity : member.level}
            offset={offset}
          />
        </Loaded>
        <Pressable testID="TierFooter" onPress={() => onPressFooter()} style={styles.footer}>
          <Text translate={false} center>
            <Text color={Color.grey75} text={isGuestMode ? 'perkora.notJoined' : 'perkora.text.moreInfo'} />
            <Text bold color={Color.skyBlue125} text={isGuestMode ? 'perkora.register' : 'perkora.text.here'} />
          </Text>
        </Pressable>
      </View>
    </LevelPage>
  );
}

const { xxs, xs, s, m } = METRICS.gutter;

/**
 * `period` has a fixed height and `status` a minimum one, so the content below does not jump when
 * the period text vanishes on other tiers or the status gets shorter. The auto margin pushes the
 * footer to the bottom of a sheet that is taller than its content.
 */
const styles = sheet({
  carousel: { overflow: 'hidden' },
  sheet: { flexGrow: 1, borderTopLeftRadius: m, borderTopRightRadius: m, backgroundColor: Color.white },
  period: { alignItems: 'center', height: moderateScale(20), marginTop: s },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: xxs, marginTop: xs },
  dot: { width: xxs, height: xxs, borderRadius: xxs, backgroundColor: Color.grey25 },
  darkDot: { backgroundColor: Color.grey100 },
  status: { justifyContent: 'center', minHeight: moderateScale(56), paddingVertical: xxs, paddingHorizontal: m },
  retry: { alignSelf: 'center', marginVertical: m, paddingHorizontal: m },
  footer: { marginTop: 'auto', padding: m },
});
