import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, NavigationContainer, sheet, Text, type PictureKey } from '@/components';
import { PaymentFailed } from '@/features/receipts/PaymentFailed';
import type { TextKey } from '@/languages/types';

type Props = {
  title: TextKey;
  picture: PictureKey;
  isPaymentFailed: boolean;
  buttonTitle?: TextKey;
  /** The failed view's button. */
  onLeave: () => void;
  /** In place of the plain step back, while the user may still be paying. */
  onBack?: () => void;
};

/** What stays behind while the user is in a wallet's app. */
export function WalletWaiting({ title, picture, isPaymentFailed, buttonTitle, onLeave, onBack }: Props) {
  if (isPaymentFailed)
    return <PaymentFailed buttonTitle={buttonTitle ?? 'changePaymentMethod.button'} onPress={onLeave} />;

  return (
    <NavigationContainer onPressLeft={onBack} containerStyle={styles.screen}>
      <View testID="WalletWaiting" style={styles.page}>
        <Text h3 bold center role="heading" text={title} />
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      </View>
    </NavigationContainer>
  );
}

const styles = sheet({
  screen: { backgroundColor: Color.white },
  page: { flex: 1, justifyContent: 'center', gap: METRICS.gutter.m, padding: METRICS.gutter.m },
  picture: { width: '100%', height: moderateScale(260) },
});
