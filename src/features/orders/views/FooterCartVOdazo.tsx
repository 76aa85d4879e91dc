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

  return (
    <PinnedFooter>
      {props.isVodazo && earnsKCoin(props.orderPayment?.type) && amount !== undefined && (
        <FooterBanner>
          <KCoinSentence amount={amount} />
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
