import { Button, moderateScale, sheet } from '@/components';
import { BUTTON_HEIGHT, PageButton } from '@/features/receipts/buttons';
import { CodeBesideFacts } from '@/features/receipts/facts';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { QrCode } from '@/libraries';
import { SimOrderFacts, SimOrderPage } from './SimOrderPage';

type Props = OrderPageProps & { onPressTop?: Action; onPressBottom?: Action };

export function ReqSimPreActiveSuccessPayAtLocation({ profile, orderDetail, onPressTop, onPressBottom }: Props) {
  if (!orderDetail) return null;
  const { order_id: orderId, msisdn } = orderDetail;

  const footer = (
    <>
      <Button
        white
        transparent
        title="button.checkNearestLocation"
        onPress={() => onPressTop?.()}
        style={styles.button}
      />
      <PageButton look="white" title="button.backToDashboard" onPress={onPressBottom} />
    </>
  );

  return (
    <SimOrderPage
      testID="ReqSimPreActiveSuccessPayAtLocation"
      title="requestSimCard.payment.pickupBooth.title"
      text="requestSimCard.payment.pickupBooth.desc"
      name={profile?.name}
      footer={footer}
    >
      <CodeBesideFacts code={!!orderId && <QrCode value={orderId} size={moderateScale(104)} />}>
        <SimOrderFacts orderId={orderId ?? '0000000000'} msisdn={msisdn} />
      </CodeBesideFacts>
    </SimOrderPage>
  );
}

const styles = sheet({ button: { height: BUTTON_HEIGHT } });
