import { Color, moderateScale, sheet, Text } from '@/components';
import { PageButton } from '@/features/receipts/buttons';
import { Fact } from '@/features/receipts/facts';
import type { Action, OrderPageProps, OtpInvitationProps } from '@/features/receipts/pageProps';
import { Cheer, ReceiptCard } from '@/features/receipts/Receipt';
import { StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import type { OrderDetail } from '@/store/slices/order';
import { CREDIT } from '@/utils/constants/orders';
import { provisionedNumberOf } from '../pageRules';
import { OtpInvitation } from './parts/OtpInvitation';

type Props = Omit<OrderPageProps, 'bonusDetail'> &
  OtpInvitationProps & { isRequestSimCard?: boolean; onPress?: Action };

function purchaseOf({ items }: OrderDetail, isRequestSimCard?: boolean) {
  if (isRequestSimCard) return 'reqSim';
  if (!items?.length) return undefined;
  return items[0].plan_type === CREDIT ? 'credit' : 'package';
}

export function PaymentPendingDana(props: Props) {
  const { orderDetail, isRequestSimCard, onPress } = props;
  if (!orderDetail) return null;
  const purchase = purchaseOf(orderDetail, isRequestSimCard);

  return (
    <StatusPage
      name="PaymentPendingDana"
      color={Color.forestGreen100}
      footer={<PageButton look="white" title="button.backToDashboard" onPress={onPress} />}
    >
      <Cheer size={110}>
        {purchase && (
          <Text
            h3
            center
            role="heading"
            color={Color.white}
            text={`paymentConfirmation.success.pendingDana.${purchase}`}
            style={styles.title}
          />
        )}
      </Cheer>
      <ReceiptCard>
        <Fact
          label="paymentConfirmation.label.orderId"
          value={isRequestSimCard ? orderDetail.order_id : provisionedNumberOf(orderDetail)}
        />
        <Total {...props} kind="dana" />
      </ReceiptCard>
      <OtpInvitation {...props} />
    </StatusPage>
  );
}

const styles = sheet({ title: { marginVertical: moderateScale(8), lineHeight: moderateScale(28) } });
