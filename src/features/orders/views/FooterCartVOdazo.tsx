import { Color, Text } from '@/components';
import type { OrderDetail, OrderPayment } from '@/store/slices/order';
import { isEmpty } from '@/utils/values';
import { earnsKCoin, wholeAmount } from '../amounts';
import { countChosen, type Chosen } from '../basket/basketLines';
import { orderLines } from '../basket/orderLines';
import { CartBar, FooterBanner, PinnedFooter } from './footerParts';
import { KCoinSentence } from './KCoinSentence';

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
  const method = props.orderPayment?.type;

  return (
    <PinnedFooter>
      {props.isVodazo && !!method && amount !== undefined && (
        <FooterBanner>
          {earnsKCoin(method) ? (
            <KCoinSentence amount={amount} />
          ) : (
            <Text caption md color={Color.grey100} text="newCheckout.titleInfoCredit" />
          )}
        </FooterBanner>
      )}
      <CartBar
        total={amount === undefined ? undefined : wholeAmount(amount)}
        count={(isEmpty(orderDetail) ? countChosen(props) : orderLines(orderDetail).length) || undefined}
        buttonName="PaymentBtnId"
        buttonTitle="button.payment.continuePayment"
        {...{ isDisabled, onPress, onPressCart }}
      />
    </PinnedFooter>
  );
}
