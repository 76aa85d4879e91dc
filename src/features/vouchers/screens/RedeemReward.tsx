import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  showPopup,
  Text,
  useInsets,
  useLoad,
  useNavBarSize,
  useScreenCalls,
  width,
} from '@/components';
import { getReferralContent } from '@/features/loyalty/referralActions';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { readStringParams } from '@/utils/texts';
import { redeemQuestion, redeemSelectedVoucher } from '../redeem/steps';
import { isBeingPaid } from '../redeem/usingUp';

export function RedeemReward({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const voucher = useAppSelector(state => state.voucher.selected);
  const content = useAppSelector(state => state.referral.cmsContent);
  const { commit } = useScreenCalls();
  const load = useLoad(getReferralContent(), { isGiven: !!content, hasContent: Boolean(content) });
  const paddingTop = useNavBarSize().height / 2;
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;

  const isUsed = !!voucher?.is_redeem && !isBeingPaid(voucher);
  const packageName = voucher ? voucher[`name_${language}`] : 'Voucher';
  const textOf = (stem: string) => readStringParams({ packageName }, content?.[`${stem}_${language}`]);
  const uri = content?.redeem_image_mobile;

  const confirm = () =>
    dispatch(
      showPopup({ ...redeemQuestion(content, voucher, language), onPressLeft: () => commit(redeemSelectedVoucher()) }),
    );

  return (
    <View testID="screen-RedeemReward" style={styles.page}>
      <View style={[styles.stage, { paddingTop }]}>
        <Image source={uri ? { uri } : undefined} resizeMode="contain" style={styles.picture} />
      </View>
      <ScrollView contentContainerStyle={styles.words}>
        {isUsed ? (
          <Text h3 center role="heading" text="loyalty.adsora.voucherAlreadyUsed" />
        ) : (
          <Loaded load={{ ...load, isEmpty: false }}>
            <Text translate={false} h3 role="heading">
              {textOf('redeem_title') || packageName}
            </Text>
            <Text translate={false} color={Color.grey75} style={styles.text}>
              {textOf('redeem_description') || voucher?.[`desc_${language}`]}
            </Text>
          </Loaded>
        )}
      </ScrollView>
      {!isUsed && (
        <View style={[styles.buttons, { paddingBottom }]}>
          <Button name="RedeemNowBtn" title="button.redeemNow" onPress={confirm} style={styles.button} />
          <Button transparent title="button.later2" onPress={() => navigation.goBack()} style={styles.button} />
        </View>
      )}
      <NavBar absolute onPressRight={() => navigation.goBack()} />
    </View>
  );
}

const { xs, s, m, l } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  stage: { paddingBottom: s, borderBottomLeftRadius: l, borderBottomRightRadius: l, backgroundColor: Color.skyBlue25 },
  picture: { width, height: Math.min(width * 0.75, METRICS.window.height * 0.35) },
  words: { gap: xs, padding: m },
  text: { lineHeight: moderateScale(21) },
  buttons: { gap: moderateScale(12), paddingTop: xs, paddingHorizontal: m },
  button: { height: moderateScale(48) },
});
