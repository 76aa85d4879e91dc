/*
 * Shows a failed payment as a grey header over a picture, with the ways out in a fixed footer. It
 * passes no colour to `StatusPage`, which then leaves out the top inset, and `HeaderPayment` adds
 * that inset within its band.
 */
import { View } from 'react-native';
import { Image, METRICS, moderateScale, sheet } from '@/components';
import type { TextKey } from '@/languages/types';
import { PAYMENT_FAILED, type PAYMENT_INDOMARET_MAINTENANCE } from '@/utils/constants/payment';
import { PageButton } from './buttons';
import { HeaderPayment } from './HeaderPayment';
import type { Action } from './pageProps';
import { StatusPage } from './StatusPage';

type Props = {
  onPress?: Action;
  /** For a page whose first button leads to another payment. */
  onLeave?: Action;
  /**
   * The maintenance type has its own fixed title and text, so `bodyTitle` and `failedDesc` change
   * nothing there.
   */
  pageType?: typeof PAYMENT_FAILED | typeof PAYMENT_INDOMARET_MAINTENANCE;
  /**
   * Shown only together with a `failedDesc`; without one the header keeps its usual failure line.
   */
  bodyTitle?: TextKey | '' | null;
  /**
   * On this page it works as a switch for `bodyTitle`, because neither page type has a body that
   * would print it.
   */
  failedDesc?: TextKey | null;
  buttonTitle?: TextKey;
};

export function PaymentFailed({
  onPress,
  onLeave,
  pageType = PAYMENT_FAILED,
  bodyTitle,
  failedDesc,
  buttonTitle = 'button.backToDashboard',
}: Props) {
  return (
    <StatusPage
      name="PaymentFailed"
      footer={
        <>
          <PageButton title={buttonTitle} onPress={onPress} />
          {onLeave && <PageButton look="outlined" title="button.backToDashboard" onPress={onLeave} />}
        </>
      }
    >
      <HeaderPayment status={pageType} bodyTitle={bodyTitle} failedDesc={failedDesc} />
      <View style={styles.rest}>
        <Image source="img-payment-failed" resizeMode="contain" style={styles.picture} />
      </View>
    </StatusPage>
  );
}

const styles = sheet({
  rest: { flexGrow: 1, justifyContent: 'center', paddingBottom: METRICS.gutter.m },
  picture: { width: '100%', height: moderateScale(240) },
});
