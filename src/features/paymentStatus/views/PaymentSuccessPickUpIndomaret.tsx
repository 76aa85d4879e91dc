/*
 * Draws the success page for an order collected at an Indomaret shop, with the place, shipping
 * number, order number, pickup code, phone and total in one receipt. The shipping type decides
 * whether the shipping number is listed and what stands in for a code that has not come. The
 * caller supplies reload, and what it fetches comes back through orderDetail. Without an order
 * nothing is drawn.
 */
import { View } from 'react-native';
import { Color, FONTS, Icon, METRICS, sheet, Text, useDebouncedPress } from '@/components';
import { PageButton, PageLink } from '@/features/receipts/buttons';
import { Fact, PlaceCard } from '@/features/receipts/facts';
import type { Action, PickUpPageProps } from '@/features/receipts/pageProps';
import { PaidHeader } from '@/features/receipts/PaidHeader';
import { Receipt } from '@/features/receipts/Receipt';
import { formatCode, orderNumberOf } from '@/features/receipts/shownNumbers';
import { isShortScreen, StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import { INDOMARET_HUB, INDOMARET_POINT } from '@/utils/constants/orders';
import { phoneText } from '@/utils/phoneNumbers';
import { pickupDateOf, placeNameOf } from '../pageRules';

type Props = PickUpPageProps & {
  /** A code that has come is final, and cannot be asked for again. */
  isValidatePin?: boolean;
  onPressLocationPin?: Action;
};

export function PaymentSuccessPickUpIndomaret(props: Props) {
  const { profile, orderDetail, language = 'id', isValidatePin } = props;
  // Made before the early return because it is a hook. It reads props.reload at the time of the
  // press, and does nothing if the caller gave none.
  const reload = useDebouncedPress(() => props.reload?.());
  if (!orderDetail) return null;

  const { shipping_type: type, order_shipping: shipment, msisdn } = orderDetail;
  // A missing pin becomes an empty string, so the tests below can treat it simply as false; a
  // numeric one becomes text for formatCode.
  const pin = String(shipment?.pin ?? '');
  // An empty date is a real case: it selects the codeSoon text in place of waitingCode, which has
  // a date to show.
  const date = pickupDateOf(orderDetail, language);

  const footer = (
    <>
      <PageButton title="button.backToDashboard" onPress={props.onPressBottom} />
      <PageLink title="paymentConfirmation.success.pickupGuideIndomaret" onPress={props.onPressPickupInstruction} />
    </>
  );

  // The pickup code row has two forms. A hub order without a pin gets the red waiting text and no
  // reload icon. Every other case shows the code, or a dash without one, with the icon beside it;
  // the icon goes only when isValidatePin is set and a pin is there. So a pin of '1234' without
  // isValidatePin can still be reloaded. The shipping number is listed for the hub and point types
  // only, with a dash while it is empty.
  return (
    <StatusPage name="PaymentSuccessPickUpIndomaret" footer={footer}>
      <PaidHeader profile={profile} orderDetail={orderDetail} pickupType={type} isCompact={isShortScreen} />
      <Receipt>
        <PlaceCard name={placeNameOf(orderDetail)} onPress={props.onPressLocationPin} />
        {(type === INDOMARET_HUB || type === INDOMARET_POINT) && (
          <Fact label="pickupIndomaret.awbShipping" value={shipment?.air_way_bills || '-'} />
        )}
        <Fact label="paymentConfirmation.label.orderId" value={orderNumberOf(orderDetail)} />
        <Fact label="paymentConfirmation.label.pickUpCode">
          {type === INDOMARET_HUB && !pin ? (
            <Text
              caption
              lg
              color={Color.red}
              text={`pickupIndomaret.indomaretPreorder.${date ? 'waitingCode' : 'codeSoon'}`}
              params={{ date }}
              style={styles.right}
            />
          ) : (
            <View style={styles.code}>
              {!(isValidatePin && pin) && (
                <Icon
                  objectId="ReloadPickupCode"
                  name="kv-reload"
                  size={FONTS.size.XL}
                  color={Color.skyBlue100}
                  onPress={reload}
                />
              )}
              <Text testID="PickupCode" translate={false} h3>
                {formatCode(pin) || '-'}
              </Text>
            </View>
          )}
        </Fact>
        {!!msisdn && <Fact label="label.phoneNumber" value={phoneText(msisdn)} />}
        {orderDetail.payment_amount > 0 && <Total {...props} kind="counter" />}
      </Receipt>
    </StatusPage>
  );
}

/**
 * flexShrink lets the icon and code give way to the label when the row is narrow.
 */
const styles = sheet({
  code: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: METRICS.gutter.xs },
  right: { textAlign: 'right' },
});
