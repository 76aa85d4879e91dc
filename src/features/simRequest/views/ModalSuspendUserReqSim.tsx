import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, Overlay, ScrollView, sheet, Text, Theme } from '@/components';

export function ModalSuspendUserReqSim({ visible = false, onPress }: { visible?: boolean; onPress?: () => unknown }) {
  return (
    <Overlay visible={visible} placement="center" backdropColor="rgba(0, 0, 0, 0.8)" testID="ModalSuspendUserReqSim">
      <View style={styles.card}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Image source="imgPopCorn" resizeMode="contain" style={styles.picture} />
          <Text lg bold center role="heading" text="popup.title.suspendReqSim" />
          <Text center color={Color.grey75} text="popup.desc.suspendReqSim" style={styles.text} />
        </ScrollView>
        <Button title="requestSimCard.button.checkStatus" onPress={() => onPress?.()} style={styles.button} />
      </View>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  card: {
    flexShrink: 1,
    marginVertical: gutter.m,
    marginHorizontal: gutter.l,
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: Theme.light,
  },
  content: { gap: gutter.xs, paddingTop: gutter.s, paddingHorizontal: gutter.m },
  picture: { width: '100%', aspectRatio: 1.4 },
  text: { lineHeight: moderateScale(20) },
  button: { margin: gutter.m },
});
