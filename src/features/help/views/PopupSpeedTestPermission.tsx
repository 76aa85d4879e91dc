import { View } from 'react-native';
import { BottomSheet, Button, Color, Image, METRICS, moderateScale, Overlay, sheet, Text } from '@/components';

type Props = { visible?: boolean } & Partial<Record<'onPressGrant' | 'onPressDeny' | 'onPressDefault', () => unknown>>;

export function PopupSpeedTestPermission({ visible = false, onPressGrant, onPressDeny, onPressDefault }: Props) {
  return (
    <Overlay
      visible={visible}
      placement="bottom"
      animation="fade"
      backdropColor={Color.darkTransparent50}
      onRequestClose={() => onPressDefault?.()}
    >
      <BottomSheet testID="SpeedTestAccess" style={styles.sheet}>
        <View style={styles.row}>
          <View style={styles.words}>
            <Text lg bold role="heading" text="speedTest.grantAccessTitle" />
            <Text caption md color={Color.grey75} text="speedTest.grantAccessBody" style={styles.body} />
            <Button small title="speedTest.grantAccessButton" onPress={() => onPressGrant?.()} />
            <Button small transparent title="speedTest.grantAccessButtonCancel" onPress={() => onPressDeny?.()} />
          </View>
          <Image source="img-network-monitoring" resizeMode="contain" style={styles.picture} />
        </View>
      </BottomSheet>
    </Overlay>
  );
}

const { xs, m } = METRICS.gutter;

const styles = sheet({
  sheet: { paddingHorizontal: m, paddingTop: m },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: xs },
  words: { flex: 3, gap: xs },
  body: { lineHeight: moderateScale(18) },
  picture: { flex: 2, aspectRatio: 1 },
});
