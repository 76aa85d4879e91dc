import { memo } from 'react';
import { View } from 'react-native';
import { Color, FONTS, Image, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { LastUsageRecord } from '@/store/slices/lastusage';
import { formatToRupiah } from '@/utils/numbers';
import { phoneText } from '@/utils/phoneNumbers';
import { formatTime } from '@/utils/time';
import { durationText, sentenceOf } from './records';

type Props = { data?: LastUsageRecord; lang?: Language; loading?: boolean };

export const CardLastUsageActivity = memo(function CardLastUsageActivity({ data, lang = 'id', loading }: Props) {
  if (loading || !data) {
    return (
      <View style={styles.row}>
        <Skeleton circle width={DISC} />
        <View style={[styles.words, styles.bars]}>
          <Skeleton width={moderateScale(130)} height={moderateScale(20)} />
          <Skeleton width={moderateScale(130)} height={moderateScale(20)} />
        </View>
        <Skeleton width={moderateScale(70)} height={moderateScale(15)} />
      </View>
    );
  }

  const start = data.date * 1000;
  const params = {
    number: phoneText(data.destinationNumber),
    cost: formatToRupiah(data.charge),
    duration: durationText(data.duration, lang),
    time: formatTime(start, 'HH:mm', lang),
    topping: data.package ?? '',
  };
  return (
    <View testID="UsageRow" style={styles.row}>
      <View style={styles.disc}>
        <Image contentIcon source={data.type === 'call' ? 'kv-call' : 'kv-text'} style={styles.icon} />
      </View>
      <View style={styles.words}>
        <Text html text={sentenceOf(data)} params={params} color={Color.grey100} style={styles.sentence} />
      </View>
      <Text caption sm translate={false} color={Color.grey75} style={styles.date}>
        {formatTime(start, 'DD-MM-YYYY', lang)}
      </Text>
    </View>
  );
});

const DISC = moderateScale(40);

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: moderateScale(12),
    marginHorizontal: METRICS.gutter.s,
    paddingVertical: moderateScale(14),
    borderBottomWidth: 1,
    borderBottomColor: Color.grey15,
  },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.grey15,
  },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  words: { flex: 1 },
  bars: { gap: METRICS.gutter.xs },
  sentence: { fontSize: FONTS.size.XS, lineHeight: moderateScale(19) },
  date: { flexShrink: 0, lineHeight: moderateScale(19) },
});
