import { View } from 'react-native';
import {
  Color,
  Image,
  Lost,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Skeleton,
  Text,
  useBlur,
  useScreenCalls,
} from '@/components';
import { dayOrDash } from '@/features/loyalty/rewardPage/parts';
import { CardItemReward } from '@/features/loyalty/views/CardItemReward';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { RewardVoucher } from '@/store/slices/voucher';
import { loadVoucherPage } from './steps';
import { isBeingPaid, timeOfUse } from './usingUp';

type Props = {
  isUsed: boolean;
  onReload: () => unknown;
  onPressVoucher: (voucher: RewardVoucher) => unknown;
};

function Card({ voucher, onPress }: { voucher: RewardVoucher; onPress: () => unknown }) {
  const language = useLanguage();
  const isSpent = voucher.is_redeem && !voucher.is_pending_redeem;
  const expiredDate = isSpent ? timeOfUse(voucher, language, 'DD MMMM YYYY') : dayOrDash(voucher.expired_at, language);
  return (
    <CardItemReward
      name={`HeldVoucher${voucher.package_id}`}
      arrow={false}
      borderRadius={8}
      image={voucher.image ? { uri: voucher.image } : undefined}
      isUsed={!!voucher.is_redeem}
      isPendingRedeem={!!voucher.is_pending_redeem && !isBeingPaid(voucher)}
      topText={voucher.is_adsora ? voucher.type : voucher[`category_${language}`]}
      title={voucher[`name_${language}`]}
      titleProps={{ numberOfLines: 2 }}
      bottomText={isSpent ? 'myReward.card.redeemed' : 'myReward.card.until'}
      bottomTextProps={{ translate: true, params: { expiredDate }, color: Color.grey75 }}
      contentStyle={styles.lines}
      onPress={onPress}
    />
  );
}

const waitingRows = () =>
  [0, 1, 2].map(at => (
    <View key={at} style={styles.waiting}>
      <Skeleton width={40} height={40} radius={8} />
      <View style={styles.bars}>
        <Skeleton width={200} height={18} />
        <Skeleton width={160} height={12} />
      </View>
    </View>
  ));

export function HeldVouchers({ isUsed, onReload, onPressVoucher }: Props) {
  const list = useAppSelector(({ voucher }) =>
    isUsed ? voucher.usedRewardVoucherState : voucher.unusedRewardVoucherState,
  );
  // The used ones are asked for second, and must not read as "none" until then.
  const isQueued = useAppSelector(
    ({ voucher }) => voucher.unusedRewardVoucherState.isLoading && (list.isError || !list.current_page),
  );
  const isNeverAsked = useAppSelector(({ voucher }) => voucher.unusedRewardVoucherState.isError && !list.current_page);
  const { ask, callOff } = useScreenCalls();
  useBlur(callOff);

  const page = Number(list.current_page);
  if (list.data.length === 0) {
    if (list.isLoading || isQueued) return <View style={styles.list}>{waitingRows()}</View>;
    if (list.isError || isNeverAsked) return <Lost form="page" onRetry={onReload} />;
    return (
      <View testID="NoHeldVouchers" style={styles.notice}>
        <Image source="img-popup-notfound" resizeMode="contain" style={styles.picture} />
        <Text
          center
          color={Color.grey75}
          text={isUsed ? 'myReward.empty.noHistoryRewards' : 'myReward.empty.noRewards'}
        />
      </View>
    );
  }
  return (
    <View style={styles.list}>
      {list.data.map((voucher, at) => (
        <Card key={at} voucher={voucher} onPress={() => onPressVoucher(voucher)} />
      ))}
      {list.isLoading && waitingRows()}
      {!list.isLoading && page < Number(list.last_page) && (
        <Pressable name="MoreVouchers" onPress={() => ask(loadVoucherPage(isUsed, page + 1))}>
          <Text bold center underline text="text.loadMore" />
        </Pressable>
      )}
    </View>
  );
}

const { xxxs, xs, s, m } = METRICS.gutter;

const styles = sheet({
  list: { gap: s, paddingTop: xxxs, paddingHorizontal: m },
  lines: { gap: 2, paddingLeft: moderateScale(12) },
  waiting: { flexDirection: 'row', alignItems: 'center', gap: s, paddingVertical: xs },
  bars: { gap: xs },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: s, padding: m },
  picture: { width: moderateScale(200), height: moderateScale(160) },
});
