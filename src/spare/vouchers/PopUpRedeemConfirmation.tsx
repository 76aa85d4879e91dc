import { View } from 'react-native';
import { BottomSheet, Button, Color, Image, METRICS, moderateScale, Overlay, sheet, Text } from '@/components';

type Props = {
  visible?: boolean;
  reward?: { kcoin?: string | number };
  onPress?: () => unknown;
  onPressBottom?: () => unknown;
};

export function PopUpRedeemConfirmation({ visible = false, reward, onPress, onPressBottom }: Props) {
  return (
    <Overlay visible={visible} animation="slide" backdropColor={Color.darkTransparent50} onRequestClose={onPressBottom}>
      <BottomSheet style={styles.sheet}>
        <Text lg bold role="heading" text="loyalty.modal.confirmation.title" />
        <Text color={Color.grey75} text="loyalty.modal.confirmation.desc" params={{ amount: reward?.kcoin ?? 0 }} />
        <View style={styles.foot}>
          <View style={styles.buttons}>
            <Button small title="loyalty.button.ok" onPress={() => onPress?.()} />
            <Button small transparent title="loyalty.button.cancel" onPress={() => onPressBottom?.()} />
          </View>
          <Image source="img-people-point" imgWidth={moderateScale(150)} />
        </View>
      </BottomSheet>
    </Overlay>
  );
}

const { xs, m } = METRICS.gutter;

const styles = sheet({
  sheet: { gap: xs, paddingTop: m, paddingHorizontal: m },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: xs },
  buttons: { flex: 1, gap: xs },
});
