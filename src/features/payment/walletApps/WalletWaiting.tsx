import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, StatusBarInk, Text, type PictureKey } from '@/components';
import { PaymentFailed } from '@/features/receipts/PaymentFailed';
import type { TextKey } from '@/languages/types';

type Props = {
  title: TextKey;
  picture: PictureKey;
  isPaymentFailed: boolean;
  buttonTitle?: TextKey;
  onLeave: () => void;
};

/** What stays behind while the user is in a wallet's app. */
export function WalletWaiting({ title, picture, isPaymentFailed, buttonTitle, onLeave }: Props) {
  if (isPaymentFailed)
    return <PaymentFailed buttonTitle={buttonTitle ?? 'changePaymentMethod.button'} onPress={onLeave} />;

  return (
    <View testID="WalletWaiting" style={styles.page}>
      <StatusBarInk color={Color.black} />
      <Text h3 bold center role="heading" text={title} />
      <Image source={picture} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const styles = sheet({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: METRICS.gutter.m,
    padding: METRICS.gutter.m,
    backgroundColor: Color.white,
  },
  picture: { width: '100%', height: moderateScale(260) },
});
