/*
 * Draws the page for a Dana payment that is still pending: a coloured heading, a card with the
 * order number and total, and one button back to the dashboard. The order decides the wording of
 * the heading, unless the page was opened for a SIM card request. The same props are spread into
 * Total and OtpInvitation, so each picks out what it needs. Without an order nothing is drawn.
 */
import { Color, moderateScale, sheet, Text } from '@/components';
import { PageButton } from '@/features/receipts/buttons';
import { Fact } from '@/features/receipts/facts';
import type { Action, OrderPageProps, OtpInvitationProps } from '@/features/receipts/pageProps';
import { purchaseOf } from '@/features/receipts/purchase';
import { Cheer, ReceiptCard } from '@/features/receipts/Receipt';
import { StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import { provisionedNumberOf } from '../pageRules';
import { OtpInvitation } from './parts/OtpInvitation';

type Props = Omit<OrderPageProps, 'bonusDetail'> &
  OtpInvitationProps & { isRequestSimCard?: boolean; onPress?: Action };

export function PaymentPendingDana(props: Props) {
  const { orderDetail, isRequestSimCard, onPress } = props;
  if (!orderDetail) return null;
  // A SIM request takes the fixed word and never asks purchaseOf. The word ends the heading's text
  // key, as in paymentConfirmation.success.pendingDana.reqSim, so each value possible here needs a
  // text of that name. If purchaseOf gives nothing, the heading is left out rather than built on a
  // key ending in "undefined".
  const purchase = isRequestSimCard ? 'reqSim' : purchaseOf(orderDetail);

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
