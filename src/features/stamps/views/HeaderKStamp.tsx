import { View } from 'react-native';
import {
  Color,
  FONTS,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  Pressable,
  ProgressBar,
  sheet,
  Text,
  useNavBarSize,
  width,
  type LoadState,
} from '@/components';
import type { Language } from '@/languages/types';
import type { KstampProfile } from '@/store/slices/kstamp';
import { numberWithSeparator } from '@/utils/numbers';
import { formatTime } from '@/utils/time';
import { lacksCoins, progressColors } from '../rules';
import { Mark } from './parts';

export const STAMP_GROUND = '#4f2d84';

type Props = {
  load: LoadState;
  type: 'main' | 'history';
  dailyGoal?: LoadState;
  profileKstamp: KstampProfile;
  kCoin: number | null;
  lang?: Language;
  onPressNavigate?: () => unknown;
};

function DailyGoal({ load, todayKstamp, dailyMaxKstamp }: KstampProfile & { load: LoadState }) {
  const { text, bar } = progressColors(todayKstamp, dailyMaxKstamp);
  return (
    <View style={styles.goal}>
      <View style={styles.spread}>
        <View style={styles.row}>
          <Text bold text="kStamp.progress" />
          <Mark name="kv-arrow-board" />
        </View>
        <Loaded form="figure" load={load}>
          <Text testID="KstampToday" translate={false} bold color={Color.grey100}>
            <Text translate={false} bold color={text}>
              {numberWithSeparator(todayKstamp)}
            </Text>
            /{numberWithSeparator(dailyMaxKstamp)}
          </Text>
        </Loaded>
      </View>
      <ProgressBar progressBarHeight={moderateScale(8)} total={dailyMaxKstamp} progress={todayKstamp} barColor={bar} />
    </View>
  );
}

export function HeaderKStamp({ load, type, profileKstamp, kCoin, lang = 'id', ...props }: Props) {
  const paddingTop = useNavBarSize().height;
  const isLocked = lacksCoins(kCoin, profileKstamp.kCoin);
  const validUntil = formatTime(profileKstamp.validUntil, 'DD MMM YYYY', lang);

  const balance = (
    <View style={styles.row}>
      <Mark name={isLocked ? 'kv-stamp-grey' : 'kv-stamp'} size={32} />
      <Loaded white form="figure" load={load}>
        <Text testID="KstampTotal" translate={false} h2 color={isLocked ? Color.grey50 : Color.white}>
          {numberWithSeparator(profileKstamp.totalKstamp)}
        </Text>
      </Loaded>
      {isLocked && type === 'main' && <Mark name="kv-lock-white" />}
    </View>
  );

  return (
    <View style={[styles.header, { paddingTop }]}>
      <Image source="img-banner-kstamp" imgWidth={width} style={styles.banner} />
      {type === 'main' ? (
        <>
          <View style={styles.spread}>
            {balance}
            <Pressable testID="KstampHistoryBtn" onPress={() => props.onPressNavigate?.()} style={styles.chip}>
              <Text bold color={Color.white} text="kStamp.header.button" style={styles.small} />
            </Pressable>
          </View>
          <DailyGoal load={props.dailyGoal ?? load} {...profileKstamp} />
        </>
      ) : (
        <>
          <Text bold color={Color.white} text="kStamp.history.title" />
          {balance}
          {!!validUntil && (
            <View style={styles.validity}>
              <Text caption lg color={Color.white} text="kStamp.history.expiredDate" />
              <Text translate={false} caption lg bold color={Color.white}>
                {validUntil}
              </Text>
            </View>
          )}
        </>
      )}
    </View>
  );
}

const { xxxs, xxs, xs, s } = METRICS.gutter;
const row = { flexDirection: 'row', alignItems: 'center', gap: xs } as const;

const styles = sheet({
  header: { gap: xs, padding: s, overflow: 'hidden', backgroundColor: STAMP_GROUND },
  banner: { position: 'absolute', bottom: 0, left: 0 },
  row: { ...row, flexShrink: 1 },
  spread: { ...row, justifyContent: 'space-between' },
  validity: { flexDirection: 'row' },
  chip: {
    paddingVertical: xxs,
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderColor: Color.white,
    borderRadius: s,
  },
  small: { fontSize: FONTS.size.XXS },
  goal: {
    marginTop: xs,
    paddingTop: moderateScale(12),
    paddingBottom: xxxs,
    paddingHorizontal: moderateScale(12),
    borderRadius: moderateScale(12),
    backgroundColor: Color.white,
  },
});
