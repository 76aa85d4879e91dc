import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  Overlay,
  sheet,
  Text,
  useBottomClearance,
} from '@/components';
import type { Action } from '../pageProps';
import { PAGE_MARGIN } from './parts/StatusPage';

type Props = { visible?: boolean; onPress?: Action; onRequestClose?: Action };

export function ModalChangePaymentMethod({ visible = false, onPress, onRequestClose }: Props) {
  const paddingBottom = useBottomClearance(20);
  const close = () => onRequestClose?.();
  return (
    <Overlay visible={visible} placement="fill" animation="fade" onRequestClose={close}>
      <View testID="ModalChangePaymentMethod" style={[styles.page, { paddingBottom }]}>
        <NavBar onPressRight={close} />
        <View style={styles.room}>
          <Image source="img-payment-change-method" resizeMode="contain" style={styles.picture} />
        </View>
        <View style={styles.words}>
          <Text h3 center role="heading" text="changePaymentMethod.text.title" />
          <Text center color={Color.grey100} text="changePaymentMethod.text.desc" style={styles.desc} />
          <Button title="button.continue" onPress={() => onPress?.()} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  room: { flex: 1, justifyContent: 'center' },
  picture: { width: '100%', height: '100%', maxHeight: moderateScale(300) },
  words: { gap: METRICS.gutter.xs, padding: PAGE_MARGIN },
  desc: { marginBottom: METRICS.gutter.m, lineHeight: moderateScale(21) },
});
