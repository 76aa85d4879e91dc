import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, Overlay, ScrollView, sheet, Text, Theme } from '@/components';

type Props = { visible?: boolean; name?: string; onPress?: () => unknown; onBackPress?: () => unknown };

export function ModalUpdateNikNokk({ visible = false, name = '', onPress, onBackPress }: Props) {
  return (
    <Overlay
      visible={visible}
      placement="center"
      animation="slide"
      backdropColor="rgba(0, 0, 0, 0.8)"
      testID="ModalUpdateNikNokk"
      onRequestClose={onBackPress}
    >
      <View style={styles.card}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Image source="img-popup-update-nik-nokk" resizeMode="contain" style={styles.picture} />
          <Text lg bold center role="heading" text="title.forceUpdateNikNokk" params={{ name }} />
          <Text center color={Color.grey75} text="text.forceUpdateNikNokk" style={styles.text} />
        </ScrollView>
        <Button title="button.updateNikNok" onPress={() => onPress?.()} style={styles.button} />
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
  picture: { width: '100%', aspectRatio: 1.1 },
  text: { lineHeight: moderateScale(20) },
  button: { margin: gutter.m },
});
