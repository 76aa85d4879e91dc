import { View } from 'react-native';
import { Button, Color, FullPageModal, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { Action } from '@/features/receipts/pageProps';
import { PAGE_MARGIN } from '@/features/receipts/StatusPage';

type Props = { visible?: boolean; onPress?: Action; onRequestClose?: Action };

export function ModalChangePaymentMethod({ visible = false, onPress, onRequestClose }: Props) {
  return (
    <FullPageModal
      visible={visible}
      ground={Color.grey15}
      testID="ModalChangePaymentMethod"
      onClose={() => onRequestClose?.()}
    >
      <View style={styles.room}>
        <Image source="img-payment-change-method" resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.words}>
        <Text h3 center role="heading" text="changePaymentMethod.text.title" />
        <Text center color={Color.grey100} text="changePaymentMethod.text.desc" style={styles.desc} />
        <Button title="button.continue" onPress={() => onPress?.()} />
      </View>
    </FullPageModal>
  );
}

const styles = sheet({
  room: { flex: 1, justifyContent: 'center' },
  picture: { width: '100%', height: '100%', maxHeight: moderateScale(300) },
  words: { gap: METRICS.gutter.xs, padding: PAGE_MARGIN },
  desc: { marginBottom: METRICS.gutter.m, lineHeight: moderateScale(21) },
});
