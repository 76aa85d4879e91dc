import { StyleSheet, View } from 'react-native';
import {
  Button,
  Color,
  Html,
  Image,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  StatusBarInk,
  Text,
  useAtOpening,
  useBackKey,
  useInsets,
  useLinksFromResult,
  useNavBarSize,
} from '@/components';
import { askForRating } from '@/features/rating/ratingPopup';
import { AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { setRewardDetail } from '@/store/slices/loyalty';
import { backKeyExitOf, exitsOf, receiptOf, recordRedeem, type Exit } from '../rewards/result';
import { CoinPrice } from '../views/CoinPrice';
import { VoucherCodeCopyItem } from '../views/VoucherCodeCopyItem';
import { VoucherCodeValidityItem } from '../views/VoucherCodeValidityItem';

export function RedeemSuccess({ navigation, route: { params } }: ScreenProps<'REDEEMSUCCESS'>) {
  const dispatch = useAppDispatch();
  const receipt = receiptOf(params, useLanguage());
  const { reward, voucherCode } = receipt;
  const paddingTop = useNavBarSize().height;
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;

  function leave({ routes, opensVoucher }: Exit) {
    if (!navigation.isFocused()) return;
    if (opensVoucher) dispatch(setRewardDetail(undefined));
    AppRouteReset({ routes });
  }

  useAtOpening(recordRedeem(receipt));
  useAtOpening(askForRating(), { enabled: Boolean(params?.isFirstRedeem) });
  const goBack = () => leave(backKeyExitOf(reward));
  useBackKey(goBack);
  useLinksFromResult(goBack);

  return (
    <View testID="RedeemSuccess" style={styles.page}>
      <StatusBarInk color={Color.white} />
      <ScrollView bounces={false}>
        <View style={[styles.header, { paddingTop }]}>
          <Image source="img-bg-dots" style={[StyleSheet.absoluteFill, styles.dots]} />
          <Text h3 bold center role="heading" color={Color.white} text="loyalty.sme.titleNew" />
          <Text translate={false} md center numberOfLines={1} color={Color.white}>
            {receipt.title}
          </Text>
        </View>
        <Image source="img-payment-success" resizeMode="contain" style={styles.tick} />

        <View style={styles.body}>
          <Html html={receipt.sentence} baseStyle={styles.sentence} tagsStyles={{ p: styles.paragraph }} />
          <View style={styles.card}>
            <Text bold text="loyalty.title.redeemedKcoin" />
            <View style={styles.rule} />
            <View testID="RedeemCost" style={styles.row}>
              <Text caption lg color={Color.grey75} text="loyalty.title.kcoin" />
              <CoinPrice amount={receipt.cost} coinSize={20} />
            </View>
            <VoucherCodeValidityItem expiredDate={receipt.validUntil} />
            {!!voucherCode && <View style={styles.rule} />}
            <VoucherCodeCopyItem voucherCode={voucherCode} />
          </View>
          {reward.isTelco && (
            <View style={styles.note}>
              <Image source="kv-info-circle" imgWidth={moderateScale(20)} />
              <Text translate={false} caption lg style={styles.noteWords}>
                <Text caption lg text="loyalty.desc.infoRewardTelco1" />
                <Text caption lg bold text="loyalty.desc.infoRewardTelco2" />
              </Text>
            </View>
          )}
        </View>
      </ScrollView>

      <View style={[styles.buttons, { paddingBottom }]}>
        {exitsOf(reward).map((exit, at) => (
          <Button
            key={exit.title}
            name={at === 0 ? 'RedeemMainBtn' : 'RedeemSecondBtn'}
            transparent={at > 0}
            title={exit.title}
            onPress={() => leave(exit)}
          />
        ))}
      </View>
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;
const TICK = moderateScale(88);
const GAP = moderateScale(12);

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  header: { gap: xs, paddingHorizontal: m, paddingBottom: TICK / 2 + m, backgroundColor: Color.skyBlue125 },
  dots: { width: undefined, height: undefined },
  tick: { alignSelf: 'center', width: TICK, height: TICK, marginTop: -TICK / 2 },
  body: { gap: s, padding: s },
  sentence: { textAlign: 'center', lineHeight: moderateScale(21) },
  paragraph: { marginVertical: 0 },
  card: { gap: GAP, padding: s, borderRadius: s, backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  rule: { height: 1, backgroundColor: Color.grey25 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  note: { flexDirection: 'row', gap: xs, padding: GAP, borderRadius: GAP, backgroundColor: Color.skyBlue25 },
  noteWords: { flex: 1 },
  buttons: { gap: xs, paddingTop: s, paddingHorizontal: m, backgroundColor: Color.white },
});
