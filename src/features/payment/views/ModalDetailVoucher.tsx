/*
 * Shows a voucher's details in a sheet that slides up: the time left, the title, the last day, the
 * description and terms, and one button. The time left is worked out from `expired_date` and the
 * current time that `useNow` supplies. The component keeps no state of its own, so the caller
 * opens and closes it through `visible` and the two handlers.
 */
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Html,
  Icon,
  METRICS,
  moderateScale,
  Overlay,
  RuntimeText,
  ScrollView,
  sheet,
  Text,
  useNow,
  useWindowInsets,
} from '@/components';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import type { PaymentVoucher } from '@/store/slices/voucher';
import { formatDay } from '@/utils/time';
import { isEmpty } from '@/utils/values';
import { timeLeftOfVoucher } from '../voucherValidity';

interface Props {
  voucher?: PaymentVoucher | null;
  visible?: boolean;
  /** It only informs: the button reads "close". */
  isPayment?: boolean;
  onPressClose?: () => unknown;
  /**
   * Runs on a press of the bottom button, whichever title that bears. The close icon and the
   * overlay's close request go to `onPressClose`.
   */
  onPressRedeem?: () => unknown;
}

export function ModalDetailVoucher({ voucher, visible = false, isPayment, onPressClose, onPressRedeem }: Props) {
  const language = useLanguage();
  const now = useNow();
  const { top } = useWindowInsets();
  // Must stay below the hooks, which React needs to run in the same order on each render. A
  // missing or empty voucher draws nothing, even when `visible` is true.
  if (!voucher || isEmpty(voucher)) return null;

  // The rest of the result is spread into `RuntimeText` as its props. `params` is taken out
  // because it may be null, which is turned into undefined there.
  const { params, ...timeLeft } = timeLeftOfVoucher(voucher.expired_date, now);
  const close = () => onPressClose?.();

  // The top inset is added to the margin, so the gap above the sheet is measured from below the
  // status bar. The two sections pick their field by language: with `en` they read `desc_en` and
  // `tnc_en`.
  return (
    <Overlay visible={visible} animation="slide" backdropColor={Color.transparentGrey} onRequestClose={close}>
      <BottomSheet testID="VoucherDetail" style={{ marginTop: moderateScale(96) + top }}>
        <View style={styles.head}>
          <Icon name="kv-close" objectId="CloseVoucherDetail" size={24} onPress={close} style={styles.close} />
          <RuntimeText caption lg {...timeLeft} params={params ?? undefined} />
          <Text translate={false} lg bold role="heading">
            {voucher.title}
          </Text>
          <View style={styles.validity}>
            <Text color={Color.grey75} text="text.validUntil" />
            <Text translate={false} bold>
              {voucher.expired_date ? formatDay(voucher.expired_date, 'DD MMMM YYYY', language) : '-'}
            </Text>
          </View>
        </View>
        <ScrollView contentContainerStyle={styles.body}>
          <Section title="text.desc" html={voucher[`desc_${language}`]} />
          <Section title="text.tnc" html={voucher[`tnc_${language}`]} />
        </ScrollView>
        <Button
          name="VoucherDetailButton"
          title={isPayment ? 'button.close' : 'button.useReward'}
          onPress={() => onPressRedeem?.()}
          style={styles.button}
        />
      </BottomSheet>
    </Overlay>
  );
}

/**
 * Without HTML the title goes too, so no heading is left standing over nothing.
 */
function Section({ title, html }: { title: TextKey; html?: string }) {
  if (!html) return null;
  return (
    <View>
      <Text md bold text={title} />
      <Html allowFontScaling html={html} baseStyle={styles.prose} />
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  head: { gap: gutter.xxs, paddingHorizontal: gutter.m, paddingTop: gutter.s },
  close: { alignSelf: 'flex-end' },
  validity: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: gutter.xs,
    paddingVertical: moderateScale(12),
    borderTopWidth: 1,
    borderTopColor: Color.grey25,
  },
  body: { gap: gutter.s, paddingHorizontal: gutter.m, paddingVertical: gutter.xs },
  prose: { color: Color.grey100, lineHeight: moderateScale(20) },
  button: { marginHorizontal: gutter.m, marginTop: gutter.s },
});
