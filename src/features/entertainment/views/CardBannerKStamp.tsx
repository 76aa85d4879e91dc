import { View } from 'react-native';
import {
  Coachmark,
  Color,
  Image,
  ImageSlider,
  METRICS,
  moderateScale,
  Pressable,
  ProgressBar,
  sheet,
  Skeleton,
  Text,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { progressColors } from '@/features/stamps/rules';
import { isStampBalanceKnown } from '@/features/stamps/selectors';
import { useAppSelector } from '@/store/hooks';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import type { KstampProfile } from '@/store/slices/kstamp';
import { numberWithSeparator } from '@/utils/numbers';
import { HUB_MARGIN, HUB_RADIUS } from './hubLook';

export const KSTAMP_TOUR = 'coachmark_ktainment_kstamp';

type Banner = Partial<InsightLatestItem>;

type Props<Item> = {
  banner?: Item[];
  isLoadingBanner?: boolean;
  featureKstamp?: boolean;
  onPressBanner?: (banner: Item) => unknown;
  onPressKstamp?: () => unknown;
};

type FiguresProps = KstampProfile & { isKnown: boolean };

function Balance({ isKnown, totalKstamp }: FiguresProps) {
  return (
    <View style={styles.line}>
      <Text md bold text="KTainment.yourKstamp" />
      <View style={styles.amount}>
        <Image contentIcon source="kv-stamp" style={styles.stamp} />
        <Text md bold translate={false} testID="HubStamps">
          {isKnown ? numberWithSeparator(totalKstamp) : '-'}
        </Text>
      </View>
    </View>
  );
}

function Progress({ isKnown, todayKstamp, dailyMaxKstamp }: FiguresProps) {
  const color = progressColors(todayKstamp, dailyMaxKstamp);
  return (
    <View>
      <ProgressBar total={dailyMaxKstamp} progress={todayKstamp} barColor={color.bar} progressBarHeight={8} />
      <View style={styles.line}>
        <Text caption md color={Color.grey75} text="KTainment.dailyTargetKstamp" />
        <Text caption md bold translate={false} color={Color.grey100}>
          <Text caption md bold translate={false} color={color.text}>
            {isKnown ? todayKstamp : '-'}
          </Text>
          {`/${dailyMaxKstamp || '-'}`}
        </Text>
      </View>
    </View>
  );
}

export function CardBannerKStamp<Item extends Banner>({
  banner = [],
  isLoadingBanner = false,
  featureKstamp = false,
  onPressBanner,
  onPressKstamp,
}: Props<Item>) {
  const figures = { ...useAppSelector(state => state.kstamp.profile), isKnown: useAppSelector(isStampBalanceKnown) };
  const hasBanners = banner.length > 0;
  if (!hasBanners && !isLoadingBanner && !featureKstamp) return null;

  return (
    <Card name="HubBanner" radius={HUB_RADIUS}>
      {hasBanners ? (
        <ImageSlider
          isSwipeOnly
          data={banner}
          width={BANNER_WIDTH}
          onPress={slide => onPressBanner?.(slide)}
          caroselImageStyle={styles.banner}
        />
      ) : (
        isLoadingBanner && <Skeleton width="100%" height={BANNER_HEIGHT} radius={0} />
      )}
      {featureKstamp && (
        <Pressable name="HubKstamp" hitSlop={0} onPress={() => onPressKstamp?.()} style={styles.stamps}>
          <Coachmark tourKey={KSTAMP_TOUR} name="kstamp_amount" order={1}>
            <Balance {...figures} />
          </Coachmark>
          <Coachmark tourKey={KSTAMP_TOUR} name="kstamp_progress" order={2}>
            <Progress {...figures} />
          </Coachmark>
        </Pressable>
      )}
    </Card>
  );
}

const BANNER_WIDTH = METRICS.window.width - 2 * HUB_MARGIN;
const BANNER_HEIGHT = Math.round((BANNER_WIDTH * 132) / 320);
const { xxs, s } = METRICS.gutter;
const row = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = sheet({
  banner: { width: BANNER_WIDTH, height: BANNER_HEIGHT },
  stamps: { gap: xxs, paddingHorizontal: s, paddingVertical: moderateScale(12) },
  line: { ...row, justifyContent: 'space-between' },
  amount: { ...row, gap: xxs },
  stamp: { width: moderateScale(22), height: moderateScale(22) },
});
