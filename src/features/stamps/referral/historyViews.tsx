import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { ReferralHistoryEntry } from '@/store/slices/referral';
import { formatTime } from '@/utils/time';

function Heading({ title }: { title: TextKey }) {
  const language = useLanguage();
  const start = useAppSelector(state => state.referral.startPeriod);
  const end = useAppSelector(state => state.referral.endPeriod);
  return (
    <View style={styles.heading}>
      <Text md bold role="heading" text={title} />
      {!!start && !!end && (
        <Text
          caption
          md
          color={Color.grey75}
          text="referral.statistic.period"
          params={{ start: formatTime(start, 'DD MMMM', language), end: formatTime(end, 'DD MMMM YYYY', language) }}
        />
      )}
    </View>
  );
}

function Figure({ testID, value, label }: { testID: string; value: string | number; label: TextKey }) {
  return (
    <View style={styles.figure}>
      <Text testID={testID} translate={false} h2 color={Color.skyBlue125}>
        {value}
      </Text>
      <Text caption lg center color={Color.grey100} text={label} />
    </View>
  );
}

/** No figures until there are some. */
export function Statistics({ isKnown }: { isKnown: boolean }) {
  const totalUsed = useAppSelector(state => state.referral.totalUsed);
  const totalBonus = useAppSelector(state => state.referral.totalBonus);
  return (
    <>
      <Heading title="referral.statistic.statisticTitle" />
      <View style={styles.figures}>
        <Figure testID="ReferralsUsed" value={isKnown ? totalUsed || 0 : '-'} label="referral.statistic.textSuccess" />
        <Figure
          testID="ReferralsBonus"
          value={isKnown ? totalBonus || '0 GB' : '-'}
          label="referral.statistic.textBonus"
        />
      </View>
      <Heading title="referral.statistic.historyTitle" />
    </>
  );
}

export function Friend({ entry }: { entry: ReferralHistoryEntry }) {
  return (
    <View testID="ReferredFriend" style={styles.friend}>
      <View style={styles.portrait}>
        {entry.profilePicture ? (
          <Image source={{ uri: entry.profilePicture }} style={styles.portrait} />
        ) : (
          <Icon name="kv-account" size={m} color={Color.skyBlue125} />
        )}
      </View>
      <View style={styles.who}>
        <Text translate={false} bold numberOfLines={1}>
          {entry.userName}
        </Text>
        <Text translate={false} caption md color={Color.grey75}>
          {entry.redeemDate}
        </Text>
      </View>
      <Text translate={false} bold color={Color.forestGreen125}>{`+ ${entry.bonus} ${entry.bonusLabel}`}</Text>
    </View>
  );
}

export const NoFriends = () => (
  <View testID="NoReferrals" style={styles.none}>
    <Image source="img-have-not-share-referral" resizeMode="contain" style={styles.nonePicture} />
    <Text center color={Color.grey75} text="referral.statistic.emptyState" />
  </View>
);

const { xxxs, xs, s, m, xl } = METRICS.gutter;
const gap = moderateScale(12);
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = sheet({
  heading: { gap: xxxs, minHeight: moderateScale(64), paddingTop: s, paddingBottom: xs },
  figures: { flexDirection: 'row', gap, marginBottom: xs },
  figure: { ...centred, flex: 1, gap: xxxs, paddingVertical: s, borderRadius: s, backgroundColor: Color.skyBlue25 },
  friend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap,
    paddingVertical: gap,
    borderBottomWidth: 1,
    borderBottomColor: Color.grey15,
  },
  portrait: { ...centred, width: xl, height: xl, borderRadius: xl / 2, backgroundColor: Color.skyBlue25 },
  who: { flex: 1, gap: xxxs },
  none: { ...centred, flex: 1, gap: xs, paddingHorizontal: m },
  nonePicture: { width: moderateScale(180), height: moderateScale(140) },
});
