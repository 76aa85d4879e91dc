/*
 * Draws the success page for an order collected at an Alfamart shop. The coloured upper part names
 * the shop, which opens in the map app when pressed, and gives the shipping number; the card below
 * holds the pickup code, order facts and total. The code may not have come yet, so PickupCode can
 * show a waiting text in its place and always offers a reload. Both the map and the reload go
 * through a debounced press. Without an order nothing is drawn.
 */
import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  Theme,
  useDebouncedPress,
} from '@/components';
import { PageButton, PageLink } from '@/features/receipts/buttons';
import { Fact } from '@/features/receipts/facts';
import type { Action, PickUpPageProps } from '@/features/receipts/pageProps';
import { Cheer, ReceiptCard } from '@/features/receipts/Receipt';
import { formatCode, orderNumberOf } from '@/features/receipts/shownNumbers';
import { StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import { canOpenLink, isAndroid, openLink } from '@/libraries';
import { phoneText } from '@/utils/phoneNumbers';
import { pickupDateOf, placeNameOf } from '../pageRules';

/**
 * A pin with exactly this text counts as no code: the page turns it into an empty string before it
 * reaches PickupCode.
 */
const NO_CODE = 'NA';

/**
 * Opens a position written as two numbers with a comma between them. "-6.2, 106.8" is split and
 * trimmed, and on Android becomes geo:0,0?q=-6.2,106.8. Each part is encoded by itself, so the
 * comma between them stays a plain comma.
 */
async function showOnMap(position?: string | null) {
  if (!position) return;
  const query = position.split(',').map(part => encodeURIComponent(part.trim()));
  const link = `${isAndroid ? 'geo' : 'maps'}:0,0?q=${query.join(',')}`;
  // Where the device has nothing to open the link, the press quietly does nothing. A rejection
  // from either call is left to the caller.
  if (await canOpenLink(link)) await openLink(link);
}

/**
 * The texts depend on two values, both of which may be empty. With a code, the code is shown, and
 * the date, if known, under it as the last day for that code. With a date alone, the red waiting
 * text and the general maxPickup line both use it. With neither, only the text that the code comes
 * soon is left.
 */
function PickupCode({ code, date, reload }: { code: string; date: string; reload?: Action }) {
  // reload is optional; without it the button is still drawn and a press has no effect.
  const press = useDebouncedPress(() => reload?.());
  return (
    <View style={styles.codeBlock}>
      <View style={styles.row}>
        <Text caption lg color={Color.grey100} text="paymentConfirmation.label.pickUpCode" />
        <Pressable name="ReloadPickupCode" spoken="button.reload" onPress={press} style={styles.reload}>
          <Image contentIcon source="kv-reload" imgWidth={moderateScale(14)} />
        </Pressable>
      </View>
      {code ? (
        <Text testID="PickupCode" translate={false} h1 center>
          {formatCode(code)}
        </Text>
      ) : (
        <Text
          center
          color={Color.red}
          text={date ? 'pickupAlfamart.alfamartPreorder.waitingCode' : 'pickupIndomaret.indomaretPreorder.codeSoon'}
          params={{ date }}
          style={styles.waiting}
        />
      )}
      {!!date && (
        <Text
          caption
          md
          center
          color={Color.grey100}
          text={code ? 'pickupAlfamart.maxPickupPIN' : 'pickupAlfamart.maxPickup'}
          params={{ date }}
        />
      )}
    </View>
  );
}

export function PaymentSuccessPickUpAlfamart(props: PickUpPageProps & { isRequestNewSimFree?: boolean }) {
  const { profile, orderDetail, language = 'id', isRequestNewSimFree } = props;
  // The hook runs before the order is known to exist, hence the optional chaining; showOnMap
  // returns at once for a missing position. The catch keeps a failed link from becoming an
  // unhandled rejection.
  const openMap = useDebouncedPress(() => showOnMap(orderDetail?.shipping_from_longlat).catch(() => {}));
  if (!orderDetail) return null;

  const { order_shipping: shipment, msisdn } = orderDetail;
  // The pin may be absent or not a string: 1234 becomes '1234', while null and undefined become ''
  // and not the words "null" or "undefined".
  const pin = String(shipment?.pin ?? '');
  // The topic is the first half of the heading's text key. For an ordinary order with pin '1234'
  // the key is pickupAlfamart.alfamartPreorder.successPaymentPINPreOrder, and with an empty pin it
  // is the same without "PIN". Both topics therefore need both texts.
  const topic = isRequestNewSimFree ? 'requestSimCard.payment.alfamart' : 'pickupAlfamart.alfamartPreorder';

  return (
    <StatusPage
      name="PaymentSuccessPickUpAlfamart"
      color={Theme.primary()}
      footer={<PageButton look="white" title="button.backToDashboard" onPress={props.onPressBottom} />}
    >
      <Cheer size={80}>
        <Text
          h3
          center
          role="heading"
          color={Color.white}
          text={`${topic}.successPayment${pin ? 'PIN' : ''}PreOrder`}
          params={{ name: profile?.name ?? '' }}
          style={styles.title}
        />
        <Text
          center
          color={Color.white}
          text="paymentConfirmation.success.pickupBoothAlfamart.title"
          style={styles.plain}
        />
        <Pressable testID="PickupPlace" role="link" onPress={openMap} style={[styles.row, styles.place]}>
          <Icon name="kv-pin" color={Color.white} />
          <Text translate={false} bold underline color={Color.white}>
            {placeNameOf(orderDetail)}
          </Text>
        </Pressable>
        <Text
          center
          selectable
          color={Color.white}
          text="pickupAlfamart.awbShipping"
          params={{ awb: shipment?.air_way_bills || '-' }}
          style={styles.plain}
        />
      </Cheer>
      <ReceiptCard>
        <Fact centred label="paymentConfirmation.label.orderId" value={orderNumberOf(orderDetail)} />
        <PickupCode
          code={pin === NO_CODE ? '' : pin}
          date={pickupDateOf(orderDetail, language)}
          reload={props.reload}
        />
        {!!msisdn && <Fact centred label="label.phoneNumber" value={phoneText(msisdn)} />}
        {orderDetail.payment_amount > 0 && <Total {...props} kind="counter" />}
      </ReceiptCard>
      <View style={styles.guide}>
        <PageLink
          color={Color.white}
          title="paymentConfirmation.success.pickupGuideAlfamart"
          onPress={props.onPressPickupInstruction}
        />
      </View>
    </StatusPage>
  );
}

/**
 * Width and height are this size and the corner radius is half of it, which makes the button a
 * circle; changing the size here keeps it round.
 */
const RELOAD = moderateScale(24);

/**
 * maxWidth holds the shop's button within the page when the name of the place is long.
 */
const styles = sheet({
  title: { lineHeight: moderateScale(26) },
  plain: { fontFamily: FONTS.type.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs },
  place: {
    maxWidth: '100%',
    paddingHorizontal: moderateScale(14),
    paddingVertical: METRICS.gutter.xs,
    borderRadius: moderateScale(18),
    backgroundColor: Color.skyBlue125,
  },
  codeBlock: {
    alignItems: 'center',
    gap: METRICS.gutter.xxs,
    padding: moderateScale(12),
    borderRadius: moderateScale(16),
    backgroundColor: Color.grey15,
  },
  reload: {
    width: RELOAD,
    height: RELOAD,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RELOAD / 2,
    backgroundColor: Theme.primary(),
  },
  waiting: { fontFamily: FONTS.type.italic },
  guide: { paddingVertical: moderateScale(12) },
});
