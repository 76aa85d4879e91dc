import { View } from 'react-native';
import { Color, Image, moderateScale, sheet, Text } from '@/components';
import type { OrderDetail, OrderPayment } from '@/store/slices/order';
import { isEmpty } from '@/utils/values';
import { earnsKCoin, kCoinOf, wholeAmount } from '../amounts';
import { countChosen, type Chosen } from '../basket/basketLines';
import { orderLines } from '../basket/orderLines';
import { CartBar, FooterBanner, PinnedFooter } from './footerParts';

interface Props extends Chosen {
  orderDetail?: OrderDetail | null;
  orderPayment?: OrderPayment | null;
  isVodazo?: boolean;
  isDisabled?: boolean;
  onPress?: () => unknown;
  onPressCart?: () => unknown;
}

export function FooterCartVOdazo(props: Props) {
  const { orderDetail, isDisabled, onPress, onPressCart } = props;
  const amount = orderDetail?.payment_amount;

  return (
    <PinnedFooter>
      {props.isVodazo && earnsKCoin(props.orderPayment?.type) && amount !== undefined && (
        <FooterBanner>
          <View testID="FooterKCoin" style={styles.sentence}>
            <Text caption md color={Color.grey100} text="perkora.text.youWillGet" />
            <Image contentIcon source="kv-earn-reward" style={styles.coin} />
            <Text translate={false} caption md bold>{` ${kCoinOf(amount)}`}</Text>
            <Text caption md color={Color.grey100} text="perkora.text.fromThisTrx" />
          </View>
        </FooterBanner>
      )}
      <CartBar
        total={wholeAmount(amount)}
        count={isEmpty(orderDetail) ? countChosen(props) : orderLines(orderDetail).length}
        buttonName="PaymentBtnId"
        buttonTitle="button.payment.continuePayment"
        {...{ isDisabled, onPress, onPressCart }}
      />
    </PinnedFooter>
  );
}

const styles = sheet({
  sentence: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  coin: { width: moderateScale(16), height: moderateScale(16) },
});
